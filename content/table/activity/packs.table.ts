/** Packs for money or diamonds: the daily deals, the opening's limited buys, the value packs and the limited-time gifts. */
import { ActId, DealReset } from '@/core/const/activity/activity';
import { huntDraw } from '@/core/const/activity/draws';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, tinted } from '@/core/const/palette';
import { TaskType } from '@/core/const/TaskType';
import { diamonds, ingots, rounded } from '../amounts';
import { defineTables } from '../defineTables';
import { Rewards } from '../shared';
import { prize as p } from './drawPrizes';
import { coinsAt } from './prizes';

/**
 * Only the opening buys and the diamond half of the value packs are added here. Deals and limited
 * gifts carry their goods in their own rows.
 */
const rewards = new Rewards(LocationIds.Activity.ChaoZhiPackageView);

const [DAILY_DEAL, OPENING_BUY, FIRST_VALUE_PACK] = [20501, 20801, 21301];
/**
 * First product number of each run. A row adds its index, so inserting a row in the middle shifts
 * the product of each later one.
 */
const FIRST_PRODUCT = { deal: 101401, valuePack: 102201, limitedGift: 102701 };
/**
 * With DIAMONDS_A_YUAN this makes one diamond worth two ingots, the rate that the prices below
 * rely on.
 */
const INGOTS_A_YUAN = 20;
const DIAMONDS_A_YUAN = 10;

/** A material by what it is worth in ingots. */
const ware = (make: (n: number) => ItemRef, worth: number) => (value: number) =>
  make(Math.max(1, rounded(value / worth, 2)));
/**
 * Takes a value in ingots and gives the item with its count worked out, so pack lists can name
 * goods without amounts.
 */
type Ware = ReturnType<typeof ware>;

/**
 * The second argument is the worth of one piece in ingots: 200 ingots buy one summons here, but
 * 100 feed. Changing a worth changes the amounts in each pack that uses the ware.
 */
const summons = ware(p.summons, 200);
const charms = ware(p.charms, 50);
const greatCharms = ware(p.greatCharms, 150);
const essence = ware(p.essenceFlask, 20);
const feed = ware(p.feed, 2);
const feathers = ware(p.feathers, 2);
const petPills = ware(p.petPills, 2);
const marrow = ware(p.marrow, 10);
const jewels = ware(p.jewelBag, 10);
const refine = ware(p.refine, 2);
const forge = ware(p.forge, 6);
const dew = ware(p.dew, 3);
const meridian = ware(p.meridian, 3);
const patterns = ware(p.patterns, 3);
const fragments = ware(p.fragments, 40);
const sweets = ware(p.sweets, 2);

/** Its money's worth in diamonds, and `factor` times as much in goods. */
const dealOf = (name: string, rmb: number, factor: number, wares: Ware[]) => ({
  name,
  rmb,
  goods: [
    diamonds(rmb * DIAMONDS_A_YUAN),
    ...wares.map(of => of((factor * rmb * INGOTS_A_YUAN) / wares.length)),
  ],
  price: [rmb * DIAMONDS_A_YUAN, factor * rmb * INGOTS_A_YUAN],
});

/** A richer pack that is sold once, and the one that takes its place for every period after it. */
const periodic = (name: string, reset: DealReset, rmb: number, times: number, wares: Ware[]) => [
  { ...dealOf(name, rmb, 6, wares), label: reset, times: 1 },
  { ...dealOf(name, rmb, 3, wares), label: reset, times, reset },
];

/**
 * Each periodic call gives two rows, so the list has nine, with ids 1001 to 1009 and products from
 * 101401 to 101409. As an example of the split, the first deal turns 1 yuan at factor 10 into 200
 * ingots of goods, 100 for each ware: 2 charms and 5 essence, beside 10 diamonds.
 */
