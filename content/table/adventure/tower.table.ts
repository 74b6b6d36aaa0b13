/*
 * Generates three towers from formulas: two of 600 floors and one of ten. Each floor gets a level
 * first, and from that level come its foes, their power and the coins it pays. Rewards are
 * registered while the rows are built, and the export then gathers them into `cfgReward`, so the
 * rows have to be finished before it. The exchange for sumeru crystals, two maps and the daily
 * sweep task complete the tables.
 */
import { TowerFunction, TowerMap } from '@/core/const/adventure/tower';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { coins, gift, ingots, props, range, resource, rewardOf, rounded } from '../amounts';
import { monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { PATTERN_BOX, patternChest } from '../equipment/patternIds';
import { JumpId, PropsId, pillItemId } from '../ids';
import { Rewards } from '../shared';
import { dailyTasks } from './dailyTasks';
import { backdrop, field } from './map.table';
import { CHAPTERS } from './storyChapters';

/**
 * Used both as the number of floors and as the end of the level curve, so raising it also flattens
 * the climb of the floors that exist already.
 */
const FLOORS = 600;
const TOP_LEVEL = 259;
const FIRST_SWEEP_REWARD = 23100001;
const MILESTONE = 20;

const { Tower } = LocationIds;
/**
 * Each tower adds to a collector of its own, opened for its own view. What `add` returns goes into
 * the floor's row, and `rows` goes into `cfgReward`; leaving out either side would break the link
 * between them.
 */
const tongTianRewards = new Rewards(Tower.TowerMainView);
const starRewards = new Rewards(Tower.TongTianTowerRankView);
const sumeruRewards = new Rewards(Tower.TongTianTowerReward);

/** The first twenty floors are a short run-up to the level at which a tower is meant to be met. */
function levelOfFloor(id: number, met: number): number {
  // With `met` 28, floor 1 has level 9, floor 20 level 28, floor 310 level 143.5 and floor 600
  // level 259. Both branches agree at floor 20. Most levels above it are fractions, and `met` has
  // to be at least 20 to keep floor 1 above zero.
  return id <= 20 ? met - 20 + id : met + ((TOP_LEVEL - met) * (id - 20)) / (FLOORS - 20);
}

/** The lords of the story hold the floors in turn, each with its folk. */
function foesOf(turn: number, level: number) {
  // `turn` may be larger than the list, as the remainder wraps it: turn 36 meets the first chapter
  // again.
  const [, , lord, ...folk] = CHAPTERS[turn % CHAPTERS.length];
  // Quality is 2 below level 70, 3 below 140 and 4 from there on, where the cap holds it; without
  // the cap level 210 would give 5 and its lord 6.
  const qual = 2 + Math.min(2, Math.floor(level / 70));
  // The lord has to stay first, since the callers take `monsters[0]` as the figure that stands for
  // the floor.
  const monsters = [monsterId(lord, qual + 1), ...folk.slice(0, 3).map(name => monsterId(name, qual))];
  return { monsters, power: powerAt(level) };
}

const purse = (level: number, fights: number) => coins(rounded(incomeAt(level, fights).coins, 2));
const forgeStones = (n: number) => props(PropsId.ForgeStone, n);
const essence = (n: number) => props(PropsId.PatternEssence, n);
const crystals = (n: number) => props(PropsId.SumeruCrystal, n);

const tongTian = range(1, FLOORS).map(id => {
  const level = levelOfFloor(id, 28);
  const foes = foesOf(id - 1, level);
  // Every tenth floor adds ingots and one of six pills in turn: floor 10 gives the first, floor 60
  // the sixth and floor 70 the first again.
  const tenth = id % 10 === 0 ? [ingots(50), props(pillItemId(1 + ((id / 10 - 1) % 6)), 1)] : [];
  // Sweeps improve in steps of ten floors. Floors 1 to 10 pay 11 stones and 24 essence, floor 600
  // pays 70 and 260; the coins follow the level of each floor.
  const stretch = Math.ceil(id / 10);
  return {
    sweep: rewardOf(
      FIRST_SWEEP_REWARD + id - 1,
      forgeStones(10 + stretch),
      essence(20 + 4 * stretch),
      purse(level, 40),
    ),
    row: {
      id,
      group: 1170000 + id,
      reward: tongTianRewards.add(
        ...tenth,
        forgeStones(2 + Math.floor(id / 60)),
        essence(5),
        purse(level, 5),
      ),
      sweepreward: FIRST_SWEEP_REWARD + id - 1,
      heroId: foes.monsters[0],
      ...foes,
    },
  };
});

const MILESTONE_ITEMS: ItemRef[] = [
  props(PropsId.SummonCharm, 3),
  gift(patternChest(4)),
  props(PropsId.GodFragment, 10),
  props(PropsId.SummonCharm, 5),
  gift(patternChest(5)),
];

const star = range(1, FLOORS).map(id => {
  const level = levelOfFloor(id, 40);
  // Floors 21 to 40 all belong to the second stretch, so each of them announces the item of floor
  // 40, but the reward includes it only on floor 40 itself. The five items repeat after a hundred
  // floors.
  const stretch = Math.ceil(id / MILESTONE);
  const item = MILESTONE_ITEMS[(stretch - 1) % MILESTONE_ITEMS.length];
  return {
    id,
    group: 1180000 + id,
    reward: starRewards.add(
      ...(id % MILESTONE === 0 ? [item] : []),
      resource(ResourceId.Talent, id % 4 === 0 ? 4 : 1),
      resource(ResourceId.HeroExp, rounded(incomeAt(level, 10).heroExp, 2)),
      purse(level, 5),
    ),
    show: `通关${stretch * MILESTONE}层获得`,
    item,
    ...foesOf(7 * id, level),
  };
});

/**
 * Runs in parallel with `SWEEP_PRICES`: a further level needs a price at the same index.
 */
const SUMERU_LEVELS = [26, 45, 60, 75, 90, 110, 130, 160, 190, 230];
const SWEEP_PRICES = [90, 100, 120, 140, 160, 190, 220, 250, 290, 360];

/** Two sweeps of the lower floors pay the forty crystals a day that the pattern shop counts on. */
const sumeru = SUMERU_LEVELS.map((level, index) => {
  // Starts at the sixth chapter, so that the ten floors are held by the lords of chapters 6 to 15.
  const foes = foesOf(5 + index, level);
  // Odd days pay the boxes and even days the dust, while Sunday pays both; crystals and coins are
  // in all three. Floor 1 gives 16 crystals, 1 box or 40 essence, and floor 10 gives 43, 4 or 175.
  const [daily, boxes, dust] = [
    crystals(16 + 3 * index),
    gift(PATTERN_BOX, 1 + Math.floor(index / 3)),
    essence(40 + 15 * index),
  ];
  return {
    id: index + 1,
    group: 1190001 + index,
    role: foes.monsters[0],
    cost: ingots(SWEEP_PRICES[index]),
    odd: sumeruRewards.add(daily, boxes, purse(level, 10)),
    even: sumeruRewards.add(daily, dust, purse(level, 10)),
    sunday: sumeruRewards.add(daily, boxes, dust, purse(level, 10)),
    ...foes,
  };
});

/**
 * Buying in bulk brings no discount: 50 essence cost 10 crystals and 500 cost 100. The position
 * gives the id of the exchange, so new goods go last.
 */
const EXCHANGES: [goods: ItemRef, price: number][] = [
  [essence(50), 10],
  [essence(500), 100],
  [gift(PATTERN_BOX), 20],
  [gift(PATTERN_BOX, 10), 200],
  [gift(patternChest(4)), 200],
  [gift(patternChest(5)), 800],
];

export default defineTables({
  cfgImmortal: tongTian.map(({ row }) => row),
  cfgStarTower: star,
  cfgSumeruTower: sumeru,
  cfgSumeruExchange: EXCHANGES.map(([goods, price], index) => ({
    id: index + 1,
    goods,
    cost: crystals(price),
  })),
  cfgReward: [
    ...tongTian.map(({ sweep }) => sweep),
    ...tongTianRewards.rows,
    ...starRewards.rows,
    ...sumeruRewards.rows,
  ],
  cfgMap: [
    field(TowerMap.TongTian, '通天塔', 'skyTerrace', backdrop),
    field(TowerMap.Star, '摘星楼', 'starTerrace', backdrop),
  ],
  ...dailyTasks({
    id: 19,
    name: '扫荡通天塔',
    way: JumpId.Tower,
    open: TowerFunction.TongTian,
    counts: { frequency: TimesId.ImmortalSaodangFree },
    active: 2,
    max: 1,
    des: '通关十层之后，每日可免费扫荡一次，层数越高所得越多。',
    yields: [forgeStones(1), essence(1)],
  }),
});
