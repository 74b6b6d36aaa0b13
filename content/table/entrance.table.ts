/*
 * Builds the main screen's entrance rows, one list for each corner of the layout. An entrance is
 * written as a short tuple whose last part comes from `opens`, for a fixed location, or `enters`,
 * for an activity; `corner` then widens the tuple into a full row with the defaults of its corner.
 * The `redBall` numbers are ids of `cfgRedBall` rows, such as 500101 for the boss entrance, so the
 * two tables have to change together.
 */
import { EnterLayout } from '@/core/const/adventure/map';
import { LocationIds, SpecialLocation } from '@/core/const/LocationIds';
import { PlatformFuncId } from '@/core/const/login';
import { defineTables, type RawRows } from './defineTables';

type Row = RawRows['cfgMainEnter'];
/**
 * The icon is given without its `tb_` prefix, which `corner` adds; `more` may hold any field of
 * the row and has the last word.
 */
type Entrance = [id: number, sort: number, icon: string, more: Partial<Row>];

const { Boss, Chat, Competition, DailyTask, Gm, JZLX, Mail, Market, Rank } = LocationIds;
const { Sect, Shop, Task, Teamdungeon, YeZhan } = LocationIds;

/**
 * Omitted arguments stay undefined, so `opens(Shop.ShopMain)` yields a row with neither condition
 * nor dot.
 */
const opens = (loc: number, condition?: Row['condition'], redBall?: number) => ({
  openParam: { loc },
  condition,
  redBall,
});

/** It stands while some activity of `actEnterId` is open. */
const enters = (act: number, actEnterId: number, redBall?: number, more?: Row['condition']) => ({
  openParam: { act },
  condition: { actEnterId, ...more },
  redBall,
});

/**
 * Spread order matters: `usual` overrides the tuple's basics and `more` overrides both. Entrance
 * 50119 thus ends with `mcType` 3 from its own entry but keeps `mc` from `shinesWhileLit`.
 */
const corner = (layout: EnterLayout, usual: Partial<Row>, entrances: Entrance[]): Row[] =>
  entrances.map(([id, sort, icon, more]) => ({ id, layout, sort, iconRes: `tb_${icon}`, ...usual, ...more }));

/**
 * Default for every corner but the lower left; an entrance that wants another `mcType` sets it in
 * its own entry.
 */
const shinesWhileLit = { mcType: 2, mc: 'huodongkuang' };

/**
 * The SVIP entry names `mc: undefined` on purpose: the key has to be present to wipe the default
 * in the spread, as `mcType: 0` alone would leave `mc` in place. It also shares sort 9 with the
 * subscribe entry.
 */
const leftUp = corner(EnterLayout.LeftUp, shinesWhileLit, [
  [20103, 1, 'shouchong', enters(20001, 70101, 300900, { task: 17 })],
  [20102, 2, 'shop', opens(Shop.ShopMain)],
  [20101, 3, 'paimai', opens(Market.MarketMainView, { task: 32 })],
  [20104, 4, 'feisheng', enters(20101, 70103, 300501)],
  [20105, 5, 'feisheng2', enters(20103, 70104, 300508)],
  [20120, 6, 'zongmen', opens(Sect.SectTreasuryView, { task: 51 }, 400301)],
  [PlatformFuncId.Share, 7, 'yaoqing', enters(24001, 70126, 310001)],
  [PlatformFuncId.AddToDesk, 8, 'add_to_desktop', enters(24002, 70133, 310007)],
  [PlatformFuncId.Subscribe, 9, 'subscribe', enters(24003, 70134, 310008)],
  [
    PlatformFuncId.SVIP,
    9,
    'svip',
    { ...opens(SpecialLocation.SVIP, { level: 0 }), mcType: 0, mc: undefined },
  ],
  [20118, 21, 'xianshi', enters(21801, 70121)],
]);

/**
 * No `mc` is set in this corner, and mail and friends carry no condition, which is why `undefined`
 * is passed to reach the dot argument.
 */