const deals = [
  { ...dealOf('一元尝鲜礼', 1, 10, [charms, essence]), label: 0, times: 1, reset: DealReset.Day },
  ...periodic('每日礼包', DealReset.Day, 6, 2, [summons, feed]),
  ...periodic('每周礼包', DealReset.Week, 30, 2, [summons, feathers]),
  ...periodic('每月礼包', DealReset.Month, 98, 3, [summons, greatCharms]),
  { ...dealOf('修行助力礼', 68, 4, [refine, jewels]), label: 4, times: 2 },
  { ...dealOf('登仙至尊礼', 198, 4, [summons, fragments]), label: 5, times: 1 },
].map((deal, index) => ({
  id: 1001 + index,
  actid: DAILY_DEAL,
  sort: index + 1,
  recharge: FIRST_PRODUCT.deal + index,
  ...deal,
}));

/**
 * Prices are in diamonds. The goods are set by hand here and don't follow from the price as they
 * do in dealOf.
 */
const OPENING_BUYS: [name: string, price: number, goods: ItemRef[]][] = [
  ['初入仙途', 68, [p.summons(2), p.essenceFlask(5), coinsAt(50, 2)]],
  ['御风而行', 188, [p.feed(250), p.feathers(250), p.pill(1, 2)]],
  ['宠物相伴', 388, [p.rareEgg(), p.petPills(400), p.marrow(40)]],
  ['百炼成钢', 688, [p.jewelBox(), p.refine(800), p.forge(200), p.wash(100)]],
  ['广纳贤才', 1288, [p.partner(), p.summons(15), p.essenceFlask(50)]],
  ['天命所归', 2888, [p.divineEgg(), p.greatCharms(30), p.summons(30), p.fragments(60)]],
];

/**
 * The id comes from the place in OPENING_BUYS, so new buys belong at the end if existing ids are
 * to stay.
 */
const openingBuys = OPENING_BUYS.map(([name, price, goods], index) => ({
  id: 1001 + index,
  actid: OPENING_BUY,
  name,
  cost: [diamonds(price)],
  reward: rewards.add(...goods),
}));

/**
 * One pair of wares for each day, and both packs of that day are filled from it. The index picks
 * the price step too, so moving a pair can change its price.
 */
const VALUE_WARES = [
  [feed, summons],
  [feathers, essence],
  [petPills, marrow],
  [jewels, refine],
  [meridian, sweets],
  [dew, charms],
  [forge, fragments],
  [summons, essence],
  [patterns, greatCharms],
  [summons, jewels],
];

/** The upper pack's yuan and the lower pack's diamonds, from the first days to the last. */
const VALUE_PRICES = [
  [30, 980],
  [68, 1980],
  [98, 3280],
];

/**
 * One row holds both packs: recharge, rmb and goods are the one for money, cost and reward the one
 * for diamonds. Unlike in dealOf, the value isn't split between the wares; each gets the full
 * amount.
 */
const valuePacks = VALUE_WARES.map((wares, day) => {
  // Four days share a price step: days 0 to 3, 4 to 7, then 8 and 9. The three steps cover at most
  // twelve days; a thirteenth would find no pair to destructure and throw.
  const [rmb, price] = VALUE_PRICES[Math.floor(day / 4)];
  // On day 0 the 30 yuan pack gives 1.5 * 30 * 20 = 900 ingots' worth of each ware, so 450 feed.
  // The lower pack costs 980 diamonds and gives 1960 ingots' worth of each, so 980 feed, plus one
  // jewel box; at 3280 diamonds it is three boxes.
  return {
    id: FIRST_VALUE_PACK + day,
    name1: '特惠礼包',
    name2: '进阶礼包',
    recharge: FIRST_PRODUCT.valuePack + day,
    rmb,
    goods: [diamonds(rmb * DIAMONDS_A_YUAN), ...wares.map(of => of(1.5 * rmb * INGOTS_A_YUAN))],
    cost: [diamonds(price)],
    reward: rewards.add(p.jewelBox(Math.round(price / 1000)), ...wares.map(of => of(2 * price))),
  };
});

