/*
 * Makes a schedule event named `act<id>` of every activity in the tables, and tells the online
 * players of the server when one opens or ends. A client's query is answered from the same
 * schedule, and a GM command opens or closes an event by hand. All of these must build the event's
 * name alike, or they would miss each other's runs.
 */
import { ActivityState } from '@/core/const/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HOUR } from '../kit/calendar';
import { answer, feature } from '../kit/feature';
import { refuse } from '../kit/refuse';
import { closeEvent, lastRunOf, openEvent, runOf } from '../kit/schedule';
import type { Server } from '../kit/state';
import type { Span } from '../kit/timetable';
import { gmNumbers } from '../ledger/gmNumbers';

const USUAL_HOURS = 24;
const MOST_HOURS = 10_000;

export default feature({
  events: tables =>
    tables.activityContainer.activityMap.values().map(({ cfgData: { id } }) => ({
      name: `act${id}`,
      onOpen: (server, run) => announce(server, id, run, ActivityState.Open),
      onClose: (server, run) => announce(server, id, run, ActivityState.End),
    })),

  requests: [
    answer(msgActivity.CSActivityQuery, role => {
      // An empty list from `flatMap` leaves the activity out, so one that has never run is absent
      // from the answer. A past run is reported as ended only while no run is open.
      const known = role.tables.activityContainer.activityMap.keys().flatMap(actId => {
        const run = runOf(role, `act${actId}`);
        const last = lastRunOf(role, `act${actId}`);
        if (last && !run) return [[actId, { ...last, status: ActivityState.End }]];
        return run ? [[actId, { ...run, status: ActivityState.Open }]] : [];
      });
      return { activityDict: Object.fromEntries(known) };
    }),
  ],

  gm: {
    activity: {
      param: `10401 ${USUAL_HOURS}`,
      desc: '在本服开启活动：活动ID 小时数（0 为结束）',
      run(role, param) {
        const [actId, hours = USUAL_HOURS] = gmNumbers(param);
        const row = role.tables.activityContainer.getActivityDefine(actId) ?? refuse(ResultCode.NotFound);
        // Checked before the event is opened, so a refused command changes nothing. Zero or fewer
        // hours pass this and close the event.
        if (hours > MOST_HOURS) refuse(ResultCode.AtTheLimit);
        if (hours > 0) openEvent(role, `act${actId}`, role.now + hours * HOUR);
        else closeEvent(role, `act${actId}`);
        return hours > 0 ? `${row.cfgData.name} 已开启 ${hours} 小时` : `${row.cfgData.name} 已结束`;
      },
    },
  },
});

function announce({ turn, sid }: Server, actId: number, run: Span, status: ActivityState): void {
  for (const role of turn.onlinePlayers(sid)) {
    role.push(msgActivity.SCActivityChange, { activityDict: { [actId]: { ...run, status } } });
  }
}
