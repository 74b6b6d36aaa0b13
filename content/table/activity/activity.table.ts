/*
 * Builds the rows of the game's activities, together with the previews, entrances, window panels
 * and mail that go with them. Small helpers lay out consecutive ids of one type and supply the
 * columns that say where a row is entered and shown. The world's events are listed first, because
 * the previews are derived from them and both then feed the full list. Other tables repeat these
 * ids in their actid columns, so an id changed here has to change there too.
 */
import { ActType, UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { range } from '../amounts';
import { defineTables, type RawRows } from '../defineTables';
import { JumpId } from '../ids';
import { param } from '../social/mail.table';

/**
 * Place picks its columns from this row type, so a column renamed in cfgActivity turns up here as
 * a type error.
 */
type Row = RawRows['cfgActivity'];
/** Where an activity is entered and shown. */
type Place = Pick<Row, 'entrance' | 'param' | 'icon' | 'des'>;

const { Activity, Soaring } = LocationIds;

/**
 * page compares against this entrance: its tabs open in ActivityFuliCommonListView, those of the
 * other entrances in ActivityCommonListView.
 */
const WELFARE = 70105;
const [WONDERS, PACKS, RECHARGE, OFFERS] = [70107, 70121, 70124, 70131];

/** Rows of one type, whose ids follow each other. */
const runs = (type: ActType, name: string, firstId: number, count = 1, place?: Place): Row[] =>
  range(firstId, firstId + count - 1).map(id => ({ id, type, name, ...place }));

/**
 * Gives an array of one row, not a bare row, so that activities can mix it with runs and flatten
 * both in the same way.
 */
const one = (type: ActType, name: string, id: number, place?: Place) => runs(type, name, id, 1, place);

/**
 * For an activity with a view of its own: param holds just the location, with no panel id, and no
 * tab icon is set.
 */
const view = (entrance: number, loc: number): Place => ({ entrance: [entrance], param: { loc } });

/** A page of the activity window, with the icon of its tab. */
const page = (entrance: number, id: number, icon: string): Place => ({
  entrance: [entrance],
  param: {
    loc: entrance === WELFARE ? Activity.ActivityFuliCommonListView : Activity.ActivityCommonListView,
    id,
  },
  icon: `tb_${icon}`,
});

/** A tab of the special offers. */
const offers = (icon: string): Place => ({
  ...view(OFFERS, Activity.TehuilibaoMainView),
  icon: `tb_${icon}`,
});

/** The events of the world. They have no window of their own: other features ask whether they are open. */
const events = [
  runs(ActType.ActType1, '捉妖', 10001, 6),
  one(ActType.ActType2, '抓鬼', 10101),
  runs(ActType.ActType3, '怪物攻城', 10201, 4),
  runs(ActType.ActType4, '大闹天宫', 10301, 3),
  one(ActType.ActType5, '三界行镖', 10401),
  one(ActType.ActType6, '守卫宗门', 10501),
  runs(ActType.ActType10, '宗门BOSS', 10601, 3),
].flat();

/**
 * Decides which event types get a preview and where that preview leads. Adding or dropping a type
 * here renumbers the previews behind it, since their ids are counted after the filter.
 */
const PREVIEW_JUMPS: Partial<Record<ActType, JumpId>> = {
  [ActType.ActType3]: JumpId.MonsterAttack,
  [ActType.ActType4]: JumpId.DNTG,
  [ActType.ActType6]: JumpId.SectGuard,
  [ActType.ActType10]: JumpId.SectBoss,
};

/**
 * One preview for each row of the chosen types, in the order of events. The four rows of ActType3
 * become 10701 to 10704, the three of ActType4 10705 to 10707, ActType6 gets 10708 and ActType10
 * ends at 10711. The filter is what makes the non-null assertion on jumpid hold.
 */
const previews = events
  .filter(({ type }) => type in PREVIEW_JUMPS)
  .map(({ id, type, name }, index) => ({
    id: 10701 + index,
    actid: id,
    name,
    jumpid: PREVIEW_JUMPS[type as ActType]!,
  }));

/**
 * The order of these six is fixed: the limited season tables find their activity by its distance
 * from firstId, from 0 for the login gifts to 5 for the hunt. With firstId 30001 the exchange is
 * 30004. Four of the six share panel 1015.
 */
const limitedSeason = (firstId: number, entrance: number, huntName: string) => [
  one(ActType.ActType38, '登录有礼', firstId, page(entrance, 1017, 'act_login')),
  one(ActType.ActType39, '限时挑战', firstId + 1, page(entrance, 1016, 'act_battle')),
  one(ActType.ActType40, '限时好礼', firstId + 2, page(entrance, 1015, 'act_gift')),
  one(ActType.ActType41, '限时兑换', firstId + 3, page(entrance, 1015, 'act_exchange')),
  one(ActType.ActType42, '限时累充', firstId + 4, page(entrance, 1015, 'act_total')),
  one(ActType.ActType43, huntName, firstId + 5, page(entrance, 1015, 'act_hunt')),
];

/**
 * Each element is an array of rows, so a single flat is enough; the lists of previews and seasons
 * are spread first to keep that depth. The ten packages of ActType22 each have an entrance of
 * their own, 70110 to 70119 beside ids 21301 to 21310. A row without a place, such as 22301,
 * carries just id, type and name.
 */
const activities = [
  events,
  ...previews.map(({ id, name }) => one(ActType.ActType29, name, id, { des: '预告倒计时' })),
  one(ActType.ActType7, '首充', 20001, view(70101, Activity.FirstChargeView)),
  runs(ActType.ActType8, '飞升之路', 20101, 2, view(70103, Soaring.SoaringMainView)),
  runs(ActType.ActType9, '飞升之路', 20103, 2, view(70104, Soaring.SoaringMainViewTwo)),
  one(ActType.ActType11, '每日签到', 20201, page(WELFARE, 1001, 'act_sign')),
  one(ActType.ActType12, '七天登录', 20301, view(70106, Activity.SevenDayMainView)),
  one(ActType.ActType13, '等级礼包', 20401, page(WELFARE, 1002, 'act_level')),
  one(ActType.ActType14, '每日特惠', 20501, page(RECHARGE, 1003, 'act_deal')),
  one(ActType.ActType15, '探宝', 20601, view(70200, Activity.ActTanBaoMainView)),
  one(ActType.ActType16, '伙伴召唤', 20701, page(WONDERS, 1004, 'act_summon')),
  one(ActType.ActType17, '开服限购', 20801, view(70109, Activity.KaifuXGMainView)),
  one(ActType.ActType18, '摘星楼', 20901, page(WONDERS, 1005, 'act_tower')),
  one(ActType.ActType19, '百倍基金', 21001, page(WELFARE, 1006, 'act_fund')),
  one(ActType.ActType20, '冥域BOSS首杀', 21101, page(WONDERS, 1007, 'act_boss')),
  one(ActType.ActType21, '九天玄女', 21201, view(70120, Activity.JiuTianXuanNvView)),
  ...range(0, 9).map(pack =>
    one(ActType.ActType22, '超值礼包', 21301 + pack, view(70110 + pack, Activity.ChaoZhiPackageView)),
  ),
  one(ActType.ActType23, '摇钱树', 21401, page(WELFARE, 1008, 'act_tree')),
  one(ActType.ActType24, '荣耀之路', 21501, page(WELFARE, 1010, 'act_honour')),
  one(ActType.ActType25, '天天返利', 21601, page(RECHARGE, 1011, 'act_rebate')),
  one(ActType.ActType25, '豪华连充', 21602, page(RECHARGE, 1013, 'act_streak')),
  runs(ActType.ActType25, '天天返利', 21603, 4, page(RECHARGE, 1011, 'act_rebate')),
  one(ActType.ActType26, '0元投资', 21701, view(70123, Activity.ZeroRmbView)),
  runs(ActType.ActType27, '限时礼包', 21801, 44, page(PACKS, 1009, 'act_gift')),
  one(ActType.ActType28, '1钻钜礼', 21901, view(70122, Activity.OneDiamondView)),
  one(ActType.ActType30, '累充返利', 22001, page(RECHARGE, 1012, 'act_total')),
  one(ActType.ActType35, '开服盛宴', 22101, view(70128, Activity.Act35MainView)),
  one(ActType.ActType36, '招财进宝', 22201, view(70129, Activity.Act36MainView)),
  one(ActType.ActType37, '元宝礼包', 22301),
  runs(ActType.ActType44, '限时秒杀', 22401, 9, offers('act_flash')),
  runs(ActType.ActType45, '折扣商店', 22501, 10, offers('act_discount')),
  one(ActType.ActType31, '周末狂欢', 23001, view(70125, Activity.Activity31MainView)),
  one(ActType.ActType32, '邀请', 24001, view(70126, Activity.InviteMainView)),
  one(ActType.ActTypePromotion, '添加到桌面', 24002, view(70133, Activity.AddToDesktopView)),
  one(ActType.ActTypePromotion, '订阅', 24003, view(70134, Activity.SubscribeView)),
  one(ActType.ActType33, '节日快乐', 25001, view(70127, Activity.Activity33MainView)),
  one(ActType.ActType34, '琅嬛福地', 26001, page(RECHARGE, 1014, 'act_choice')),
  ...limitedSeason(30001, 70130, '凌霄探宝'),
  ...limitedSeason(30101, 70132, '九天探宝'),
].flat();

/**
 * Title pictures by entrance. An entrance left out here still gets its cfgActEnter row, with
 * actIcon undefined.
 */
const TITLES: Partial<Record<number, string>> = {
  [WELFARE]: 'wz_furi',
  [WONDERS]: 'wz_jchd',
  70108: 'wz_czhd',
  70109: 'wz_kfxg',
  [PACKS]: 'wz_xxlb',
  [RECHARGE]: 'wz_czhd',
  70130: 'wz_xxhd',
  70132: 'wz_xxhd',
};

/** From panel 1001 on. */
const PAGES =
  `DailySingIn LevelReward DailyDeal CallAct StarTower HundredFund BossKill YaoQianShu LimitReward ActHonour
  DayRebate Activity30View GreatRecharge Act34 ActivityLimit ActLimitBattle ActLimitLogin`.split(/\s+/);

/**
 * A preview is split over two tables: its name goes into cfgActivity, its target and jump into
 * cfgAct29 under the same id. Panel ids come from the position in PAGES, so DailySingIn is 1001
 * and ActLimitLogin 1017; a new panel belongs at the end, or the ids passed to page would point at
 * the wrong prefab.
 */
export default defineTables({
  cfgActivity: activities,
  cfgAct29: previews.map(({ id, actid, jumpid }) => ({ id, actid, jumpid })),
  cfgActEnter: range(70101, 70132).map(id => ({ id, actIcon: TITLES[id] })),
  cfgActPanel: PAGES.map((name, index) => ({
    id: 1001 + index,
    path: `prefab/activity/box/Box${name}.prefab`,
  })),
  cfgMail: [
    {
      id: UNCLAIMED_MAIL,
      title: '未领取的活动奖励',
      body: `道友在「${param(0)}」中挣得的奖励还有没领的，都随信奉上，请查收。`,
    },
  ],
});
