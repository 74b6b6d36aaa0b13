/*
 * Turns a short list of goals per VIP level into full task rows and the rewards they point to. A
 * maker built by task fixes the type, wording and destination of one kind of goal, and TASKS calls
 * it with just the target number. The export then pairs each goal with a prize by its position in
 * the level's list. Rewards are registered while the task rows are built, so cfgVipTask stands
 * before cfgReward, which reads the collected rows.
 */
import { SMELT_FUNCTION } from '@/core/const/equipment/equip';
import { ForgeType } from '@/core/const/equipment/forge';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { MARKET_FUNCTION } from '@/core/const/trade/market';
import { SHOP_FUNCTION, ShopType } from '@/core/const/trade/shop';
import { TASKS_A_VIP_LEVEL } from '@/core/const/trade/vip';
import { coins, ingots, props, resource } from '../amounts';
import { defineTables, type RawRows } from '../defineTables';
import { PropsId } from '../ids';
import { Rewards } from '../shared';
import { clearStages, storyMap } from '../task/storyTasks';

/**
 * The columns a maker fills; id, name and reward depend on the level and position and are added in
 * the export.
 */
type Task = Pick<RawRows['cfgVipTask'], 'des' | 'taskType' | 'taskMax' | 'guide' | 'open'>;

const { Forge, General, Market, Package, Partner, Rank, Shop } = LocationIds;
/**
 * These ids reach the rows through the open column, like the imported function constants.
 */
const [FORGE_FUNCTION, WASH_FUNCTION, MERGE_FUNCTION] = [3002011, 3002014, 2020012];

/**
 * Works in two steps: the first call describes a kind of goal, the second supplies its target.
 * That one number goes into both the sentence and taskMax, so they cannot disagree: merges(3)
 * reads 合成伙伴3次 and has a taskMax of 3. Without an open argument the column is undefined.
 */
const task =
  (
    taskType: TaskType,
    des: (count: number) => string,
    step: NonNullable<Task['guide']>[number],
    open?: number,
  ) =>
  (taskMax: number): Task => ({ des: des(taskMax), taskType, taskMax, guide: [step], open });

const toForge = { loc: Forge.ForgeMainView };
const level = task(TaskType.Level, n => `主角达到${n}级`, storyMap);
/**
 * Only the wording is borrowed from the story tasks; the type, target and guide are set here.
 */
const stages = task(TaskType.StoryStage, n => clearStages(0, n).des, storyMap);
/**
 * The text counts in units of ten thousand while taskMax keeps the full number: 1_200_000 is shown
 * as 120万.
 */
const power = task(TaskType.Power, n => `战力达到${n / 10_000}万`, { loc: General.GeneralView });
const partnerLevel = task(TaskType.HeroLevel, n => `任一伙伴升至${n}级`, { loc: General.GeneralView });
const merges = task(
  TaskType.HeroMerge,
  n => `合成伙伴${n}次`,
  { loc: Partner.PartnerHetiView },
  MERGE_FUNCTION,
);
const strengthened = task(TaskType.StrengthenLevels, n => `强化总等级达到${n}`, toForge, FORGE_FUNCTION);
const washes = task(
  TaskType.EquipWash,
  n => `洗炼装备${n}次`,
  { ...toForge, param: { tab: ForgeType.EquipWash } },
  WASH_FUNCTION,
);
const smelted = task(
  TaskType.EquipSmelt,
  n => `熔炼${n}件装备`,
  { loc: Package.PackageMainView },
  SMELT_FUNCTION,
);
const purchases = task(TaskType.ShopBuy, n => `在商店购买${n}次`, { loc: Shop.ShopMain }, SHOP_FUNCTION);
/**
 * The tab sent along is one lower than the ShopType value.
 */
const spent = task(
  TaskType.IngotsSpent,
  n => `累计消费${n}元宝`,
  { loc: Shop.ShopMain, param: { tab: ShopType.SystemShop - 1 } },
  SHOP_FUNCTION,
);
const auctions = task(
  TaskType.MarketBuy,
  n => `在拍卖行拍得${n}件商品`,
  { loc: Market.MarketMainView },
  MARKET_FUNCTION,
);
const worships = task(TaskType.Worship, n => `在排行榜膜拜${n}次`, { loc: Rank.SystemRankView });

/** By the level they lead to; the first is a gift. None asks for money. */
const TASKS: Record<number, Task[]> = {
  2: [level(10), purchases(1), partnerLevel(5), stages(8), strengthened(8)],
  3: [level(25), stages(14), partnerLevel(20), smelted(10), merges(1)],
  4: [level(35), stages(24), strengthened(240), auctions(1), worships(1)],
  5: [level(45), stages(34), partnerLevel(35), washes(3), power(200_000)],
  6: [level(60), stages(48), strengthened(800), merges(3), spent(3000)],
  7: [level(70), stages(68), smelted(400), worships(3), power(700_000)],
  8: [level(80), stages(90), strengthened(1800), auctions(5), washes(60)],
  9: [level(90), partnerLevel(80), merges(4), spent(12_000), power(1_200_000)],
  10: [level(110), strengthened(3000), smelted(2500), worships(14), power(1_700_000)],
};

/**
 * The VIP level is added to this id, so level 2 pays 210100003 and level 10 pays 210100011. An
 * item has to exist for every level in TASKS.
 */
const FIRST_LOT = 210100001;

/** What the five tasks of a level pay. */
const prizes = (vip: number): [name: string, item: ItemRef][] => [
  ['元宝', ingots(25 * vip)],
  ['金币', coins(5000 * vip ** 2)],
  ['灵元', resource(ResourceId.HeroExp, 1000 * vip ** 2)],
  ['召唤符', props(PropsId.SummonCharm, Math.ceil(vip / 3))],
  ['拍品', { t: MaterialType.Market, id: FIRST_LOT + vip, n: 1 }],
];

const rewards = new Rewards(LocationIds.Vip.VipMainView);

export default defineTables({
  cfgVipTask: Object.entries(TASKS).flatMap(([vip, tasks]) =>
    tasks.map((columns, index) => {
      // Object.entries gives the level as a string, hence Number. The index picks the prize, so
      // reordering the goals of a level moves prizes between them, and a sixth goal would find no
      // prize and throw here. Level 4 pays in order 100 ingots, 80000 coins, 16000 hero
      // experience, 2 charms and 1 lot.
      const [name, item] = prizes(Number(vip))[index];
      // Ids stay unique as long as no level has more goals than TASKS_A_VIP_LEVEL.
      return {
        id: Number(vip) * TASKS_A_VIP_LEVEL + index + 1,
        ...columns,
        name: `${name}×${item.n}`,
        reward: rewards.add(item),
      };
    }),
  ),
  cfgReward: rewards.rows,
});
