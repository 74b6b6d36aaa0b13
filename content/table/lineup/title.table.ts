/*
 * Builds the titles, the items that activate some of them and the shop offers for those on sale.
 * Titles come in four groups: activated by an item, the blessing, granted by VIP level, and won in
 * contests. The position in ACTIVATED links a title to its item and also sets its strength, so the
 * order of that list is part of the data. Whether an entry has a des or a price tells earned
 * titles from sold ones.
 */
import { GameConst } from '@/core/const/GameConst';
import { TitleId } from '@/core/const/lineup/attire';
import { TaskType } from '@/core/const/TaskType';
import { FOREVER_TITLE_ITEM } from '@/core/const/trade/vip';
import { props, rounded } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { propsRow } from '../items';
import type { Ware } from '../trade/wares';

const DAY = 24;
/**
 * Times of titles are counted in hours, so a week is 168 and a month 720.
 */
const WEEK = 7 * DAY;
const MONTH = 30 * DAY;

const { CouponShop, DiscountShop, HonorShop } = JumpId;

/**
 * These titles have no item and last for the time given. Those that last longer than a day are
 * worth 4000, the others 2500, all of it in attack.
 */
const WON: [id: TitleId, name: string, des: string, hours: number][] = [
  [TitleId.Champion, '武道至尊', '夺得武道会冠军', WEEK],
  [TitleId.Darling, '万人迷', '武道会人气榜第一名', WEEK],
  [TitleId.LordOfLingxiao, '凌霄之主', '所在宗门占领凌霄殿，且身为门主', WEEK],
  [TitleId.DNTGFirst, '齐天大圣', '大闹天宫击杀九天仙尊者中积分最高', DAY],
  [TitleId.MonsterAttackFirst, '护城英雄', '怪物攻城伤害第一名', DAY],
];

/** The item of a title is the reward of its task, or a shop sells it. */
type Way =
  | { from: JumpId; des: string; taskType: TaskType; taskMax: number }
  | { from: Ware['shop']; price: number; time?: number };

/**
 * Puts the goal into the text in place of the first #, so the description can't drift from the
 * number that the task counts to.
 */
const earned = (des: string, taskType: TaskType, taskMax: number, from: JumpId): Way => ({
  from,
  des: des.replace('#', String(taskMax)),
  taskType,
  taskMax,
});
/**
 * Without a time the title has no limit, and its item's description leaves out the sentence about
 * days.
 */
const sold = (from: Ware['shop'], price: number, time?: number): Way => ({ from, price, time });

/**
 * New titles belong at the end: one put in between shifts the title and item ids, property and
 * worth of all that follow. The 28 entries take ids 200002 to 200029, and the VIP titles start at
 * 200030, so there is no room for another without moving those.
 */
const ACTIVATED: Record<string, Way> = {
  初入仙途: sold(CouponShop, 60),
  小有所成: earned('通过主线第#关', TaskType.StoryStage, 28, JumpId.Story),
  斩妖除魔: earned('捉妖#次', TaskType.HeroCapture, 10, JumpId.Capture),
  行侠仗义: earned('通关材料副本#次', TaskType.MaterialCopy, 30, JumpId.MaterialCopy),
  踏雪无痕: sold(CouponShop, 300),
  御剑乘风: sold(HonorShop, 500),
  百战不殆: earned('挑战龙宫守卫#次', TaskType.TreasureFight, 100, JumpId.DragonPalace),
  广结仙缘: earned('召唤伙伴#次', TaskType.Summon, 100, JumpId.Summon),
  驭兽宗师: earned('宠物升至#级', TaskType.PetLevel, 70, JumpId.PetIsland),
  神骑天降: earned('坐骑升至#阶', TaskType.MountGrade, 6, JumpId.MaterialCopy),
  羽化登仙: earned('翅膀升至#阶', TaskType.WingGrade, 6, JumpId.MaterialCopy),
  炉火纯青: sold(DiscountShop, 900),
  珠光宝气: sold(CouponShop, 1000),
  富甲一方: earned('累计消费#元宝', TaskType.IngotsSpent, 10000, JumpId.SpendIngots),
  独步青云: earned('西天取经通过第#关', TaskType.WestStage, 45, JumpId.West),
  手摘星辰: earned('拥有#星伙伴', TaskType.HeroStar, 3, JumpId.Summon),
  龙宫贵客: sold(DiscountShop, 1200),
  功德圆满: earned('通过主线第#关', TaskType.StoryStage, 158, JumpId.Story),
  鬼见愁: sold(HonorShop, 2000),
  镖行天下: sold(CouponShop, 1800),
  一代宗师: sold(HonorShop, 2600),
  名动三界: sold(HonorShop, 3000),
  剑胆琴心: sold(CouponShop, 2400),
  逍遥散仙: sold(DiscountShop, 2400),
  傲视群雄: sold(HonorShop, 3800),
  万法归一: sold(CouponShop, 3200),
  与天同寿: sold(DiscountShop, 3200),
  月下谪仙: sold(CouponShop, 900, MONTH),
};

