/*
 * Lets a player claim wishes, each once per gotIds, when the recharge counted so far reaches the
 * wish's threshold. A claim checks both conditions, records the wish, takes its cost, draws one
 * prize and logs what was granted. Recharge events feed the counter, and the midnight hook hands
 * the state to anew.
 */
import { ActType } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { anew, DrawLog, today } from '../../activities/draws';
import { rowAmong } from '../../activities/shapes';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick, pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { grant, rewardItems } from '../../ledger/grant';
import { pay } from '../../ledger/pay';

const rowsOf = (role: Role, actId: number) => role.tables.activityContainer.getAct33Defines(actId);

/** One of a wish's prizes, by the very odds that the player is shown: a line for each, in their order. */
function drawFrom(role: Role, { reward, prob }: { reward: number; prob: number }): ItemRef[] {
  // Odds lines and reward items are matched by position: if the third line is picked, the third
  // item is won. The two tables must therefore keep the same order and length. parseFloat reads
  // the leading number, so a text such as '12.5%' weighs 12.5.
  const odds = role.tables.activityContainer.getAct33ExplainDefines(prob);
  const line = pickByLots(odds, row => Number.parseFloat(row.cfgData.prob));
  return [rewardItems(role, reward)[odds.indexOf(line)]];
}

/**
 * An entry takes any wish of the activity and draws from it by the same odds as a real claim.
 */
const log = new DrawLog((role, actId) => ({ awards: drawFrom(role, pick(rowsOf(role, actId)).cfgData) }));

const wishes = new ActivityKind(ActType.ActType33, {
  start: role => ({ ...today(role), rechargeNum: 0, gotIds: [] as number[] }),
  record: ({ rechargeNum, gotIds }, role, actId) => ({
    act33: { rechargeNum, gotIds, logs: log.lines(role, actId) },
  }),
});

/** The festival's wishes: one a day, and more for that day's recharge. */
export default feature({
  activities: [wishes],

  requests: [
    wishes.answer(msgActivity.CSActivityAct33Claims, (role, { rechargeNum, gotIds }, { actId, act33Id }) => {
      const wish = rowAmong(rowsOf(role, actId), act33Id);
      if (gotIds.includes(wish.id)) refuse(ResultCode.AlreadyClaimed);
      // The recharge is compared, not used up, so one large recharge opens every wish up to its
      // amount. A wish with an rmb of 0 needs none.
      if (rechargeNum < wish.rmb) refuse(ResultCode.ConditionNotMet);
      gotIds.push(wish.id);
      pay(role, wish.cost);
      const awards = grant(role, drawFrom(role, wish));
      log.add(role, actId, { awards });
      return { awards };
    }),
  ],

  onProgress: (role, progress) => wishes.count(role, progress, TaskType.Recharge, 'rechargeNum'),

  onMidnight: anew(wishes),
});
