/**
 * The tasks without a finger: the task box leads to the window. Some show a feature that needs no explaining; the rest
 * ask for well under what a player of that level has, and so remind him of what he has let lie.
 */
import { COPY_WINDOW, CopyTab } from '@/core/const/adventure/copy';
import { TowerTab } from '@/core/const/adventure/tower';
import { BossType } from '@/core/const/contest/boss';
import { ForgeType } from '@/core/const/equipment/forge';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CharacterTab } from '@/core/const/lineup/character';
import { SpiritTask } from '@/core/const/lineup/spirit';
import { MAIL_CLAIM } from '@/core/const/social/mail';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { VEIN_POINTS } from '@/services/meridian/meridianRules';
import { props } from '../amounts';
import { PropsId } from '../ids';
import { fodderId } from '../lineup/godWeapon.table';
import { type Lesson, lessons } from './lessons';
import { reachLevel, storyMap } from './storyTasks';

const { Boss, Chat, Forge, General, Mail, MainCity, Pet, Rank, Spirit, Task, Tower, Vip, YeZhan } =
  LocationIds;
/**
 * NPC ids for `visit`, which opens city map 1 before the NPC step. An NPC on another map would
 * need a route of its own.
 */
const [SECT_GATE, ARENA_TRAINER, FISHERMAN] = [11001, 107, 13002];

/**
 * The tab is compared with undefined rather than tested for truth, so a tab numbered 0 is still
 * passed on. Without a tab the param stays undefined.
 */
const open = (loc: number, tab?: number): Lesson['go'] => [
  { loc, param: tab === undefined ? undefined : { tab } },
];
/**
 * Two steps in a fixed order: the NPC step names no map, so the city step before it has to set map
 * 1.
 */
const visit = (npc: number): Lesson['go'] => [{ loc: MainCity.MainCityMapView, map: 1 }, { npc }];

/** The count takes the place of the `#` in the text. */
const goal =
  (kind: number, des: string, go: Lesson['go']) =>
  (id: number, count: number, ...needs: ItemRef[]): Lesson => ({
    id,
    des: des.replace('#', String(count)),
    kind,
    count,
    go,
    needs: needs.length > 0 ? needs : undefined,
  });

const toRole = (tab: CharacterTab) => open(General.GeneralView, tab);
const toForge = (tab: ForgeType) => open(Forge.ForgeMainView, tab);
const toTower = (tab: TowerTab) => open(Tower.TowerMainView, tab);
/**
 * This text has no `#`, so the replacement leaves it as it is and the count goes into the task row
 * only.
 */
const mail = goal(MAIL_CLAIM, '领取邮件中的附件', open(Mail.MailMainView));
const friends = goal(TaskType.Friends, '结交#位好友', open(Chat.ChatFriendMain));
/**
 * One builder serves several places of the chain: `vip(67, 3)` gives a text ending in VIP3 with
 * count 3, and `vip(107, 4)` the next step up. Only the first `#` of a text would be replaced, so
 * a text can show the count once.
 */
const vip = goal(TaskType.Vip, '免费提升至VIP#', open(Vip.VipMainView));
const bounties = goal(TaskType.OfferDispatch, '累计派遣#次悬赏', open(Task.OfferTaskView));
const worships = goal(TaskType.Worship, '在排行榜膜拜#次', open(Rank.SystemRankView));
const island = goal(timesSpent(TimesId.XunwudaoBattle), '在玄武岛获胜#场', visit(FISHERMAN));
const feasts = goal(timesSpent(TimesId.Sectparty), '参加#次宗门宴会', visit(SECT_GATE));
/**
 * The count is a total and not an increase, since progress made before the task counts too. The
 * floors therefore have to rise along the chain, here 30, 70, 120 and 160; a lower number later on
 * would be fulfilled on arrival.
 */
const tower = goal(TaskType.ImmortalFloor, '通关通天塔第#层', toTower(TowerTab.TongTian));
const starTower = goal(TaskType.StartowerFloor, '通关摘星楼第#层', toTower(TowerTab.Star));
const sumeru = goal(TaskType.SumeruFloor, '通关须弥塔第#层', toTower(TowerTab.Sumeru));
const west = goal(TaskType.WestStage, '西天取经闯过#难', open(COPY_WINDOW, CopyTab.West));
/**
 * Passes no tab, unlike `west`, which opens the same window on a tab of its own.
 */
