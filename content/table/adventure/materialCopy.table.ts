import { CopyFunction, CopyMap } from '@/core/const/adventure/copy';
import type { ItemRef } from '@/core/const/items';
import { coins, coupons, gift, props, range, rewardOf, rounded } from '../amounts';
import { type MonsterName, monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { rideBox } from '../lineup/rides';
import { backdrop, field } from './map.table';

const FIRST_REWARD = 18100001;
const REFINING = 3002012;
/** Of the power that is expected at the copy's level: it is won once, and swept ever after. */
const MIGHT = 0.5;
const PAID_TRIES = 20;

/** What the first three copies give besides. */
const EXTRAS: ItemRef[] = [gift(rideBox('mount')), gift(rideBox('wing')), coupons(100)];

/** The price rises by a tenth after every second try, four times. */
const prices = (first: number) =>
  range(0, PAID_TRIES - 1).map(bought => first + (first / 10) * Math.min(4, Math.floor(bought / 2)));

interface Copy {
  name: string;
  funopen: number;
  /** The counters of the free and the paid tries. */
  tries: [free: number, pay: number];
  price: number;
  /** A paid try is a little cheaper than the same in the shop. */
  yields: [id: PropsId, n: number];
  level: number;
  foes: MonsterName[];
}

// biome-ignore format: a table
const COPIES: Copy[] = [
  { name: '坐骑副本', funopen: CopyFunction.Material, tries: [41, 50], price: 200, yields: [PropsId.MountFeed, 120], level: 22, foes: ['白额虎王', '苍狼', '苍狼'] },
  { name: '神翼副本', funopen: CopyFunction.Material, tries: [40, 49], price: 200, yields: [PropsId.WingFeather, 120], level: 28, foes: ['毕方', '野狐精', '泼猴'] },
  { name: '精灵副本', funopen: CopyFunction.Material, tries: [37, 46], price: 200, yields: [PropsId.SpiritSweet, 120], level: 32, foes: ['九尾妖后', '提灯鬼', '野狐精', '提灯鬼'] },
  { name: '装备副本', funopen: REFINING, tries: [42, 51], price: 300, yields: [PropsId.RefineStone, 150], level: 36, foes: ['熔岩巨灵', '石灵', '山魈', '石灵'] },
  { name: '灵丹副本', funopen: REFINING, tries: [36, 45], price: 200, yields: [PropsId.MeridianPill, 40], level: 40, foes: ['幽冥蛇皇', '碧毒蛛', '青鳞蛇妖', '老鼋'] },
];

/** What a closed copy says. The first three open with their window; the others wait for the same task. */
const OPENED_BY = [
  '派遣SR或SSR伙伴上阵',
  '主角升到50级',
  '派遣SR或SSR伙伴上阵',
  '进行1次装备熔炼',
  '进行1次装备熔炼',
];

export default defineTables({
  cfgDailyDungeon: COPIES.map(({ name, funopen, tries: [free, pay], price, level, foes }, index) => ({
    id: index + 1,
    name,
    funopen,
    des: `完成[${OPENED_BY[index]}]开启`,
    reward: FIRST_REWARD + index,
    free,
    pay,
    cost: prices(price),
    monsters: foes.map((foe, place) => monsterId(foe, place === 0 ? 4 : 3)),
    power: rounded(MIGHT * powerAt(level)),
  })),
  cfgReward: COPIES.map(({ yields, level }, index) =>
    rewardOf(
      FIRST_REWARD + index,
      props(...yields),
      ...EXTRAS.slice(index, index + 1),
      coins(rounded(incomeAt(level, 40).coins, 2)),
    ),
  ),
  cfgMap: [field(CopyMap.Material, '灵矿谷', 'quarry', backdrop)],
});
