/*
 * Runs two selling activities: flash sales whose packs are bought with money, and a shop whose
 * goods open only after enough progress. Both keep the number bought per good in the activity's
 * state. The shop also keeps progress per good, seeded from the player's holdings when it starts,
 * moved on by progress events and compared with the good's need at each purchase.
 */
import { ActType } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { buyLimited, rowAmong, sellForMoney } from '../../activities/shapes';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { holdingOf } from '../../ledger/progress';

type Counts = Record<number, number>;

const goodsOf = (role: Role, actId: number) => role.tables.activityContainer.getAct45Defines(actId);

const flashSales = new ActivityKind(ActType.ActType44, {
  start: () => ({ bought: {} as Counts }),
  record: ({ bought }) => ({ act44: { rechargeDict: bought } }),
});

/** Progress stops at what a good needs, so that it isn't pushed for ever after. */
function progressOf(role: Role, actId: number, countOf: (taskType: number, id: number) => number): Counts {
  const counts: Counts = {};
  for (const {
    cfgData: { id, taskType },
    needed,
  } of goodsOf(role, actId)) {
    // Goods without a task type get no entry at all. For the others a count of 7 against a need of
    // 5 is stored as 5.
    if (taskType) counts[id] = Math.min(countOf(taskType, id), needed);
  }
  return counts;
}

const discounts = new ActivityKind(ActType.ActType45, {
  start: (role, actId) => ({
    bought: {} as Counts,
    progress: progressOf(role, actId, taskType => holdingOf(role, taskType)),
  }),
  record: ({ bought, progress }) => ({
    act45: {
      buyDict: bought,
      taskDict: Object.fromEntries(Object.entries(progress).map(([id, num]) => [id, { num }])),
    },
  }),
});

sellForMoney(flashSales, ({ activityContainer, recoveryContainer }) =>
  activityContainer.act44Map
    .values()
    .map(({ cfgData: { id, actid, name, recharge, limit, rmb, reward } }) => ({
      id,
      actId: actid,
      rechargeId: recharge,
      name,
      limit,
      rmb,
      reward: [...recoveryContainer.getShownItems(reward)],
    })),
);

/** The flash sales, whose packs cost money, and the discount shop. */
export default feature({
  activities: [flashSales, discounts],

  requests: [
    discounts.answer(
      msgActivity.CSActivityAct45Buy,
      (role, { bought, progress }, { actId, act45Id, num }) => {
        const { id, limit, cost, goods } = rowAmong(goodsOf(role, actId), act45Id);
        // The need is a field of the row itself, not of its cfgData, so the row is looked up again
        // by the id that rowAmong has just confirmed.
        const { needed } = role.tables.activityContainer.getAct45Define(id)!;
        // A good without an entry counts as 0, so it can be bought only if its need is 0.
        if ((progress[id] ?? 0) < needed) refuse(ResultCode.ConditionNotMet);
        return buyLimited(role, { id, limit, price: [cost], goods: [goods] }, bought, num);
      },
    ),
  ],

  onProgress(role, { kind, advance }) {
    if (!role.tables.activityContainer.act45Map.first({ taskType: kind })) return;
    discounts.update(role, (state, actId) => {
      const { progress } = state;
      // The whole record is rebuilt: goods of the reported kind advance, and the rest carry their
      // old count over unchanged.
      state.progress = progressOf(role, actId, (taskType, id) =>
        taskType === kind ? advance(progress[id]) : progress[id],
      );
    });
  },
});
