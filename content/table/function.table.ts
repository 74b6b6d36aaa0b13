/*
 * Decides when game functions open, how some openings are announced and which functions are
 * previewed. The gates come from a task map and single entries; withAnnouncement then lays an icon
 * and a landing place over those listed in ANNOUNCED. Previews without an icon of their own borrow
 * it from the same map, so removing an announcement can break a preview.
 */
import { WUDAOHUI_FUNCTION } from '@/core/const/contest/wudaohui';
import { MainLocId } from '@/core/const/LocationIds';
import { ingots, rewardOf } from './amounts';
import { defineTables, type RawRows } from './defineTables';

type Gate = RawRows['cfgFunOpen'];

/** Function id to the target task that opens it when it is reached. */
const TASK_GATES: Record<number, number> = {
  1: 41,
  2: 73,
  3: 21,
  5: 85,
  6: 31,
  7: 1,
  8: 1,
  9: 1,
  12: 45,
  13: 12,
  14: 10,
  15: 1,
  17: 1,
  20021: 6,
  20022: 77,
  2000011: 63,
  2000012: 24,
  2000013: 37,
  2000014: 66,
  2000016: 39,
  2000017: 122,
  2000019: 143,
  2000021: 53,
  2000022: 58,
  2000023: 1,
  2010011: 48,
  2020012: 28,
  2050011: 53,
  3002011: 21,
  3002012: 49,
  3002013: 90,
  3002014: 79,
  3002015: 90,
  4000011: 4,
  6000011: 73,
  7000011: 60,
  7100021: 57,
  7100022: 98,
  7200011: 43,
  7200012: 46,
  7200013: 93,
  7200014: 181,
  8063001: 35,
  8100011: 51,
};

/**
 * Nothing here fills in {p0}; it goes into the table as a placeholder, unlike the level and VIP
 * texts, which are complete.
 */
const TASKS_TO_GO = '{p0}个任务后开启';

/**
 * Condition and text are made from the same number, so they cannot drift apart.
 */
const atLevel = (id: number, level: number): Gate => ({
  id,
  condition: { level },
  openDes: `${level}级开启`,
});
const atVip = (id: number, vip: number): Gate => ({ id, condition: { vip }, openDes: `VIP${vip}开启` });
/**
 * The default text is one higher than the condition, as the opening day counts as day 1: a delay
 * of 2 reads as day 3. The two functions with a delay of 21 pass a text that names the days gone
 * by instead.
 */
const afterDays = (id: number, days: number, openDes = `开服第${days + 1}天开启`): Gate => ({
  id,
  condition: { serverOpenDelay: days },
  openDes,
});

/**
 * Keys of TASK_GATES arrive as strings and are turned back into numbers. Nothing merges two gates
 * with the same id, so a function belongs either in that map or in one entry below. Two keys in a
 * condition, such as level 90 and a delay of 7, stand for both demands, as the text says.
 */
const gates: Gate[] = [
  ...Object.entries(TASK_GATES).map(([id, taskId]) => ({
    id: Number(id),
    condition: { taskId },
    openDes: TASKS_TO_GO,
  })),
  { id: 8020021, condition: { taskId: 17, taskAct: 1 }, openDes: TASKS_TO_GO },
  atLevel(4, 18),
  atLevel(16, 20),
  atLevel(18, 60),
  atLevel(4000021, 10),
  atVip(10, 1),
  atVip(11, 1),
  atVip(2020011, 10),
  afterDays(2050012, 1),
  afterDays(7100023, 2),
  afterDays(2000018, 2),
  afterDays(2000015, 3),
  afterDays(2000020, 21, '开服21天后开启'),
  afterDays(7100024, 21, '开服21天后开启'),
  { id: 2000024, condition: { level: 89, maxExp: 1 }, openDes: '89级满经验后开启' },
  { id: 7000012, condition: { level: 90, serverOpenDelay: 7 }, openDes: '开服7天后，90级以上可参与' },
  { id: 8100012, condition: { level: 80, serverOpenDelay: 2 }, openDes: '开服2天后，80级以上可参与' },
  { id: 8100013, condition: { sectLevel: 2 }, openDes: '宗门2级开启' },
];

/** Where the icon of a newly opened function flies to, and the effect that greets it there. */
function landing(locId: number, nIdx: number, mc: Gate['mc']): Partial<Gate> {
  // The offset is zero unless a caller spreads the result and puts its own pos after it, as
  // function 5 does.
  return { loc: { locId, nIdx }, pos: { x: 0, y: 0 }, mc };
}

const { MainUILocId, ControlBarLocId } = MainLocId;
/**
 * Spreading copies only the outer object, so the functions that use this landing share its loc,
 * pos and mc. Changing one of these in place would change them for all.
 */
const toDaily = landing(MainUILocId, 50104, { res: 'richang', x: -3, y: 16 });
const toBosses = landing(MainUILocId, 50103, { res: 'boss', x: -3.5, y: 16 });
const toCharacter = landing(ControlBarLocId, 1, { res: 'juese', x: -3, y: 15 });

