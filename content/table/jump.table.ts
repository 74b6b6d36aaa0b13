/*
 * Gives each way to an item source its name, icon and guide, the steps that lead there. Small
 * builders write the guides: open makes one step to a window, visit and hunt make two that begin
 * on a map, and copy, tower, shop and treasure are forms of open with a fixed window. The jump
 * columns that foundAt makes for items refer to the ids of these rows.
 */
import { CAPTURE_FUNCTION, GHOST_FUNCTION } from '@/core/const/activity/activity';
import { HUNT_FUNCTION, HUNT_GATES } from '@/core/const/activity/draws';
import { COPY_WINDOW, CopyFunction, CopyTab } from '@/core/const/adventure/copy';
import { StoryAction } from '@/core/const/adventure/task';
import { TOWER_WINDOW, TowerFunction, TowerTab } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { SectFunction, SectTab } from '@/core/const/sect/sect';
import { MARKET_FUNCTION } from '@/core/const/trade/market';
import { defineTables, type RawRows } from './defineTables';
import { JumpId } from './ids';

/**
 * Taken from the column itself, so a guide with a step of the wrong shape fails to compile here.
 */
type Steps = RawRows['cfgJump']['guide'];

const { Activity, Boss, Copy, MainCity, Market, Sect, Shop } = LocationIds;

/**
 * The function ids are those of cfgFunOpen: 7100021 is the one whose gate there is task 57. A
 * param left out stays undefined.
 */
const open = (loc: number, funcid: number, param?: Record<string, number>): Steps => [{ loc, funcid, param }];
/**
 * The function, if there is one, belongs to the first step, the city map; the second only names
 * the character. visit(107) leaves funcid undefined.
 */
const visit = (npc: number, funcid?: number): Steps => [
  { loc: MainCity.MainCityMapView, funcid, map: 1 },
  { npc },
];
/**
 * Tab and function are separate arguments whose pairing the types do not check, so each call has
 * to name two that belong together.
 */
const copy = (tab: CopyTab, funcid: CopyFunction) => open(COPY_WINDOW, funcid, { tab });
/**
 * The function cannot be derived from the tab's name: the Sumeru tab goes with
 * TowerFunction.TongTian, which the jump to Tower uses as well.
 */
const tower = (tab: TowerTab, funcid: TowerFunction) => open(TOWER_WINDOW, funcid, { tab });
/**
 * The shops share function 14 and differ only by tab. Two jumps may lead to the same tab:
 * SectDevote and SectShop both use 4, SpendIngots and SystemShop both use 5.
 */
const shop = (tab: number) => open(Shop.ShopMain, 14, { tab });
/**
 * A tab with a gate of its own in HUNT_GATES uses that function; a missing or zero entry falls
 * back to HUNT_FUNCTION.
 */
const treasure = (tab: number) => open(Activity.ActTanBaoMainView, HUNT_GATES[tab] || HUNT_FUNCTION, { tab });
/**
 * The Story jump uses this object as it is, while hunt copies it before adding a function id, so
 * Story's step stays without one.
 */
const storyMap = { loc: Copy.MainCopyMapUI, map: 1 };
/**
 * The second step names what to do once the story map is open.
 */
const hunt = (funcid: number, act: StoryAction): Steps => [{ ...storyMap, funcid }, { act }];

/**
 * The type does not demand a line for each JumpId, so a new id has to be added here by hand. Order
 * matters only for the order of the rows, since the id is written out in each line.
 */
