/*
 * Builds three treasure hunts that share one activity id, luck milestones and slot limits, but
 * differ in price and prizes. Each hunt in HUNTS is spread over several tables: its price and luck
 * settings, its milestone gifts, what each slot may hold, and a list of odds for players. These
 * tables are tied by ids made from the hunt's place in the list, so reordering HUNTS changes which
 * hunt an id means. Rewards are collected along the way and written out at the end.
 */
import { HUNT_POINTS, HUNT_RULE } from '@/core/const/activity/draws';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, ingots } from '../amounts';
import { defineTables } from '../defineTables';
import { marked, Rewards, rules } from '../shared';
import { type Chance, oddsOf, prize as p } from './drawPrizes';

const actid = 20601;
/**
 * At 10 luck a draw, the last milestone takes 100 draws. The rule text quotes this number as well.
 */
const LUCK_A_DRAW = 10;
/**
 * Shared by all hunts and matched by place with each hunt's own milestones, so both lists need the
 * same length. The last one is also the cap passed as maxlucky, so it must be the highest.
 */
const MILESTONES = [100, 300, 500, 700, 1000];
/**
 * Used in hours for the rule text and turned into 14,400 seconds for the table.
 */
const FREE_AFTER_HOURS = 4;

/** How often a slot can be won until the next refresh; 0 is without limit. */
const SLOT_LIMITS = [1, 0, 3, 0, 2, 0, 5, 0];

/**
 * One entry holds all that sets a hunt apart; ids and limits come from its place and from the
 * shared constants.
 */
interface Hunt {
  name: string;
  /**
   * Makes the price of a draw. It is a function because the table needs it for one charm and for
   * ten.
   */
  charms(n: number): ItemRef;
  /** The draws that ten charms buy. */
  forTen: number;
  /** What a refresh may put into each slot. */
  slots: Chance[][];
  /**
   * One gift for each entry of MILESTONES, in the same order.
   */
  milestones: ItemRef[];
}

/**
 * In each hunt the sixteen chances add up to 100 percent across all eight slots, not within a
 * slot: the first slot of the first hunt has 0.95 + 0.55 = 1.5. Raising one chance means lowering
 * another. The slots must stay in the order of SLOT_LIMITS, which lets the first be won once and
 * the third three times.
 */
const HUNTS: Hunt[] = [
  {
    name: '幸运探宝',
    charms: p.charms,
    forTen: 12,
    slots: [
      [
        [p.partner(), 0.95],
        [p.rareEgg(), 0.55],
      ],
      [
        [p.feed(15), 11],
        [p.feathers(15), 11],
      ],
      [
        [p.fragments(2), 3],
        [p.coreEssence(1), 2],
      ],
      [
        [coins(30_000), 12],
        [p.essenceFlask(2), 10],
      ],
      [
        [p.summons(1), 2.5],
        [p.greatCharms(1), 2],
      ],
      [
        [p.refine(15), 10],
        [p.wash(6), 10],
      ],
      [
        [ingots(100), 4],
        [p.pill(1), 3],
      ],
      [
        [p.sweets(15), 9],
        [p.petPills(15), 9],
      ],
    ],
    milestones: [p.charms(2), p.summons(3), p.fragments(10), p.jewelBox(), p.rareEgg()],
  },
  {
    name: '凌霄探宝',
    charms: p.greatCharms,
    forTen: 10,
    slots: [
      [
        [p.greatPartner(), 0.3],
        [p.lingxiaoStones(60), 0.9],
      ],
      [
        [p.lingxiaoStones(3), 14],
        [p.lingxiaoStones(5), 9],
      ],
      [
        [p.fragments(6), 3],
        [p.coreEssence(2), 2.8],
      ],
      [
        [p.forge(15), 10],
        [p.dew(30), 10],
      ],
      [
        [p.jewelBox(), 1],
        [p.summons(3), 2],
      ],
      [
        [p.fragments(2), 10],
        [p.meridian(30), 10],
      ],
      [
        [p.lingxiaoStones(15), 5],
        [ingots(300), 3],
      ],
      [
        [p.refine(50), 10],
        [p.marrow(10), 9],
      ],
    ],
    milestones: [
      p.greatCharms(2),
      p.lingxiaoStones(20),
      p.fragments(30),
      p.lingxiaoStones(60),
      p.greatPartner(),
    ],
  },
  {
    name: '九天探宝',
    charms: p.greatCharms,
    forTen: 10,
    slots: [
      [
        [p.divineEgg(), 0.3],
        [p.leimingStones(60), 0.9],
      ],
      [
        [p.leimingStones(3), 14],
        [p.leimingStones(5), 9],
      ],
      [
        [p.greatBooks(), 2.8],
        [p.coreEssence(2), 3],
      ],
      [
        [p.thunderSand(8), 10],
        [p.patterns(40), 10],
      ],
      [
        [p.greatCores(), 1],
        [p.pill(4), 2],
      ],
      [
        [p.fragments(2), 10],
        [p.scrolls(10), 10],
      ],
      [
        [p.leimingStones(15), 5],
        [ingots(300), 3],
      ],
      [
        [p.silk(2), 9],
        [p.rebirth(1), 10],
      ],
    ],
    milestones: [p.greatCharms(2), p.leimingStones(20), p.greatCores(), p.leimingStones(60), p.divineEgg()],
  },
];

