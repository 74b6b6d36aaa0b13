import { ActivityState } from '@/core/const/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HOUR } from '../kit/calendar';
import { answer, feature } from '../kit/feature';
import { refuse } from '../kit/refuse';
import { serverState } from '../kit/state';
import type { Turn } from '../kit/Turn';
import { gmNumbers } from '../ledger/gmNumbers';

interface Run {
  status: ActivityState;
  openTime: number;
  endTime: number;
}

const USUAL_HOURS = 24;

/** The activities that have been opened on a server, by id. */
const runs = serverState('activities', (): Record<number, Run> => ({}));

export default feature({
  requests: [
    answer(msgActivity.CSActivityQuery, role => {
      const current = Object.entries(runs(role)).map(([actId, run]) => [
        actId,
        hasRunOut(run, role.now) ? ended(run) : run,
      ]);
      return { activityDict: Object.fromEntries(current) };
    }),
  ],

  gm: {
    activity: {
      param: `10401 ${USUAL_HOURS}`,
      desc: '在本服开启活动：活动ID 小时数（0 为结束）',
      run(role, param) {
        const [actId, hours = USUAL_HOURS] = gmNumbers(param);
        const row = role.tables.activityContainer.getActivityDefine(actId) ?? refuse(ResultCode.NotFound);
        const run = { status: ActivityState.Open, openTime: role.now, endTime: role.now + hours * HOUR };
        setRun(role, actId, hours > 0 ? run : ended(run));
        return hours > 0 ? `${row.cfgData.name} 已开启 ${hours} 小时` : `${row.cfgData.name} 已结束`;
      },
    },
  },

  onTick(turn) {
    for (const sid of new Set(turn.onlinePlayers().map(role => role.sid))) {
      for (const [actId, run] of Object.entries(runs({ turn, sid }))) {
        if (hasRunOut(run, turn.now)) setRun({ turn, sid }, Number(actId), ended(run));
      }
    }
  },
});

function hasRunOut(run: Run, now: number): boolean {
  return run.status === ActivityState.Open && run.endTime <= now;
}

function ended(run: Run): Run {
  return { ...run, status: ActivityState.End };
}

function setRun(server: { turn: Turn; sid: string }, actId: number, run: Run): void {
  runs(server)[actId] = run;
  for (const role of server.turn.onlinePlayers(server.sid)) {
    role.push(msgActivity.SCActivityChange, { activityDict: { [actId]: run } });
  }
}