/** Each way to grow has four milestones, and a gift for each; `deed` tells the milestone with "{}" for its count. */
const MILESTONES: [name: string, taskType: number, deed: string, counts: number[], wares: Ware[]][] = [
  ['SSR养成', TaskType.GreatSummon, '高级召唤{}次', [30, 80, 160, 300], [summons, essence]],
  ['坐骑进阶', TaskType.MountGrade, '坐骑达到{}阶', [4, 6, 8, 10], [feed, essence]],
  ['翅膀进阶', TaskType.WingGrade, '翅膀达到{}阶', [4, 6, 8, 10], [feathers, essence]],
  ['宠物培养', TaskType.PetLevel, '宠物达到{}级', [50, 70, 90, 110], [petPills, marrow]],
  ['宝石镶嵌', TaskType.JewelLevels, '宝石总等级{}级', [80, 160, 240, 360], [jewels, forge]],
  ['装备精炼', TaskType.RefineLevels, '精炼总等级{}级', [200, 400, 700, 1000], [refine, forge]],
  ['通天登塔', TaskType.ImmortalFloor, '通天塔{}层', [60, 100, 150, 200], [patterns, meridian]],
  ['摘星揽月', TaskType.StartowerFloor, '摘星楼{}层', [60, 120, 200, 300], [dew, sweets]],
  ['斩妖除魔', TaskType.StoryStage, '通过{}个关卡', [120, 180, 240, 300], [fragments, refine]],
  ['探宝奇遇', huntDraw(1), '探宝{}次', [50, 150, 300, 600], [charms, greatCharms]],
  ['群英荟萃', TaskType.Heroes, '拥有{}位伙伴', [25, 35, 45, 60], [summons, meridian]],
];
/**
 * One price for each milestone of a theme, by step. The length is also the stride of the gift
 * index, so each counts list needs exactly as many entries.
 */
const GIFT_PRICES = [30, 68, 128, 198];
/**
 * Two hours, as 7200 seconds.
 */
const GIFT_SECONDS = 2 * 3600;

/**
 * Eleven themes of four steps give 44 gifts, in theme order.
 */
const limitedGifts = MILESTONES.flatMap(([name, taskType, deed, counts, wares], theme) =>
  counts.map((taskMax, step) => {
    // A running number across all themes: theme 2, step 1 gives 2 * 4 + 1 = 9, and so product
    // 102710. A theme added anywhere but at the end renumbers those after it.
    const index = theme * GIFT_PRICES.length + step;
    const rmb = GIFT_PRICES[step];
    // The 30 yuan gift holds 300 diamonds, 600 ingots and 1200 ingots' worth of each ware, such as
    // 600 feed. The picture goes by theme, while price, count and purchase limit go by step. Only
    // the first "{}" of a deed is replaced, so a deed can show its count once.
    return {
      id: ActId.Act21801 + index,
      name: `${name}礼包`,
      res: `bg_xianshi${theme + 1}`,
      des: `${tinted(deed.replace('{}', `${taskMax}`), onLacquer.good)}专享`,
      taskType,
      taskMax,
      time: GIFT_SECONDS,
      buylimit: step < 2 ? 2 : 3,
      recharge: FIRST_PRODUCT.limitedGift + index,
      rmb,
      goods: [
        diamonds(rmb * DIAMONDS_A_YUAN),
        ingots(rmb * INGOTS_A_YUAN),
        ...wares.map(of => of(2 * rmb * INGOTS_A_YUAN)),
      ],
    };
  }),
);

/**
 * The rows are read here after both lists that add rewards have been built above.
 */
export default defineTables({
  cfgAct14: deals,
  cfgAct17: openingBuys,
  cfgAct22: valuePacks,
  cfgAct27: limitedGifts,
  cfgReward: rewards.rows,
});