const jumps: [id: JumpId, name: string, icon: string, guide: Steps][] = [
  [JumpId.Recharge, '充值', 'chongzhi', open(LocationIds.Recharge.RechargeView, 17)],
  [JumpId.Story, '主线挂机', 'zhuxian', [storyMap]],
  [JumpId.VipBoss, 'VIPBOSS', 'vipboss', open(Boss.BossMainView, 11, { tab: 0 })],
  [JumpId.WorldBoss, '世界BOSS', 'sjboss', open(Boss.BossMainView, 7100021, { tab: 1 })],
  [JumpId.MingyuBoss, '冥域BOSS', 'myboss', open(Boss.BossMainView, 7100022, { tab: 2 })],
  [JumpId.ShenyuBoss, '凌霄BOSS', 'lxboss', open(Boss.BossShenyuMainView, 7100023, { id: 1 })],
  [JumpId.ShenjingBoss, '神禁BOSS', 'shjboss', open(Boss.BossShenyuMainView, 7100024, { id: 2 })],
  [JumpId.FieldBattle, '野战', 'yezhan', open(LocationIds.YeZhan.YeZhanView, 6)],
  [JumpId.Arena, '竞技场', 'jingjichang', visit(107)],
  [JumpId.MaterialCopy, '材料副本', 'fb', copy(CopyTab.Material, CopyFunction.Material)],
  [JumpId.ExpCopy, '经验副本', 'fb', copy(CopyTab.Exp, CopyFunction.Exp)],
  [JumpId.TeamDungeon, '组队副本', 'zudui', open(LocationIds.Teamdungeon.TeamdungeonMainView, 5)],
  [JumpId.Tower, '通天塔', 'ttt', visit(108, TowerFunction.TongTian)],
  [JumpId.StarTower, '摘星楼', 'zhaixinlou', tower(TowerTab.Star, TowerFunction.Star)],
  [JumpId.SumeruTower, '须弥塔', 'ttt', tower(TowerTab.Sumeru, TowerFunction.TongTian)],
  [JumpId.SectBoss, '宗门BOSS', 'zm', open(Boss.BossMainView, 8100011, { tab: 4 })],
  [JumpId.Sect, '宗门', 'zm', visit(11001, 8100011)],
  [JumpId.SectGuard, '守卫宗门', 'zm', open(Sect.SectMainView, SectFunction.Sect, { tab: SectTab.Guard })],
  [JumpId.DragonPalace, '龙宫寻宝', 'xunbao', copy(CopyTab.Treasure, CopyFunction.Treasure)],
  [JumpId.West, '西天取经', 'xitian', copy(CopyTab.West, CopyFunction.West)],
  [JumpId.Summon, '伙伴召唤', 'zhh', visit(104, 1)],
  [JumpId.DailyTasks, '日常任务', 'richang', open(LocationIds.DailyTask.DailyTaskMainView, 10)],
  [JumpId.Activities, '日常活动', 'huodong', visit(106, 10)],
  [JumpId.PetIsland, '玄武岛抓宠', 'cw', visit(13002, 6000011)],
  [JumpId.GhostHunt, '抓鬼', 'zhuagui', hunt(GHOST_FUNCTION, StoryAction.CatchGhosts)],
  [JumpId.Capture, '捉妖', 'zhuoyao', hunt(CAPTURE_FUNCTION, StoryAction.CatchMonsters)],
  [JumpId.Market, '拍卖行', 'paimai', open(Market.MarketMainView, MARKET_FUNCTION)],
  [JumpId.DNTG, '大闹天宫', 'huodong', visit(106)],
  [JumpId.MonsterAttack, '怪物攻城', 'huodong', visit(106)],
  [JumpId.Shop, '商店', 'shop', open(Shop.ShopMain, 14)],
  [JumpId.SpendIngots, '消费元宝', 'shop', shop(5)],
  [JumpId.SectDevote, '宗门贡献兑换', 'shop', shop(4)],
  [JumpId.CouponShop, '金券商店', 'shop', shop(0)],
  [JumpId.DiscountShop, '折扣商店', 'shop', shop(1)],
  [JumpId.HonorShop, '荣誉商店', 'shop', shop(2)],
  [JumpId.SoulShop, '魂晶商店', 'shop', shop(3)],
  [JumpId.SectShop, '宗门商店', 'shop', shop(4)],
  [JumpId.SystemShop, '道具商店', 'shop', shop(5)],
  [JumpId.HuntShop, '探宝商店', 'shop', shop(6)],
  [JumpId.LingxiaoShop, '凌霄商店', 'shop', shop(7)],
  [JumpId.TreasureHunt, '探宝', 'xunbao', treasure(0)],
  [JumpId.LingxiaoHunt, '凌霄探宝', 'xunbao', treasure(1)],
  [JumpId.JiutianHunt, '九天探宝', 'xunbao', treasure(2)],
  [
    JumpId.MoneyTree,
    '摇钱树',
    'yaoqianshu',
    open(Activity.ActivityCommonListView, 13, { actEnterId: 70105, actId: 21401 }),
  ],
  [JumpId.Carnival, '周末狂欢', 'huodong', [{ loc: Activity.Activity31MainView, param: { tab: 2 } }]],
  [JumpId.Feast, '开服盛宴', 'huodong', [{ loc: Activity.Act35TaskMainView }]],
  [JumpId.Friends, '好友赠送', 'haoyou', open(LocationIds.Chat.ChatFriendMain, 16, { tab: 0 })],
  [JumpId.SectWar, '决战凌霄', 'jzlx', open(LocationIds.JZLX.JZLXServiceMainView, 8100012)],
  [
    JumpId.Soaring,
    '飞升之路',
    'huodong',
    [{ loc: LocationIds.Soaring.SoaringMainView, param: { actId: 20101 } }],
  ],
  [JumpId.Competition, '开服竞赛', 'huodong', [{ loc: LocationIds.Competition.CompetititonView }]],
];

/**
 * Only the prefix is added: 'ttt' becomes tb_ttt, whereas cfgFunOpen holds the whole path
 * atlas/strong/tb_ttt.png.
 */
export default defineTables({
  cfgJump: jumps.map(([id, name, icon, guide]) => ({ id, name, icon: `tb_${icon}`, guide })),
});