/** The functions whose opening is announced. */
const ANNOUNCED: Record<number, [icon: string, landing: Partial<Gate>]> = {
  1: ['zhh', toDaily],
  2: ['cw', landing(ControlBarLocId, 4, { res: 'chongwu', x: -3, y: 15.5 })],
  5: ['zudui', { ...landing(MainUILocId, 50101, { res: 'zudui', x: -4, y: 14.5 }), pos: { x: 0, y: 10 } }],
  6: ['yezhan', landing(MainUILocId, 50102, { res: 'yezhan', x: -2, y: 16 })],
  11: ['vipboss', toBosses],
  2000012: ['zq', { ...toCharacter, name: '坐骑系统' }],
  2000013: ['chb', { ...toCharacter, name: '翅膀系统' }],
  2000016: ['jl', toCharacter],
  2050011: ['ttt', toDaily],
  2050012: ['zhaixinlou', toDaily],
  7000011: ['jingjichang', toDaily],
  7100021: ['sjboss', toBosses],
  7100022: ['myboss', toBosses],
  7100023: ['lxboss', toBosses],
  7100024: ['shjboss', toBosses],
  7200011: ['fb', { ...toDaily, name: '材料副本' }],
  7200013: ['xunbao', toDaily],
  7200014: ['xitian', toDaily],
  8100011: ['zm', toDaily],
};

/** The functions of the preview, in its order; an announced one keeps its icon. */
const previews: [id: number, name: string, des: string, icon?: string][] = [
  [20021, '捉妖玩法', '收服山野精怪，结伴同闯三界', 'zhuoyao'],
  [11, 'VIPBOSS', '独享掉落，装备尽入囊中'],
  [6, '野战玩法', '狭路相逢，胜者得金券'],
  [1, '召唤玩法', '焚符请仙，结识四方豪杰'],
  [2000016, '精灵系统', '灵物随身，修行事半功倍'],
  [7100021, '世界BOSS', '群仙共讨大妖，争夺稀世装备'],
  [8100011, '宗门系统', '拜入山门，与同道共修大道'],
  [2050011, '通天塔', '层层登高，每日皆有所获'],
  [7000011, '竞技场', '以武论道，名列仙榜'],
  [2, '宠物系统', '驯养灵兽，并肩而战'],
  [3002015, '宝石系统', '镶嵌宝石，装备再添锋芒', 'baoshi'],
  [20022, '抓鬼玩法', '夜巡荒郊，抓鬼换取修为', 'zhuagui'],
  [5, '组队副本', '三人同行，赢取坐骑翅膀装备'],
  [7200013, '龙宫寻宝', '潜入东海，探寻龙王秘藏'],
  [7100022, '冥域BOSS', '深入幽冥，斩鬼王夺神装'],
  [2050012, '摘星楼', '危楼百尺，手可摘星辰'],
  [7200014, '西天取经', '历尽劫难，求取心法真经'],
  [7100023, '凌霄BOSS', '挑战天将，集齐凌霄套装'],
  [2000024, '主角转生', '脱胎换骨，突破等级桎梏', 'zhuansheng'],
  [8100012, '决战凌霄', '举宗出征，问鼎凌霄宝殿', 'jzlx'],
  [7000012, '武道会', '跨服较技，决出三界第一', 'wudaohui'],
  [7100024, '神禁BOSS', '破开神禁，夺取雷鸣套装'],
];

/**
 * One id serves all previews, so cfgReward needs just a single row for it, worth 50 ingots.
 */
const PREVIEW_REWARD = 18300001;
/**
 * Callers give the bare name: 'zhh' becomes atlas/strong/tb_zhh.png.
 */
const iconPath = (name: string) => `atlas/strong/tb_${name}.png`;

function withAnnouncement(gate: Gate): Gate {
  if (!ANNOUNCED[gate.id]) return gate;
  const [icon, flight] = ANNOUNCED[gate.id];
  // The landing is spread last, so a name given in it, as for 2000012, ends up in the row; id,
  // condition and openDes stay those of the gate.
  return { ...gate, icon: iconPath(icon), ...flight };
}

/**
 * A preview without an icon must have an entry in ANNOUNCED, or reading its first element throws
 * while the tables are built. The sort number is the place in the list, from 1.
 */
export default defineTables({
  cfgFunOpen: gates.map(withAnnouncement),
  cfgFunDes: previews.map(([id, name, des, icon], index) => ({
    id,
    isWithheld: id === WUDAOHUI_FUNCTION || undefined,
    sort: index + 1,
    name,
    des,
    icon: iconPath(icon ?? ANNOUNCED[id][0]),
    reward: PREVIEW_REWARD,
  })),
  cfgReward: [rewardOf(PREVIEW_REWARD, ingots(50))],
});
