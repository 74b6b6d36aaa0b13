/*
 * The activity joins a turntable to three sources of rewards: minutes online, spending, and packs
 * with a purchase limit. Login, logout and the tick keep the online time, progress news keeps the
 * spending, and the requests compare these numbers with the table rows before anything is paid.
 * The draws are not part of the state; they go to a log shared by the module, which the record
 * reads when it is built.
 */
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

/**
 * The callback builds an entry of the same shape as the one a real draw adds below, from a slot
 * picked among the activity's own rows.
 */
const log = new DrawLog((role, actId) => ({
  turntableId: pickSlot(tablesOf(role).getAct35TurntableDefines(actId)).id,
}));

const feast = new ActivityKind(ActType.ActType35, {
  start: role => ({
    ...today(role),
    loginTime: role.now,
    onlineTime: 0,
    /** How many online tasks are reached. It rises to have the record pushed, which lights the dots. */
    reached: 0,
    onlineGotIds: [] as number[],
    consumeNum: 0,
    consumeGotIds: [] as number[],
    rechargeGotDict: {} as Record<number, number>,
  }),
  // The fields day and reached are bookkeeping for the server and are left out of what the client
  // sees.
  record: ({ day, reached, ...state }, role, actId) => ({
    act35: { ...state, logs: log.lines(role, actId) },
  }),
});

/**
 * Adds the time banked at logouts to the stretch since loginTime: 10 minutes banked and a login 5
 * minutes ago give 15. It holds for a player who is online, because the open stretch runs on to
 * the present moment.
 */
const minutesOnline = (role: Role, { loginTime, onlineTime }: Record<'loginTime' | 'onlineTime', number>) =>
  (onlineTime + role.now - loginTime) / MINUTE;

/** A turntable whose cards are earned by staying, buying packs and spending. */
export default feature({
  activities: [feast],

  requests: [
    answer(msgActivity.CSActivityAct35Loot, (role, { actId, isTen }) => {
      const { getAct35Define, getAct35TurntableDefines } = tablesOf(role);
      feast.stateOf(role, actId);
      const reply = turnTable(role, getAct35Define(actId)!.cfgData, getAct35TurntableDefines(actId), isTen);
      // Of a tenfold draw, just the first slot enters the log.
      log.add(role, actId, { turntableId: reply.turntableIds[0] });
      announce(role, actId);
      return reply;
    }),

    feast.answer(msgActivity.CSActivityAct35ClaimsOnline, (role, state, { actId, rewardId }) => {
      const tasks = tablesOf(role).act35OnlineMap.where({ actid: actId });
      const minutes = minutesOnline(role, state);
      return prizes(tasks, state.onlineGotIds, task => task.time <= minutes).claim(role, rewardId);
    }),

    feast.answer(msgActivity.CSActivityAct35ClaimsRecharge, (role, state, { actId, rewardId }) => {
      const { id, max, cost, reward } = rowAmong(
        tablesOf(role).act35RechargeMap.where({ actid: actId }),
        rewardId,
      );
      return buyLimited(role, { id, limit: max, price: cost, goods: reward }, state.rechargeGotDict);
    }),

    feast.answer(msgActivity.CSActivityAct35ClaimsConsume, (role, state, { actId, rewardId }) => {
      const tasks = tablesOf(role).act35CostMap.where({ actid: actId });
      return prizes(tasks, state.consumeGotIds, task => task.cost <= state.consumeNum).claim(role, rewardId);
    }),
  ],

  onProgress(role, { kind, advance }) {
    if (!(kind in INGOTS_OF)) return;
    feast.update(role, state => {
      // Calling advance(0) gives the amount of this one piece of news, which is then weighed in
      // ingots. At a rate of 10, 5 diamonds spent add 50 and 5 diamonds changed take 50 away, so
      // an amount reported under both kinds leaves the sum as it was.
      state.consumeNum += INGOTS_OF[kind] * advance(0);
    });
  },

  onMidnight: anew(feast),

  onLogin(role) {
    feast.update(role, state => {
      // Starts a new stretch. Without this, the time between the last logout and now would count
      // as time online.
      state.loginTime = role.now;
    });
  },

  onLogout(role) {
    feast.update(role, state => {
      // The stretch is banked and its start moved up together, so no minute is counted twice. The
      // lower bound of 0 keeps a loginTime that lies ahead of the clock from taking banked time
      // away.
      state.onlineTime += Math.max(0, role.now - state.loginTime);
      state.loginTime = role.now;
    });
  },

  onTick(turn) {
    for (const role of turn.onlinePlayers()) {
      feast.update(role, (state, actId) => {
        const tasks = tablesOf(role).act35OnlineMap.where({ actid: actId });
        // Minutes pass without any event of their own, so the tick recounts the tasks. The value
        // changes when a task's time is crossed: with tasks at 10 and 30 minutes it goes from 0 to
        // 1 and then to 2.
        state.reached = tasks.filter(task => task.cfgData.time <= minutesOnline(role, state)).length;
      });
    }
  },
});