const copies = goal(TaskType.MaterialCopy, '累计通关#次材料副本', open(COPY_WINDOW));
const arena = goal(TaskType.ArenaWin, '竞技场累计获胜#场', visit(ARENA_TRAINER));
const field = goal(TaskType.FieldWin, '野战累计获胜#场', open(YeZhan.YeZhanView));
const worldBosses = goal(
  timesSpent(TimesId.Worldboss),
  '累计挑战#次世界BOSS',
  open(Boss.BossMainView, BossType.WorldBoss),
);
const summons = goal(TaskType.Summon, '累计召唤#次', visit(104));
/**
 * Stays below the pace of the player: task 145 asks for partner level 60, while `levelAt(145)`
 * gives 60 + 9 × 39 / 44, rounded down to 67.
 */
const partner = goal(TaskType.HeroLevel, '伙伴升至#级', toRole(CharacterTab.Equip));
/**
 * The feed passed as `needs` is paid one task earlier: for `mount(115, 4, ...)` the 60 pieces
 * stand in the reward of task 114, so they are in hand when 115 begins.
 */
const mount = goal(TaskType.MountGrade, '坐骑升至#阶', toRole(CharacterTab.Mount));
const wings = goal(TaskType.WingGrade, '翅膀升至#阶', toRole(CharacterTab.Wing));
const talents = goal(TaskType.SkillUpgrade, '累计提升#次天赋', toRole(CharacterTab.Talent));
const spirit = goal(SpiritTask.Grade, '精灵升至#阶', open(Spirit.SpiritMainView));
const pet = goal(TaskType.PetLevel, '宠物升到#级', open(Pet.PetMainView));
/**
 * Shares its kind with lesson 66, which asks for 3 points. Those 3 count towards the 20 and the 35
 * asked for here.
 */
const veins = goal(VEIN_POINTS, '打通#处穴位', open(General.GeneralMeridiansView));
const refining = goal(TaskType.RefineLevels, '装备精炼总等级达到#', toForge(ForgeType.EquipRefin));
const forging = goal(TaskType.ForgeLevels, '装备锻造总等级达到#', toForge(ForgeType.EquipForge));
const jewels = goal(TaskType.JewelLevels, '宝石总等级达到#', toForge(ForgeType.EquipJewel));
/**
 * `storyMap` is a single step, so it is wrapped in a list here, while `open` and `visit` return
 * whole lists.
 */
const logins = goal(TaskType.LoginDay, '累计登录#天', [storyMap]);
/**
 * The number 1 is written into the text, so a call with another count would show the wrong figure.
 */
const godWeapon = goal(TaskType.GodWeaponPower, '解封1件神兵', open(General.GodWeaponView));

/**
 * The first argument is the place in the chain and must be unique among all lessons; the gaps are
 * partly filled by feature lessons such as 95, 100 and 143. The ids here all lie above `LAST_LED`,
 * so the goals without steps of their own get no guide rows. Level 50 at task 83 is just what
 * `levelAt(83)` expects: 40 + 19 × 27 / 48, rounded down.
 */
export default lessons(
  mail(61, 1),
  friends(65, 1),
  vip(67, 3),
  reachLevel(83, 50),
  bounties(86, 1),
  worships(87, 1),
  island(89, 3),
  tower(96, 30),
  arena(99, 3),
  refining(101, 160),
  feasts(103, 1),
  vip(107, 4),
  field(108, 8),
  summons(109, 40),
  pet(113, 25, props(ResourceId.PetExp, 150)),
  mount(115, 4, props(PropsId.MountFeed, 60)),
  tower(117, 70),
  wings(119, 4, props(PropsId.WingFeather, 60)),
  veins(125, 20, props(PropsId.MeridianPill, 20)),
  forging(127, 120),
  vip(129, 5),
  spirit(133, 4, props(PropsId.SpiritSweet, 60)),
  jewels(135, 12),
  arena(137, 10),
  copies(139, 5),
  partner(145, 60),
  sumeru(147, 1),
  worldBosses(149, 4),
  starTower(155, 40),
  talents(157, 15),
  refining(159, 480),
  bounties(161, 6),
  tower(163, 120),
  pet(165, 45, props(ResourceId.PetExp, 300)),
  partner(167, 70),
  vip(169, 6),
  mount(171, 5, props(PropsId.MountFeed, 150)),
  starTower(173, 100),
  wings(177, 5, props(PropsId.WingFeather, 150)),
  forging(179, 240),
  west(185, 10),
  veins(187, 35, props(PropsId.MeridianPill, 40)),
  arena(189, 30),
  godWeapon(191, 1, props(fodderId(1, 1), 5)),
  tower(193, 160),
  partner(195, 80),
  // The mental arts, which come next, open on a server's fourth day.
  logins(196, 4),
);