const leftDown = corner(EnterLayout.LeftDown, { mcType: 0 }, [
  [30101, 1, 'mail', opens(Mail.MailMainView, undefined, 300001)],
  [30103, 2, 'friends', opens(Chat.ChatFriendMain, undefined, 300101)],
  [10101, 5, 'zhandou', opens(Gm.BattleTestView, { level: 0 })],
  [10102, 6, 'gm', opens(Gm.GMView, { level: 0 })],
  [10103, 7, 'huanzhuang', opens(Gm.AvatarTestView, { level: 0 })],
]);

/** Each of the ten has an entrance to itself. */
const valuePacks = Array.from(
  { length: 10 },
  (_, pack): Entrance => [
    50107 + pack,
    17,
    'chaozhi',
    enters(21301 + pack, 70110 + pack, undefined, { task: 63 }),
  ],
);

/** Each waits for a task, so that a newcomer meets them one by one however old his server is. */
const rightTop = corner(EnterLayout.RightTop, shinesWhileLit, [
  [40110, 1, 'paihangbang', opens(Rank.SystemRankView, { task: 73 }, 800100)],
  [40100, 2, 'fuli', enters(21401, 70105, 300401, { task: 17, taskAct: 1 })],
  [40101, 3, 'jingcai', enters(20701, 70107, 300600, { task: 36 })],
  [40103, 4, 'xiangou', enters(20801, 70109, 310003, { task: 50 })],
  [40105, 5, 'tanbao', enters(20601, 70200, 300800, { task: 45 })],
  [40104, 6, 'qiri', enters(20301, 70106, 300700, { task: 25, taskAct: 1 })],
  [40117, 7, 'jiutian', enters(21201, 70120, 640000, { task: 33 })],
  [40120, 8, 'touzi', enters(21701, 70123, 660000, { task: 42 })],
  [40119, 9, 'yizuan', enters(21901, 70122, 650000, { task: 58 })],
  [40121, 11, 'chongzhihd', enters(20501, 70124, 680000, { task: 47 })],
  [40124, 12, 'fanli', enters(21601, 70124, 680001, { task: 55 })],
  [40123, 13, 'jieri', enters(25001, 70127, 310002, { task: 52 })],
  [40125, 14, 'shengdian', enters(22101, 70128, 690000, { task: 38 })],
  [40126, 15, 'xianshihd', enters(30001, 70130, 310005, { task: 60 })],
  [40127, 16, 'xianshihd', enters(30101, 70132, 310006, { task: 60 })],
  [
    50106,
    10,
    'jingsai',
    { ...opens(Competition.CompetititonView, { competition: 1, task: 42 }, 630000), mcType: 1 },
  ],
  ...valuePacks,
  [50117, 18, 'zhoumo', enters(23001, 70125, 680200, { task: 29 })],
  [50118, 19, 'zhaocai', enters(22201, 70129, 310004, { task: 38 })],
  [50119, 21, 'miaosha', { ...enters(22401, 70131, 690200, { task: 42 }), mcType: 3 }],
]);

/**
 * All of these use `opens`, so none is tied to an activity. The ids run against the order; `sort`
 * is what carries the position.
 */
const rightUp = corner(EnterLayout.RightUp, shinesWhileLit, [
  [50104, 1, 'richang', opens(DailyTask.DailyTaskMainView, undefined, 310000)],
  [50103, 2, 'boss', opens(Boss.BossMainView, undefined, 500101)],
  [50102, 3, 'yezhan', opens(YeZhan.YeZhanView, { task: 31 }, 610000)],
  [50101, 4, 'zudui', opens(Teamdungeon.TeamdungeonMainView, { task: 85 }, 600000)],
  [20115, 5, 'xuanshang', opens(Task.OfferTaskView, { level: 50 }, 700301)],
  [50100, 6, 'juzhan', opens(JZLX.JZLXServiceMainView, { level: 80 }, 620000)],
]);

/**
 * The value packs fill ids 50107 to 50116 and `actEnterId` 70110 to 70119. An eleventh would run
 * into 50117 and 70120, which other entrances use.
 */
export default defineTables({
  cfgMainEnter: [...leftUp, ...leftDown, ...rightTop, ...rightUp],
});
