/** Two seasons of six limited activities. A free player earns about a thousand tokens in one: login, boss and ghosts. */
import type { ItemRef } from '@/core/const/items';
import { ingots, range, resource } from '../amounts';
import { WORLD_BOSSES } from '../contest/bossCast';
import { defineTables } from '../defineTables';
import { Rewards } from '../shared';
import { prize as p } from './drawPrizes';
import { coinsAt } from './prizes';

type Make = (n: number) => ItemRef;

interface Season {
  /** The id of its login gifts; those of the other five follow. */
  firstId: number;
  /**
   * The resource this season's activities pay out and its exchange takes as its price. Each season
   * has its own, so tokens of one do not buy in the other.
   */
  token: number;
  /**
   * The recharge product of the cheapest paid package; the other five follow in the order of
   * PACKS, so a season takes six ids in a row.
   */
  firstProduct: number;
  /**
   * The id of the cfgFrequency row that limits the boss fights.
   */
  counter: number;
  /**
   * Must match a name in WORLD_BOSSES exactly, or the role lookup throws while the tables are
   * built.
   */
  boss: string;
  hunt: { tanbao: number; res: string; des: string };
  /** A common material and a dearer one. */
  wares: [Make, Make];
  /**
   * A finished item, not a maker like the wares, so it is given in the same count wherever it
   * appears.
   */
  treasure: ItemRef;
}

const SEASONS: Season[] = [
  {
    firstId: 30001,
    token: 100000016,
    firstProduct: 101101,
    counter: 30002,
    boss: '撼山魔猿',
    hunt: { tanbao: 2, res: 'bg_lxtb', des: '凌霄探宝{p0}次' },
    wares: [p.feed, p.forge],
    treasure: p.greatPartner(),
  },
  {
    firstId: 30101,
    token: 100000017,
    firstProduct: 101111,
    counter: 30102,
    boss: '混沌魔尊',
    hunt: { tanbao: 3, res: 'bg_jttb', des: '九天探宝{p0}次' },
    wares: [p.feathers, p.marrow],
    treasure: p.divineEgg(),
  },
];

/**
 * The coins here are worked out for this fixed level, not for the level of the player who receives
 * them.
 */
const LEVEL = 100;
const FIGHTS_A_DAY = 3;
/**
 * Prices by package name. The order of the entries decides which recharge product each one gets,
 * so it has to stay in step with the products.
 */
const PACKS = { 迎春: 6, 纳福: 30, 如意: 68, 吉祥: 128, 鸿运: 328, 齐天: 648 };
const TOTALS = [6, 30, 68, 128, 198, 328, 648, 1000, 2000];
const DRAWS = [5, 10, 20, 40, 70, 100, 150, 200];

/**
 * One collector for both seasons, although it is set up with the first season's id.
 */
const rewards = new Rewards(SEASONS[0].firstId);

/** The rows of the activity that is so many after a season's first, each with its id and its package. */
function rowsOf<Row>(offset: number, make: (season: Season, tokens: Make) => [Row, ItemRef[]][]) {
  // make gets the season and a maker for its token, and returns pairs of a row's own columns and
  // its items. The number is counted anew for each season: the first login gift of season 30001 is
  // 3000101, that of season 30101 is 3010101. This leaves room for 99 rows in one activity. The
  // row is spread last, so a column named id, actid or reward in it would win over the computed
  // one.
  return SEASONS.flatMap(season => {
    const actid = season.firstId + offset;
    return make(season, n => resource(season.token, n)).map(([row, items], index) => ({
      id: 100 * actid + index + 1,
      actid,
      reward: rewards.add(...items),
      ...row,
    }));
  });
}

/** By how much of the boss's life was taken, from 0 to 14. */
const spoils = ({ token, wares }: Season, tier: number) => [
  resource(token, 12 + 2 * tier),
  wares[0](6 + tier),
  coinsAt(LEVEL, (6 + tier) / 100),
];

/**
 * The offsets given to rowsOf follow the order of limitedSeason in the activity table. The boss
 * window shows tier 14, the best of the fifteen, with 40 tokens against 12 at tier 0. The packages
 * scale with their price: the one for 6 pays 120 ingots, 30 tokens, 90 common and 18 dear goods.
 * They may be bought twice below 100 and three times above. In cfgAct42 the treasure replaces the
 * summons from 1000 on, so the last two totals both grant it.
 */
export default defineTables({
  cfgAct38: rowsOf(0, ({ wares: [common, dear] }, tokens) =>
    range(1, 7).map(day => [
      { day },
      [
        tokens(20 + 5 * day),
        ingots(day < 7 ? 50 : 200),
        common(20 + 10 * day),
        day < 7 ? dear(10) : p.summons(3),
      ],
    ]),
  ),
  cfgAct39: SEASONS.map(season => ({
    id: season.firstId + 1,
    role: WORLD_BOSSES.find(({ name }) => name === season.boss)!.role,
    frequency: season.counter,
    show: spoils(season, 14),
  })),
  cfgAct39_reward: rowsOf(1, season => range(0, 14).map(tier => [{}, spoils(season, tier)])),
  cfgFrequency: SEASONS.map(({ counter }) => ({ id: counter, max: FIGHTS_A_DAY, value: { dayReset: 1 } })),
  cfgAct40: rowsOf<object>(2, ({ wares: [common, dear], firstProduct }, tokens) => [
    [{ name: '元宝礼包', type: 1, num: 2, cost: ingots(500) }, [tokens(60), common(200), dear(30)]],
    ...Object.entries(PACKS).map(([name, rmb], index): [object, ItemRef[]] => [
      { name: `${name}礼包`, type: 2, num: rmb < 100 ? 2 : 3, recharge: firstProduct + index, rmb },
      [ingots(20 * rmb), tokens(5 * rmb), common(15 * rmb), dear(3 * rmb)],
    ]),
  ]),
  cfgAct41: rowsOf(3, ({ wares: [common, dear], treasure }, tokens) => {
    // The return type is written out because a plain array literal would not be inferred as a pair
    // of row and items.
    const ware = (item: ItemRef, price: number, limit: number): [object, ItemRef[]] => [
      { type: 1, limit, cost: tokens(price) },
      [item],
    ];
    // Ids follow the position, so a new ware belongs at the end.
    return [
      ware(p.summons(1), 60, 5),
      ware(p.greatCharms(1), 50, 5),
      ware(treasure, 1800, 1),
      ware(p.jewelBox(), 240, 2),
      ware(p.fragments(5), 60, 10),
      ware(dear(20), 50, 20),
      ware(common(50), 30, 30),
      ware(coinsAt(LEVEL, 0.2), 10, 99),
    ];
  }),
  cfgAct42: rowsOf(4, ({ wares: [common], treasure }, tokens) =>
    TOTALS.map((rmb, step) => [
      { rmb },
      [rmb >= 1000 ? treasure : p.summons(1 + step), tokens(20 * (step + 1)), common(50 * (step + 1))],
    ]),
  ),
  cfgAct43: SEASONS.map(({ firstId, hunt }) => ({ id: firstId + 5, ...hunt })),
  cfgAct43_num: rowsOf(5, ({ wares: [, dear] }, tokens) =>
    DRAWS.map((times, step) => [
      { times },
      [p.greatCharms(1 + step), tokens(15 * (step + 1)), dear(10 * (step + 1))],
    ]),
  ),
  cfgReward: rewards.rows,
});
