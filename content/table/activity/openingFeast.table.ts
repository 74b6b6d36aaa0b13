/** The opening feast, and the fortune draw whose cats its tasks pay: twelve a day, one for each row of the draw. */
import { OPENING_FEAST as actid, FEAST_RULE, FORTUNE_RULE } from '@/core/const/activity/draws';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, ingots, props, resource } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { marked, Rewards, rules } from '../shared';
import { type Chance, prize as p } from './drawPrizes';

/**
 * Activity id of the cfgAct36 rows. The cfgAct35 tables carry the feast's actid instead, though
 * both draws put their rewards into one list.
 */
const FORTUNE = 22201;
const rewards = new Rewards(LocationIds.Activity.Act35MainView);
const cards = (n: number) => props(ResourceId.Act35Loot, n);
/**
 * The same item is a reward in the cfgAct35 tables and the price of a draw in cfgAct36.
 */
const cat = resource(ResourceId.Act36Loot, 1);

const [ORANGE, YELLOW] = [34, 50];
/**
 * Colour goes by place in SLOTS, not by weight: indexes 0 to 11 take ORANGE and the last two
 * YELLOW. Reordering the slots moves the colours.
 */
const PLAIN_SLOTS = 12;

/**
 * The weights add up to 100, so each reads as a percentage as long as a change to one is made up
 * by another. The place in the list gives id and order.
 */
const SLOTS: Chance[] = [
  [p.feed(30), 12],
  [p.summons(1), 5],
  [p.refine(30), 12],
  [ingots(100), 6],
  [p.feathers(30), 12],
  [p.fragments(3), 5],
  [coins(50_000), 12],
  [p.jewelBox(), 1.5],
  [p.petPills(30), 12],
  [p.charms(2), 6],
  [p.forge(10), 9],
  [p.pill(1), 6],
  [p.greatPartner(), 0.5],
  [p.rareEgg(), 1],
];

/**
 * The six rows pay ten cards in all, the price of one cost10 draw, and a single cat.
 */
const ONLINE = [
  { time: 5, items: [cards(1), coins(20_000)] },
  { time: 10, items: [cards(1), cat] },
  { time: 20, items: [cards(1), p.feed(20)] },
  { time: 40, items: [cards(2), p.feathers(20)] },
  { time: 60, items: [cards(2), p.refine(20)] },
  { time: 90, items: [cards(3), p.summons(1)] },
];

/**
 * A pack's cards are its price over INGOTS_A_CARD, rounded: 3000 gives 18.75, so 19, and 6600
 * gives 41.25, so 41. The first two packs pay coins in place of a cat, which leaves five cats
 * among seven packs.
 */
const PACK_PRICES = [800, 1280, 3000, 4800, 6600, 8800, 12_800];
const INGOTS_A_CARD = 160;
/**
 * Each step pays a cat and two cards more than the step before, from 2 to 12. These six cats, five
 * from the packs and one from ONLINE match the twelve entries of MOST_WON, so the lists have to
 * change together.
 */
const SPENDING = [800, 2400, 5000, 10_000, 15_000, 20_000];

/**
 * The place in the list is the number of the draw. The rule text quotes the last entry as the
 * highest prize, so the list must end on its maximum.
 */
const MOST_WON = [600, 600, 1200, 1200, 3000, 3000, 4000, 4000, 5400, 5400, 10_800, 10_800];
/**
 * Sets the least that a draw pays, 90 of 600 or 1620 of 10,800, and the percentage in the rule
 * text.
 */
const LEAST_SHARE = 0.15;

/**
 * Properties are evaluated in order, so each rewards.add above has run by the time cfgReward reads
 * the rows.
 */
export default defineTables({
  cfgAct35: [{ id: actid, cost1: [cards(1)], cost10: [cards(10)] }],
  cfgAct35_turntable: SLOTS.map(([item, weight], index) => ({
    id: 10001 + index,
    actid,
    order: index + 1,
    weight,
    reward: rewards.add(item),
    color: index < PLAIN_SLOTS ? ORANGE : YELLOW,
  })),
  cfgAct35_online: ONLINE.map(({ time, items }, index) => ({
    id: 10001 + index,
    actid,
    time,
    reward: rewards.add(...items),
  })),
  cfgAct35_recharge: PACK_PRICES.map((price, index) => ({
    id: 10001 + index,
    actid,
    name: `盛典礼包${index + 1}`,
    max: 1,
    cost: [ingots(price)],
    reward: rewards.add(
      cards(Math.round(price / INGOTS_A_CARD)),
      p.summons(2 + 2 * index),
      index < 2 ? coins(100 * price) : cat,
    ),
  })),
  cfgAct35_cost: SPENDING.map((cost, index) => ({
    id: 10001 + index,
    actid,
    cost,
    reward: rewards.add(cards(2 + 2 * index), cat),
    jump: JumpId.SpendIngots,
  })),
  // A draw's package is the least that it pays.
  cfgAct36: MOST_WON.map((show, index) => ({
    id: 10001 + index,
    actid: FORTUNE,
    num: index + 1,
    cost: [cat],
    reward: rewards.add(ingots(Math.round(show * LEAST_SHARE))),
    show,
  })),
  cfgReward: rewards.rows,
  cfgRuleTips: [
    {
      id: FEAST_RULE,
      title: '开服盛宴',
      content: rules(
        `每张${marked('盛典卡')}可寻宝一次，必得转盘上的一件宝物。`,
        '保持在线、购买盛典礼包、消费元宝都可获得盛典卡。',
        '消费1钻石算作消费2元宝，购买盛典礼包也计入消费。',
        `任务于${marked('每日0点')}重置，未领取的奖励不再补发。`,
      ),
    },
    {
      id: FORTUNE_RULE,
      title: '招财进宝',
      content: rules(
        `每只${marked('招财猫')}可招财一次，随机获得元宝，至少为最高可得的${100 * LEAST_SHARE}%。`,
        `当日招财次数越多，最高可得越高，最多${marked(`${MOST_WON.at(-1)}元宝`)}。`,
        '招财猫可在开服盛宴的任务中获得。',
        `${marked('每日0点')}重置招财次数，并回收未使用的招财猫。`,
      ),
    },
  ],
});
