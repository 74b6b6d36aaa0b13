/*
 * Fills the daily window with its tasks and point boxes, and adds the list of ways to grow
 * stronger. Tasks are written as short entries that `dailyTasks` expands, borrowing icon and steps
 * from the jump table and the opening condition from the function table. Boxes become two tables,
 * one with the points and one with the contents, joined by the reward id.
 */
import { CAPTURE_FUNCTION } from '@/core/const/activity/activity';
import { TOO_FEW_POINTS } from '@/core/const/adventure/dailyTask';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { coins, ingots, props, resource, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { dailyTasks } from './dailyTasks';

/**
 * Position in `BOXES` is added in both the box rows and the reward rows, giving 32140001 to
 * 32140005. Both must count from the same list, or a box would point to another's contents.
 */
const FIRST_BOX_REWARD = 32140001;

/** By the points that open them. Together they pay the 300 ingots that prices count on. */
const BOXES: [points: number, ...ItemRef[]][] = [
  [30, ingots(60), resource(ResourceId.HeroExp, 1000), coins(10_000)],
  [60, ingots(60), resource(ResourceId.HeroExp, 1000), props(PropsId.MountFeed, 20)],
  [100, ingots(60), resource(ResourceId.HeroExp, 2000), props(PropsId.ExpTicket, 1)],
  [150, ingots(60), resource(ResourceId.HeroExp, 2000), props(PropsId.WorldBossTicket, 1)],
  [200, ingots(60), resource(ResourceId.HeroExp, 4000), props(PropsId.SummonCharm, 1)],
];

// biome-ignore format: a table
const STRONGER: [name: string, icon: string, star: number, open: number, loc: number, des: string, tab?: number][] = [
  ['伙伴合成', 'huoban1', 5, 2020012, 202005, '合成高星伙伴，阵容脱胎换骨'],
  ['宠物培养', 'chengwu1', 5, 2, 203001, '培养宠物，随你一同出战'],
  ['神装', 'hongzhuang', 5, 20021, 200120, '打造神装，属性远胜凡品'],
  ['凌霄套装', 'lingxiao', 5, 7100023, 200122, '集齐凌霄套装，激活套装之力'],
  ['雷鸣套装', 'leiming', 5, 7100024, 200125, '集齐雷鸣套装，再添天雷之威'],
  ['装备强化', 'zhuangbei1', 4, 3002011, 300201, '强化装备，稳步提升战力'],
  ['宝石', 'baoshi', 4, 3002015, 300201, '镶嵌宝石，装备再添锋芒', 4],
  ['神兵', 'shenbing1', 5, 2000018, 200180, '唤醒神兵，全队同受加持'],
  ['法宝', 'fabao1', 4, 2000017, 200137, '祭炼法宝，习得护身神通'],
  ['心法', 'xinfa', 4, 2000015, 200130, '参悟心法，根基日益深厚', 1],
  ['丹药', 'danyao1', 3, 2000021, 200191, '服用丹药，永久增加属性'],
];

/**
 * Each `way` and `open` must exist in the jump and function tables, because a lookup that finds
 * nothing throws while the tables load. `counts` decides the type of task: a `frequency` makes it
 * counted, a `taskType` with `taskMax` makes it a goal. `retrieve` has effect only beside a
 * `frequency`, as in tasks 2 and 13. Tasks without `max` leave it undefined. The ids of
 * `cfgStronger` are positions from 1, and a missing `tab` leaves `param` undefined, while a tab of
 * 0 would be kept.
 */
export default defineTables({
  cfgErrorCode: [{ key: 'DAILYTASK_TOO_FEW_POINTS', code: TOO_FEW_POINTS, desc: '活跃度不足' }],
  ...dailyTasks(
    {
      id: 2,
      name: '经验副本',
      way: JumpId.ExpCopy,
      open: 7200012,
      counts: { frequency: TimesId.Exdungeon },
      active: 2,
      max: 4,
      retrieve: { id: 1, cost: 5 },
      des: '击退一波波妖物，换取大量经验。',
      yields: [resource(ResourceId.Exp, 1)],
    },
    {
      id: 5,
      name: '材料副本',
      way: JumpId.MaterialCopy,
      open: 7200011,
      counts: { taskType: TaskType.MaterialCopy, taskMax: 1 },
      active: 2,
      max: 30,
      des: '挑战或扫荡材料副本，收集各类养成材料。',
      yields: [props(PropsId.MountFeed, 1), props(PropsId.WingFeather, 1), props(PropsId.SpiritSweet, 1)],
    },
    {
      id: 8,
      name: '伙伴召唤',
      way: JumpId.Summon,
      open: 1,
      counts: { taskType: TaskType.Summon, taskMax: 1 },
      active: 3,
      des: '请接引仙子召唤伙伴，每召唤一次都有活跃度。',
    },
    {
      id: 9,
      name: '捉妖',
      way: JumpId.Capture,
      open: CAPTURE_FUNCTION,
      counts: { frequency: TimesId.GrabFree },
      active: 2,
      max: 10,
      des: '挂机途中遇到妖怪时，用免费次数将它收服。',
    },
    {
      id: 13,
      name: '龙宫寻宝',
      way: JumpId.DragonPalace,
      open: 7200013,
      counts: { frequency: TimesId.Longgong },
      active: 2,
      max: 1,
      retrieve: { id: 6, cost: 8 },
      des: '潜入东海龙宫，击败守卫，开启龙王的宝箱。',
    },
    {
      id: 14,
      name: '西天取经',
      way: JumpId.West,
      open: 7200014,
      // Its challenges are without limit: the day's first is what counts.
      counts: { taskType: timesSpent(TimesId.XtqjChallenge), taskMax: 1 },
      active: 2,
      max: 1,
      des: '一路西行，闯过重重劫难，求取心法真经。',
      yields: [props(PropsId.MindScroll, 1)],
    },
    {
      id: 18,
      name: '元宝消耗',
      way: JumpId.SpendIngots,
      open: 14,
      counts: { taskType: TaskType.IngotsSpent, taskMax: 300 },
      active: 2,
      des: '元宝花在何处都算数，每满300即可领取一次。',
    },
    {
      id: 22,
      name: '金券商店购买',
      way: JumpId.CouponShop,
      open: 14,
      counts: { taskType: TaskType.CouponsSpent, taskMax: 300 },
      active: 3,
      des: '在金券商店选购，每花满300金券即可领取一次。',
    },
    {
      id: 24,
      name: '每日登录',
      way: JumpId.DailyTasks,
      open: 10,
      counts: { taskType: TaskType.LoginDay, taskMax: 1 },
      active: 2,
      max: 1,
      des: '修行贵在有恒，每日登录即可领取活跃度。',
    },
  ),
  cfgDailyTaskBox: BOXES.map(([id], index) => ({ id, reward: FIRST_BOX_REWARD + index })),
  cfgReward: BOXES.map(([, ...items], index) => rewardOf(FIRST_BOX_REWARD + index, ...items)),
  cfgStronger: STRONGER.map(([name, icon, star, open, loc, des, tab], index) => ({
    id: index + 1,
    name,
    icon,
    star,
    open,
    des,
    guide: [{ loc, param: tab === undefined ? undefined : { tab } }],
  })),
});