/**
 * One list for all hunts; both the milestone gifts and the slot prizes go into it.
 */
const rewards = new Rewards(LocationIds.Activity.ActTanBaoMainView);

/**
 * The slot table stores chances in hundredths of a percent, so 0.55 becomes 55, and rounding
 * clears what floating-point multiplication leaves over. Prizes of a slot are keyed by reward id,
 * so two in one slot need different ids. The odds are sorted with the rarest first, on a flattened
 * copy that leaves the slots in their order. A refresh costs 50 ingots. cfgReward is read after
 * the tables that add to it.
 */
export default defineTables({
  cfgAct15: HUNTS.map(({ name, charms, forTen }, index) => ({
    id: index + 1,
    actid,
    name,
    cost: [
      { num: 1, cost: charms(1) },
      { num: forTen, cost: charms(10) },
    ],
    lucky: LUCK_A_DRAW,
    maxlucky: MILESTONES.at(-1)!,
    refresh: [ingots(50)],
    time: FREE_AFTER_HOURS * 3600,
  })),
  cfgAct15_lucky: HUNTS.flatMap(({ milestones }, hunt) =>
    milestones.map((item, step) => ({
      id: `${hunt + 1}-${step + 1}`,
      actid,
      lucky: MILESTONES[step],
      reward: rewards.add(item),
    })),
  ),
  cfgAct15_reward: HUNTS.flatMap(({ slots }, hunt) =>
    slots.map((chances, slot) => ({
      id: `${hunt + 1}-${slot + 1}`,
      actid,
      times: SLOT_LIMITS[slot],
      reward: Object.fromEntries(
        chances.map(([item, percent]) => [rewards.add(item), Math.round(100 * percent)]),
      ),
    })),
  ),
  cfgAct15_explain: HUNTS.flatMap(({ slots }, hunt) =>
    oddsOf(
      hunt + 1,
      slots.flat().toSorted((a, b) => a[1] - b[1]),
    ),
  ),
  cfgReward: rewards.rows,
  cfgRuleTips: [
    {
      id: HUNT_RULE,
      title: '探宝',
      content: rules(
        `每探宝一次，获得转盘上的一件宝物、${marked(`${LUCK_A_DRAW}点幸运值`)}和${marked(`${HUNT_POINTS.n}探宝积分`)}。`,
        '幸运值达标即可领取宝物；五件全部领取后开始新的一轮，多余的幸运值保留。',
        '珍稀宝物的次数有限，抽完后变灰，其概率由其余宝物分摊。',
        `刷新可更换宝物并恢复次数，每${marked(`${FREE_AFTER_HOURS}小时`)}可免费刷新一次。`,
        '探宝积分可在探宝商店兑换神装等珍品。',
      ),
    },
  ],
});
