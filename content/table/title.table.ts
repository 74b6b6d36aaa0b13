/*
 * Builds the titles and the items that activate them. Four sources are joined into one list, and a
 * title's strength, sort number and picture name are then worked out from its attack, position and
 * id.
 */
import { FOREVER_TITLE_ITEM } from '@/core/const/vip';
import { props } from './amounts';
import { defineTables } from './defineTables';
import { JumpId } from './ids';
import { propsRow } from './items';

const DAY = 24;
const WEEK = 7 * DAY;
const MONTH = 30 * DAY;

/**
 * The position sets the id, from 110001 on, so a new row belongs at the end.
 */
const WON: [name: string, des: string, hours: number][] = [
  ['武道至尊', '夺得武道会冠军', WEEK],
  ['万人迷', '武道会人气榜第一名', WEEK],
  ['凌霄之主', '所在宗门占领凌霄殿，且身为门主', WEEK],
  ['齐天大圣', '大闹天宫积分第一名', DAY],
  ['护城英雄', '怪物攻城伤害第一名', DAY],
];

/** Each is activated by an item of its own; the last one lasts a month. */
const BOUGHT =
  '初入仙途 小有所成 斩妖除魔 行侠仗义 踏雪无痕 御剑乘风 百战不殆 广结仙缘 驭兽宗师 神骑天降 羽化登仙 炉火纯青 珠光宝气 富甲一方 独步青云 手摘星辰 龙宫贵客 功德圆满 鬼见愁 镖行天下 一代宗师 名动三界 剑胆琴心 逍遥散仙 傲视群雄 万法归一 与天同寿 月下谪仙'.split(
    ' ',
  );

export const GRANTED: [name: string, vip: number][] = [
  ['仙门贵胄', 3],
  ['紫府真君', 6],
  ['九五之尊', 10],
];

const BLESSING = '永恒的祝福';

/**
 * Used for both a title's cost and its item row, so the two meet at the same id.
 */
const itemOf = (index: number) => 121000002 + index;

/**
 * The 28 bought titles fill 200002 to 200029, right up to the granted ones at 200030; one more
 * name would collide. Their attack rises by 50, from 100 to 1450.
 */
const titles = [
  ...WON.map(([name, des, time], index) => ({ id: 110001 + index, name, des, time, att: 1000 })),
  ...BOUGHT.map((name, index) => ({
    id: 200002 + index,
    name,
    des: `使用称号「${name}」激活`,
    cost: [props(itemOf(index), 1)],
    time: index === BOUGHT.length - 1 ? MONTH : undefined,
    att: 50 * (index + 2),
  })),
  { id: 200040, name: BLESSING, des: '购买永恒祝福后获得', cost: [props(FOREVER_TITLE_ITEM, 1)], att: 800 },
  ...GRANTED.map(([name, vip], index) => ({
    id: 200030 + index,
    name,
    des: `达到VIP${vip}`,
    att: 200 * vip,
  })),
];

/**
 * An attack of 1000 gives 5000 health and 500 defence. Item quality goes up every seven names,
 * from 3 to 6.
 */
export default defineTables({
  cfgTitle: titles.map((title, index) => ({
    ...title,
    sort: index + 1,
    res: `ch_${title.id}`,
    hpmax: 5 * title.att,
    def: title.att / 2,
  })),
  cfgItem3: [
    ...BOUGHT.map((name, index) =>
      propsRow(itemOf(index), name, {
        qual: 3 + Math.floor(index / 7),
        icon: 70,
        des: `用于激活称号「${name}」。`,
        from: [JumpId.Activities, JumpId.Competition],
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
