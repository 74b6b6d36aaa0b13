import { ActType } from '@/core/const/activity/activity';
import { GameConst } from '@/core/const/GameConst';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { anew, DrawLog, pickSlot, today, turnTable } from '../../activities/draws';
import { prizes } from '../../activities/prizes';
import { announce } from '../../activities/runs';
import { buyLimited, rowAmong } from '../../activities/shapes';
import { MINUTE } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';

/** What a deed adds to the day's spending, in ingots. */
const INGOTS_OF: Record<number, number> = {
  [TaskType.IngotsSpent]: 1,
  [TaskType.DiamondsSpent]: GameConst.common_diamonds_to_gold,
  [TaskType.DiamondsChanged]: -GameConst.common_diamonds_to_gold,
};

const tablesOf = (role: Role) => role.tables.activityContainer;

const log = new DrawLog((role, actId) => ({
  turntableId: pickSlot(tablesOf(role).getAct35TurntableDefines(actId)).id,
}));

const feast = new ActivityKind(ActType.ActType35, {
  start: role => ({
    ...today(role),
    loginTime: role.now,
    onlineTime: 0,
    /** The minutes of the longest online task that is reached. They rise to have the record pushed, which lights the dots. */
    reached: 0,
    onlineGotIds: [] as number[],
    consumeNum: 0,
    consumeGotIds: [] as number[],
    rechargeGotDict: {} as Record<number, number>,
  }),
  record: ({ day, reached, ...state }, role, actId) => ({
    act35: { ...state, logs: log.lines(role, actId) },
  }),
  prizes: ({ reached, onlineGotIds, consumeNum, consumeGotIds }, role, actId) => [
    prizes(onlineTasks(role, actId), onlineGotIds, task => task.time <= reached),
    prizes(
      tablesOf(role).act35CostMap.where({ actid: actId }),
      consumeGotIds,
      task => task.cost <= consumeNum,
    ),
  ],
});

/** The two lists of prizes. */
const [ONLINE, CONSUME] = [0, 1];

const onlineTasks = (role: Role, actid: number) => tablesOf(role).act35OnlineMap.where({ actid });

function countMinutes(role: Role, actId: number): void {
  const state = feast.stateOf(role, actId);
  const minutes = (state.onlineTime + role.now - state.loginTime) / MINUTE;
  state.reached = onlineTasks(role, actId).findLast(task => task.cfgData.time <= minutes)?.cfgData.time ?? 0;
}

/** A turntable whose cards are earned by staying, buying packs and spending. */
export default feature({
  activities: [feast],

  requests: [
    answer(msgActivity.CSActivityAct35Loot, (role, { actId, isTen }) => {
      const { getAct35Define, getAct35TurntableDefines } = tablesOf(role);
      feast.stateOf(role, actId);
      const reply = turnTable(role, getAct35Define(actId)!.cfgData, getAct35TurntableDefines(actId), isTen);
      log.add(role, actId, { turntableId: reply.turntableIds[0] });
      announce(role, actId);
      return reply;
    }),

    feast.answer(msgActivity.CSActivityAct35ClaimsOnline, (role, _, { actId, rewardId }) => {
      countMinutes(role, actId);
      return feast.claim(role, actId, rewardId, ONLINE);
    }),

    feast.answer(msgActivity.CSActivityAct35ClaimsRecharge, (role, state, { actId, rewardId }) => {
      const { id, max, cost, reward } = rowAmong(
        tablesOf(role).act35RechargeMap.where({ actid: actId }),
        rewardId,
      );
      return buyLimited(role, { id, limit: max, price: cost, goods: reward }, state.rechargeGotDict);
    }),

    feast.answer(msgActivity.CSActivityAct35ClaimsConsume, (role, _, { actId, rewardId }) =>
      feast.claim(role, actId, rewardId, CONSUME),
    ),
  ],

  onProgress(role, { kind, advance }) {
    if (!(kind in INGOTS_OF)) return;
    feast.update(role, state => {
      state.consumeNum += INGOTS_OF[kind] * advance(0);
    });
  },

  onMidnight: anew(feast),

  onLogin(role) {
    feast.update(role, state => {
      state.loginTime = role.now;
    });
  },

  onLogout(role) {
    feast.update(role, state => {
      state.onlineTime += Math.max(0, role.now - state.loginTime);
      state.loginTime = role.now;
    });
  },

  onTick(turn) {
    for (const role of turn.onlinePlayers()) {
      feast.update(role, (_, actId) => countMinutes(role, actId));
    }
  },
});
