/*
 * Puts every activity on the server's schedule and passes its opening and closing on to the rules
 * of its kind, if a feature has one. Players are told after those rules have run, so that they
 * hear of the state that results. Besides the server's run a role can have a run of his own, which
 * expires at login and on the tick. The GM command therefore deals with both.
 */
import type { Containers } from '@/config/Containers';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { CALENDAR, previewOf } from '../../activities/calendar';
import {
  announce,
  eventOf,
  expireOwnRuns,
  finishFor,
  kindOf,
  openFor,
  recordsOf,
} from '../../activities/runs';
import { HOUR } from '../../kit/calendar';
import type { Features } from '../../kit/Features';
import { answer, feature } from '../../kit/feature';
import { refuse } from '../../kit/refuse';
import { closeEvent, openEvent } from '../../kit/schedule';
import type { Server } from '../../kit/state';
import type { Timetable } from '../../kit/timetable';
import { gmNumbers } from '../../ledger/gmNumbers';

const USUAL_HOURS = 24;
const MOST_HOURS = 10_000;

/** What all activities share: their place on the schedule and their records. Each kind has a feature of its own. */
export default feature({
  events: (tables, features) =>
    activityIds(tables).map(actId => ({
      name: eventOf(actId),
      when: timetableOf(actId, tables, features),
      // A kind without a feature gives undefined here, and the opening is then just announced.
      onOpen(server, run) {
        kindOf(server, actId)?.rules.onOpen?.(server, actId, run);
        announceOn(server, actId);
      },
      onClose(server, run) {
        const kind = kindOf(server, actId);
        kind?.rules.onClose?.(server, actId, run);
        // Each player's part is ended after the kind's own `onClose` and before the announcement,
        // so that rules can still work on the records as they stood during the run.
        for (const role of server.turn.players(server.sid)) kind?.endFor(role, actId, run);
        announceOn(server, actId);
      },
    })),

  requests: [
    answer(msgActivity.CSActivityQuery, role => ({
      activityDict: recordsOf(role, activityIds(role.tables)),
    })),
  ],

  gm: {
    activity: {
      param: `10401 ${USUAL_HOURS}`,
      desc: '在本服开启活动：活动ID 小时数（0 为结束）',
      run(role, param) {
        const [actId, hours = USUAL_HOURS] = gmNumbers(param);
        const row = role.tables.activityContainer.getActivityDefine(actId) ?? refuse(ResultCode.NotFound);
        if (hours > MOST_HOURS) refuse(ResultCode.AtTheLimit);
        // Ends the server's run first, then the part of the role who gave the command. Returning
        // here keeps a zero or negative length away from `openEvent`.
        if (hours <= 0) {
          closeEvent(role, eventOf(actId));
          finishFor(role, actId);
          return `${row.cfgData.name} 已结束`;
        }
        openEvent(role, eventOf(actId), role.now + hours * HOUR);
        // Also for one who has finished the server's run.
        openFor(role, actId, role.now + hours * HOUR);
        announceOn(role, actId);
        return `${row.cfgData.name} 已开启 ${hours} 小时`;
      },
    },
  },

  onLogin: expireOwnRuns,

  onTick(turn) {
    // Covers those who stay online past the end of their own run; the others are caught up with at
    // login.
    for (const role of turn.onlinePlayers()) expireOwnRuns(role);
  },
});

function activityIds({ activityContainer }: Containers): number[] {
  return activityContainer.activityMap.keys().map(Number);
}

/** None for a kind that no feature runs, nor for its preview: players would be led to nothing. */
function timetableOf(actId: number, tables: Containers, features: Features): Timetable | undefined {
  const { getAct29Define, getActivityDefine } = tables.activityContainer;
  // A preview takes its time from the activity it announces, by asking this function again for
  // that one. If that activity has no timetable, for instance because no feature runs its kind,
  // the preview gets none either.
  const previewed = getAct29Define(actId)?.cfgData.actid;
  if (previewed) {
    const event = timetableOf(previewed, tables, features);
    return event && previewOf(event);
  }
  // An id that is missing from the calendar also gives undefined. Such an activity stays an event,
  // and the GM command can still open it.
  return features.activityKinds.has(getActivityDefine(actId)!.cfgData.type) ? CALENDAR[actId] : undefined;
}

function announceOn({ turn, sid }: Server, actId: number): void {
  for (const role of turn.onlinePlayers(sid)) announce(role, actId);
}
