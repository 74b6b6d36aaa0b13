/*
 * Walks through the calendar of a new server to see how many entrances show at once in the top
 * right corner. It takes one moment of each of 60 days, and repeats this for a server opened on
 * each of the seven weekdays, because weekly runs fall on different server days each time.
 */
import { expect, test } from 'vitest';
import { EnterLayout } from '@/core/const/adventure/map';
import { DAY, HOUR } from '../kit/calendar';
import { runsAround } from '../kit/timetable';
import { openTestWorld } from '../testing/openTestWorld';
import { TEST_TIME } from '../testing/testTime';
import { CALENDAR } from './calendar';

const TWO_ROWS = 12;
const [DAYS, WEEKDAYS] = [60, 7];
/** One competition a day, from the first on. */
const COMPETITION_DAYS = 10;

test('on no day do the entrances at the top of the main screen need a third row, which would cover the map', async () => {
  const { activityContainer, coreContainer } = (await openTestWorld()).tables;
  const corner = coreContainer
    .getAllEnters()
    .filter(({ cfgData }) => cfgData.layout === EnterLayout.RightTop);
  const doorsOf = (actId: string) =>
    activityContainer.getActivityDefine(Number(actId))?.cfgData.entrance ?? [];

  const crowded: string[] = [];
  for (let weekday = 0; weekday < WEEKDAYS; weekday++) {
    const opening = TEST_TIME + weekday * DAY;
    for (let day = 0; day < DAYS; day++) {
      const now = opening + day * DAY + HOUR;
      const open = Object.entries(CALENDAR).flatMap(([actId, timetable]) => {
        const run = timetable && runsAround(timetable, opening, now).latest;
        return run && now < run.endTime ? doorsOf(actId) : [];
      });
      // Competition entrances count for the first ten days, those without an `actEnterId` on every
      // day, and the rest while an open activity lists them.
      const shown = corner.filter(({ conditon: { actEnterId, competition } }) =>
        competition ? day < COMPETITION_DAYS : !actEnterId || open.includes(actEnterId),
      );
      if (shown.length > TWO_ROWS) crowded.push(`${weekday}, day ${day + 1}: ${shown.length}`);
    }
  }
  expect(crowded).toEqual([]);
});
