/** The two plans of the zero-cost investment, each of which pays its price back in diamonds, and the hundred fund. */
import { Act26Plan } from '@/core/const/activity/activity';
import { PLAN_PRICES } from '@/core/const/activity/investment';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { diamonds, ingots, range } from '../amounts';
import { defineTables } from '../defineTables';
import { Rewards } from '../shared';
import { prize as p } from './drawPrizes';

const DIAMONDS_A_YUAN = 10;
/**
 * Both the plans and the fund add to this one collector, so its rows have to be read after the two
 * tables are built.
 */
const rewards = new Rewards(LocationIds.Activity.ZeroRmbView);

/**
 * Makes the rows of one plan, one for each condition. extras receives the step counted from 0, not
 * the condition itself.
 */
function rungs(type: Act26Plan, conditions: number[], extras: (step: number) => ItemRef[]) {
  const refund = PLAN_PRICES[type] * DIAMONDS_A_YUAN;
  // Rounded down to a multiple of ten. A refund of 980 over eight rungs, for example, gives 122.5
  // and so a share of 120.
  const share = Math.floor(refund / conditions.length / 10) * 10;
  // The first rung takes up what the rounding left over, so the diamonds add up to the refund
  // exactly: 980 − 7 × 120 = 140 in that example.
  const first = refund - share * (conditions.length - 1);
  const items = conditions.map((_, step) => [diamonds(step === 0 ? first : share), ...extras(step)]);
  // Adds up the rungs place by place, taking the kind of item from the first rung. So extras has
  // to return the same kinds in the same order at each step. The summons of the Enjoy plan run
  // from 2 to 10 and show as 54.
  const showreward = items[0].map((item, place) => ({
    ...item,
    n: items.reduce((sum, rung) => sum + rung[place].n, 0),
  }));
  return conditions.map((condition, step) => ({
    id: 100_001 + 100 * type + step,
    actid: 21701,
    type,
    condition,
    reward: rewards.add(...items[step]),
    showreward,
  }));
}

/**
 * Both ends are included, and the distance between them must be a multiple of step: every(10, 40,
 * 120) gives nine days.
 */
const every = (step: number, first: number, last: number) =>
  range(0, (last - first) / step).map(index => first + step * index);

/** Together a hundred ingots for each diamond of the price. */
const FUND: [days: number[], each: number][] = [
  [[...range(1, 7), 10, 15, 20, 30], 600],
  [every(10, 40, 120), 1000],
  [every(15, 135, 360), 1600],
  [every(20, 380, 720), 2600],
];

/**
 * The fund pays 11 × 600, 9 × 1000, 16 × 1600 and 18 × 2600, together 88,000 ingots, which matches
 * a price of 880 diamonds. Changing a list of days changes that total.
 */
export default defineTables({
  cfgAct26: [
    ...rungs(Act26Plan.Enjoy, range(2, 10), step => [
      p.summons(2 + step),
      p.fragments(4 + 2 * step),
      p.greatCharms(1 + step),
    ]),
    ...rungs(Act26Plan.Glory, range(1, 8), step => [
      p.charms(2 + step),
      p.feed(50 + 10 * step),
      p.feathers(50 + 10 * step),
    ]),
  ],
  cfgAct19: FUND.flatMap(([days, each]) => {
    // Added once for each tier and shared by its days, so four rewards serve 54 rows.
    const reward = rewards.add(ingots(each));
    // The day is part of the id, so no day may appear in two tiers.
    return days.map(day => ({ id: 1000 + day, actid: 21001, day, reward }));
  }),
  cfgReward: rewards.rows,
});
