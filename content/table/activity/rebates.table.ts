/** What recharging earns: the first charge's gifts, the rebates, the one-diamond gifts and the custom gift. */
import { ActId } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { diamonds, ingots, range } from '../amounts';
import { defineTables } from '../defineTables';
import { Rewards } from '../shared';
import { prize as p } from './drawPrizes';
import { coinsAt, growthGoods, partner } from './prizes';

/**
 * Each list below adds its rewards as the module loads, in the order in which the lists stand.
 */
const rewards = new Rewards(LocationIds.Activity.FirstChargeView);

const [GREAT_RECHARGE, ONE_DIAMOND, TOTALS, CUSTOM_GIFT] = [21602, 21901, 22001, 26001];
/**
 * Leaves out 21602, which is GREAT_RECHARGE and has its own rows. The place in this list picks the
 * crown of the run, so there can't be more runs than CROWNS has entries.
 */
const DAY_REBATES = [21601, 21603, 21604, 21605, 21606];
const WEEK = 7;

/**
 * The place in the list is the day, starting from 1.
 */
const FIRST_GIFTS = [
  [partner('花想容'), p.summons(3), ingots(300), coinsAt(30, 2)],
  [p.rareEgg(), p.feed(100), ingots(300), p.essenceFlask(5)],
  [p.divineEgg(), p.feathers(100), ingots(600), p.jewelBag(10)],
];

const firstGifts = FIRST_GIFTS.map((items, index) => ({
  id: 10001 + index,
  actid: ActId.Act17,
  day: index + 1,
  reward: rewards.add(...items),
}));

/**
 * The id joins day and activity, since several activities have rows for the same day.
 */
const rebate = (actid: number, day: number, money: number, items: ItemRef[]) => ({
  id: `${day}-${actid}`,
  actid,
  day,
  money,
  reward: rewards.add(...items),
});

/** What crowns a week. */
const CROWNS = [p.partner(), p.greatCores(), p.jewelBox(2), p.greatBooks(), p.divineEgg(), p.greatPartner()];

/**
 * Ingots rise from 100 on day 1 to 220 on day 7. Adding run to the day starts each activity at a
 * different growth material. The five runs use the first five crowns; the sixth appears only in
 * the great rebates.
 */
const dayRebates = DAY_REBATES.flatMap((actid, run) =>
  range(1, WEEK).map(day =>
    rebate(actid, day, 10, [
      ...(day === WEEK ? [CROWNS[run], p.summons(3)] : [p.summons(1)]),
      ingots(80 + 20 * day),
      growthGoods(run + day, 60),
    ]),
  ),
);

/**
 * Covers 42 days, one week for each crown. A day that 7 doesn't divide pays great charms; day 14
 * has remainder 0 and takes CROWNS[14 / 7 - 1], the second. Another crown makes the run a week
 * longer.
 */
const greatRebates = range(1, WEEK * CROWNS.length).map(day => ({
  ...rebate(GREAT_RECHARGE, day, 100, [
    day % WEEK ? p.greatCharms(2) : CROWNS[day / WEEK - 1],
    p.summons(3),
    ingots(1000),
    growthGoods(day, 400),
  ]),
  showreward: CROWNS,
}));

/**
 * Amounts must be multiples of 50, because rmb / 50 is the count of charms: 50 gives 1 charm and
 * 200 ingots, 8000 gives 160 charms.
 */
const TOTAL_PRIZES: [rmb: number, prize: ItemRef][] = [
  [50, p.summons(2)],
  [100, p.rareEgg()],
  [200, p.jewelBox()],
  [500, p.partner()],
  [1000, p.greatCores(2)],
  [2000, p.greatBooks(2)],
  [3000, p.divineEgg()],
  [5000, p.greatPartner()],
  [8000, p.greatPartner(2)],
];

const totals = TOTAL_PRIZES.map(([rmb, prize], index) => ({
  id: 10001 + index,
  actid: TOTALS,
  rmb,
  reward: rewards.add(prize, ingots(4 * rmb), p.charms(rmb / 50), growthGoods(index, rmb)),
}));

/**
 * Amounts must be multiples of 10, because rmb / 10 is the count of fragments: 20 gives 2
 * fragments, 100 ingots and 40 of a growth material.
 */
const TIERS: [rmb: number, prize: ItemRef][] = [
  [20, p.summons(3)],
  [50, p.rareEgg()],
  [80, p.jewelBox()],
  [120, p.partner()],
  [200, p.greatCores()],
  [400, p.greatBooks()],
  [800, p.divineEgg()],
  [1200, p.jewelBox(5)],
  [2000, p.greatPartner()],
];

/**
 * The cost stays at one diamond in each tier; rmb only scales what the tier pays.
 */
const tiers = TIERS.map(([rmb, prize], index) => ({
  id: `${ONE_DIAMOND}-${index + 1}`,
  actid: ONE_DIAMOND,
  order: index + 1,
  rmb,
  cost: [diamonds(1)],
  reward: rewards.add(prize, ingots(5 * rmb), p.fragments(rmb / 10), growthGoods(index, 2 * rmb)),
}));

/**
 * Each choice becomes a reward of its own, so that one can be picked without the others.
 */
const CHOICES = [p.summons(3), p.charms(10), p.feed(300), p.feathers(300), p.dew(200), p.jewelBag(50)];

/**
 * Three separate parts: the list of choices, the fixed ingots and the free flask.
 */
const customGift = {
  id: CUSTOM_GIFT,
  rmb: 30,
  optional: CHOICES.map(item => rewards.add(item)),
  reward: rewards.add(ingots(600)),
  free: rewards.add(p.essenceFlask(2)),
};

export default defineTables({
  cfgAct7: firstGifts,
  cfgAct25: [...dayRebates, ...greatRebates],
  cfgAct28: tiers,
  cfgAct30: totals,
  cfgAct34: [customGift],
  cfgReward: rewards.rows,
});
