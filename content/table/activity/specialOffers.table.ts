/** A flash sale and a discount shop for each of a server's first days, each around one way to grow. */
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { diamonds, ingots, rounded } from '../amounts';
import { powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { Rewards } from '../shared';
import { prize as p } from './drawPrizes';

/**
 * Sales and shops count up from these by day, and products by pack.
 */
const [FIRST_SALE, FIRST_SHOP, FIRST_PRODUCT] = [22401, 22501, 104401];
const rewards = new Rewards(LocationIds.Activity.TehuilibaoMainView);

/** A material, and the ingots that one of it is worth. */
type Ware = [make: (n: number) => ItemRef, worth: number];

/** A day's sale serves that day's competition, whose window leads to it. */
const THEMES: [name: string, wares: [Ware, Ware]][] = [
  [
    '伙伴',
    [
      [p.summons, 200],
      [p.essenceFlask, 20],
    ],
  ],
  [
    '坐骑',
    [
      [p.feed, 2],
      [n => p.pill(1, n), 60],
    ],
  ],
  [
    '翅膀',
    [
      [p.feathers, 2],
      [n => p.pill(2, n), 120],
    ],
  ],
  [
    '宠物',
    [
      [p.petPills, 2],
      [p.marrow, 10],
    ],
  ],
  [
    '宝石',
    [
      [p.jewelBag, 10],
      [p.forge, 6],
    ],
  ],
  [
    '心法',
    [
      [p.scrolls, 10],
      [p.meridian, 3],
    ],
  ],
  [
    '法宝',
    [
      [p.dew, 3],
      [p.sweets, 2],
    ],
  ],
  [
    '神兵',
    [
      [p.weaponSouls, 50],
      [p.refine, 2],
    ],
  ],
  [
    '神装',
    [
      [p.fragments, 40],
      [p.patterns, 3],
    ],
  ],
  [
    '探宝',
    [
      [p.charms, 50],
      [p.greatCharms, 150],
    ],
  ],
];
/**
 * Leaves out the last theme, which has a shop but no sale. Both lists start at the same theme, so
 * a day has the same index in each; a theme added at the end would give the present last one a
 * sale.
 */
const SALES = THEMES.slice(0, -1);

/**
 * The number of packs is the stride of the product numbers, so adding one moves the products of
 * all later days.
 */
const PACKS = [
  { name: '尝鲜礼包', rmb: 6, limit: 1 },
  { name: '超值礼包', rmb: 30, limit: 2 },
  { name: '豪华礼包', rmb: 98, limit: 3 },
  { name: '至尊礼包', rmb: 198, limit: 3 },
];
const INGOTS_A_YUAN = 20;

/**
 * The least amount is one piece, however small the value.
 */
const worthOf = ([make, worth]: Ware, value: number) => make(Math.max(1, rounded(value / worth, 2)));

/**
 * A pack pays its price in ingots and twice that in each ware, five times in all: 6 yuan gives 120
 * ingots and 240 ingots' worth of each, such as 12 flasks. Day 2, size 1 has product 104401 + 4 *
 * 2 + 1 = 104410.
 */
const packs = SALES.flatMap(([theme, wares], day) =>
  PACKS.map(({ name, rmb, limit }, size) => ({
    id: 100 * (FIRST_SALE + day) + size + 1,
    actid: FIRST_SALE + day,
    name: theme + name,
    recharge: FIRST_PRODUCT + PACKS.length * day + size,
    limit,
    rmb,
    reward: rewards.add(
      ingots(rmb * INGOTS_A_YUAN),
      ...wares.map(ware => worthOf(ware, 2 * rmb * INGOTS_A_YUAN)),
    ),
  })),
);

function shopOf([, [first, second]]: (typeof THEMES)[number], day: number) {
  // Runs from 50 on the first day to 104 on the tenth, and sets both the level and the power that
  // the locked offers ask for.
  const level = 50 + 6 * day;
  const myriads = rounded(powerAt(level) / 10_000, 2);
  // Discount is in tenths of the former price, so 3 leaves 30 percent to pay. The value is in
  // ingots even when the offer is sold for diamonds.
  const good = ([make, worth]: Ware, value: number, discount: number, limit: number, money = ingots) => {
    const goods = worthOf([make, worth], value);
    // Uses the count after rounding, so the price fits what is handed over. A diamond counts as
    // two ingots, hence the half: 5 summons at 200 are 1000 ingots, or 500 diamonds.
    const former = goods.n * worth * (money === diamonds ? 0.5 : 1);
    // Here prize is the former price and cost what is paid. Rounding up keeps the cost whole: 2
    // charms at 50 have a former price of 100 and cost 50.
    return { goods, prize: money(former), cost: money(Math.ceil((former * discount) / 10)), discount, limit };
  };
  // Six open offers come first, then three that ask for a level, a total power and a VIP level.
  // The power is myriads * 10,000 so that the condition equals the figure in its text. The place
  // in this list gives the id.
  return [
    good(first, 200, 3, 1),
    good(second, 200, 3, 1),
    good([p.charms, 50], 100, 5, 3),
    good(first, 400, 7, 10),
    good(second, 400, 7, 10),
    good([p.summons, 200], 1000, 5, 3, diamonds),
    { ...good(first, 1000, 4, 2), taskType: TaskType.Level, taskMax: level, des: `等级达到${level}级` },
    {
      ...good(second, 1000, 4, 2),
      taskType: TaskType.Power,
      taskParams: [myriads * 10_000],
      des: `总战力${myriads}万`,
    },
    {
      ...good([p.jewelBox, 800], 800, 3, 1, diamonds),
      taskType: TaskType.Vip,
      taskMax: 3,
      des: 'VIP3可购买',
    },
  ].map((row, place) => ({ id: 100 * (FIRST_SHOP + day) + place + 1, actid: FIRST_SHOP + day, ...row }));
}

/**
 * Shop rows carry their goods directly, so only the packs add to cfgReward.
 */
export default defineTables({
  cfgAct44: packs,
  cfgAct44_res: SALES.map(([theme], day) => ({
    id: FIRST_SALE + day,
    name: `${theme}特卖`,
    res: `bg_miaosha${day + 1}`,
  })),
  cfgAct45: THEMES.flatMap(shopOf),
  cfgReward: rewards.rows,
});
