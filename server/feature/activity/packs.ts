/*
 * Four kinds of activity sell packs, and each keeps its purchases in a dictionary from a key to
 * the number bought. Packs for real money are declared through sellForMoney, one product for each
 * table row, while the two buy requests go through buyLimited with the same kind of dictionary.
 * Each record turns the dictionary into the form its page reads. A new day clears the counts whose
 * period has turned, and progress news opens a gift activity for a player who passes its
 * milestone.
 */
import { ActType, DealReset } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { openFor } from '../../activities/runs';
import { buyLimited, rowAmong, sellForMoney } from '../../activities/shapes';
import { dayOf, monthOf, weekOf } from '../../kit/calendar';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { totalOf } from '../../ledger/progress';

type Counts = Record<number, number>;

/**
 * Each function numbers the period a time falls in, and a later period has a higher number. A
 * pack's reset value must be falsy or have an entry here, because onNewDay calls whatever it
 * finds.
 */
const PERIOD_OF: Record<number, (time: number) => number> = {
  [DealReset.Day]: dayOf,
  [DealReset.Week]: weekOf,
  [DealReset.Month]: monthOf,
};

/** The keys of a value pack's two halves in `bought`. */
const [UPPER, LOWER] = [1, 2];

const tables = (role: Role) => role.tables.activityContainer;
const dealsOf = (role: Role, actId: number) =>
  tables(role)
    .getAct14Defines(actId)
    .map(row => row.cfgData);
const nothingBought = () => ({ bought: {} as Counts });

/** The limited-time gifts whose milestone a player has passed; each comes once in a life. */
const milestones = roleState('giftMilestones', () => ({ passed: [] as number[] }));

const deals = new ActivityKind(ActType.ActType14, {
  start: role => ({ ...nothingBought(), resetTime: role.now }),
  record({ bought }, role, actId) {
    const rows = dealsOf(role, actId);
    // Of the packs with one label the first is on offer, until one that is sold once makes way for the next.
    const offered = [...new Set(rows.map(row => row.label))].map(label => {
      const packs = rows.filter(row => row.label === label);
      // A pack with a reset stays on offer even when it is sold out, as its count will be cleared
      // again. Of three packs sold once each, buying the first brings up the second; when all
      // three are bought, the last one stays on show.
      return packs.find(({ id, times, reset }) => reset || (bought[id] ?? 0) < times) ?? packs.at(-1)!;
    });
    return { act14: { buyDict: Object.fromEntries(offered.map(({ id }) => [id, bought[id] ?? 0])) } };
  },
});

const openingBuys = new ActivityKind(ActType.ActType17, {
  start: nothingBought,
  // A key that is present means bought, whatever its count. Object keys are strings, so they are
  // turned back into numbers.
  record: ({ bought }) => ({ act17: { gotIds: Object.keys(bought).map(Number) } }),
});

const valuePacks = new ActivityKind(ActType.ActType22, {
  start: nothingBought,
  // Here too the mere presence of a key marks a half as bought, so a count of 0 must not be
  // written into this dictionary.
  record: ({ bought }) => ({ act22: { isRecharge: UPPER in bought, isBuy: LOWER in bought } }),
});

const limitedGifts = new ActivityKind(ActType.ActType27, {
  start: nothingBought,
  // One number serves as both gift id and activity id, as in the product declared for this kind
  // below.
  record: ({ bought }, _, actId) => ({ act27: { buyNum: bought[actId] ?? 0 } }),
});

sellForMoney(deals, ({ activityContainer }) =>
  activityContainer.act14Map
    .values()
    .map(({ cfgData: { id, actid, name, recharge, rmb, goods, times } }) => ({
      id,
      actId: actid,
      rechargeId: recharge,
      name,
      rmb,
      reward: goods,
      limit: times,
    })),
);

// The half sold for money is booked under UPPER instead of the row's id. That keeps it apart from
// the half that the buy request books under LOWER, so each has its own limit of one.
sellForMoney(valuePacks, ({ activityContainer }) =>
  activityContainer.act22Map.values().map(({ cfgData: { id, name1, recharge, rmb, goods } }) => ({
    id: UPPER,
    actId: id,
    rechargeId: recharge,
    name: name1,
    rmb,
    reward: goods,
    limit: 1,
  })),
);

sellForMoney(limitedGifts, ({ activityContainer }) =>
  activityContainer.act27Map.values().map(({ cfgData: { id, name, recharge, rmb, goods, buylimit } }) => ({
    id,
    actId: id,
    rechargeId: recharge,
    name,
    rmb,
    reward: goods,
    limit: buylimit,
  })),
);

/** The packs that are sold for money or diamonds, so many times each. */
export default feature({
  activities: [deals, openingBuys, valuePacks, limitedGifts],

  requests: [
    openingBuys.answer(msgActivity.CSActivityAct17Buy, (role, { bought }, { actId, act17Id }) => {
      const { id, cost, reward } = rowAmong(tables(role).getAct17Defines(actId), act17Id);
      return buyLimited(role, { id, limit: 1, price: cost, goods: reward }, bought);
    }),

    valuePacks.answer(msgActivity.CSActivityAct22Buy, (role, { bought }, { actId }) => {
      const { cost, reward } = rowAmong(tables(role).getAct22Defines(actId), actId);
      return buyLimited(role, { id: LOWER, limit: 1, price: cost, goods: reward }, bought);
    }),
  ],

  onProgress(role, { kind }) {
    const reached = tables(role)
      .act27Map.where({ taskType: kind })
      .map(row => row.cfgData)
      .filter(({ id, taskMax }) => taskMax <= totalOf(role, kind) && !milestones(role).passed.includes(id));
    // With milestones at 10, 20 and 50, a total that leaps from 5 to 25 reaches two rows, and the
    // gift for 20 is the one that opens. This relies on the rows coming in rising order.
    const highest = reached.at(-1);
    if (!highest) return;
    // All reached rows are marked, and before the test for being online. What is passed offline is
    // therefore used up and brings no prompt at a later login.
    milestones(role).passed.push(...reached.map(({ id }) => id));
    // One prompt for a leap over several, and none for what an account is made with.
    if (role.isOnline) openFor(role, highest.id, role.now + highest.time * 1000);
  },

  onNewDay(role) {
    deals.update(role, (state, actId) => {
      for (const { id, reset } of dealsOf(role, actId)) {
        // Periods are compared, not lengths of time: a monthly pack bought on the 31st is free
        // again on the 1st. A player who was away for long loses the right counts too, since the
        // state's own resetTime is the measure.
        if (reset && PERIOD_OF[reset](state.resetTime) < PERIOD_OF[reset](role.now)) delete state.bought[id];
      }
      // The time is not allowed to move back. Otherwise a clock that was set back and then ran on
      // would clear the same period twice.
      state.resetTime = Math.max(state.resetTime, role.now);
    });
  },
});