const BLESSING = '永恒的祝福';

export const GRANTED: [name: string, vip: number][] = [
  ['仙门贵胄', 3],
  ['紫府真君', 6],
  ['九五之尊', 10],
];

/**
 * Counts in step with the title ids: index 5 is item 121000007 for title 200007.
 */
export const titleItem = (index: number) => props(121000002 + index, 1);

/** A title gives one property, worth so much to each seat. */
function worth(power: number, turn: number) {
  // Life, attack and defence take turns. The first activated title is worth 150 and the last 150 +
  // 60 × 27 + 4 × 27² = 4686; dividing by the power of one point turns that into an amount of the
  // property.
  const key = (['hpmax', 'att', 'def'] as const)[turn % 3];
  return { [key]: rounded(power / GameConst.common_power_const[key], 2) };
}

const activated = Object.entries(ACTIVATED);

/** In the order of the list, which begins with what a newcomer can reach. */
const titles = [
  ...activated.map(([name, way], index) => ({
    id: 200002 + index,
    name,
    cost: [titleItem(index)],
    ...('des' in way
      ? { des: way.des, taskType: way.taskType, taskMax: way.taskMax }
      : { des: `使用称号「${name}」激活`, time: way.time }),
    ...worth(150 + 60 * index + 4 * index ** 2, index),
  })),
  {
    id: 200040,
    name: BLESSING,
    des: '购买永恒祝福后获得',
    cost: [props(FOREVER_TITLE_ITEM, 1)],
    ...worth(2500, 1),
  },
  ...GRANTED.map(([name, vip], index) => ({
    id: 200030 + index,
    name,
    des: `达到VIP${vip}`,
    taskType: TaskType.Vip,
    taskMax: vip,
    ...worth(50 * vip ** 2, index),
  })),
  ...WON.map(([id, name, des, time]) => ({ id, name, des, time, ...worth(time > DAY ? 4000 : 2500, 1) })),
];

/**
 * Earned titles drop out only after the index is taken, so the remaining offers keep the right
 * item. Filtering first would renumber them. The weekly field is 1 for a title with a time and
 * undefined for the rest.
 */
export const wares = activated.flatMap(([, way], index): Ware[] =>
  'price' in way ? [{ item: titleItem(index), shop: way.from, price: way.price, weekly: way.time && 1 }] : [],
);

/**
 * Sort numbers follow the order in which the groups are joined, not the ids. Item quality rises by
 * one every seven titles, from 3 to 6 across the 28.
 */
export default defineTables({
  cfgTitle: titles.map((title, index) => ({ ...title, sort: index + 1, res: `ch_${title.id}` })),
  cfgItem3: [
    ...activated.map(([name, way], index) =>
      propsRow(titleItem(index).id, name, {
        qual: 3 + Math.floor(index / 7),
        icon: 70,
        des: `用于激活称号「${name}」。${'des' in way ? `${way.des}即可获得。` : way.time ? `称号可保留${way.time / DAY}天。` : ''}`,
        from: [way.from],
      }),
    ),
    propsRow(FOREVER_TITLE_ITEM, BLESSING, {
      qual: 6,
      icon: 70,
      des: `用于激活称号「${BLESSING}」。`,
      from: [JumpId.Recharge],
    }),
  ],
});
