/*
 * Builds the gift items and the reward packages they open into from one list. packagesOf runs
 * twice for each gift: the item row takes the package ids, cfgReward the contents. The two agree
 * because the result depends on the gift alone.
 */
import { GiftKind } from '@/config/rows/item';
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { coins, ingots, props, range, resource, rewardOf } from './amounts';
import { defineTables } from './defineTables';
import { foundAt, GiftId, JumpId, jewelId, PropsId } from './ids';
import { PARTNERS } from './lineup/heroIds';

/**
 * One jewel of each kind at the same level: level 5 gives 150001005, 150002005 and 150003005.
 */
const jewels = (level: number) =>
  range(1, 3).map(kind => ({ t: MaterialType.Jewel, id: jewelId(kind, level), n: 1 }));
/**
 * The order of PARTNERS carries over, and in the gift of orange partners it sets the number and
 * package id of each choice.
 */
const partners = (qual: number) =>
  PARTNERS.filter(partner => partner.qual === qual).map(({ id }) => ({ t: MaterialType.Hero, id, n: 1 }));

/**
 * Amounts are written again by hand in the descriptions, so change both together.
 */
const gifts: [id: number, name: string, qual: number, opening: GiftKind, des: string, items: ItemRef[]][] = [
  [
    GiftId.Starter,
    '入门礼包',
    3,
    GiftKind.Whole,
    '师门为新弟子备下的盘缠，内有金币、元宝与捉妖网。',
    [coins(20000), ingots(100), props(ResourceId.Grap, 5)],
  ],
  [GiftId.CoinBag, '金币袋', 2, GiftKind.Whole, '打开可获得10000金币。', [coins(10000)]],
  [GiftId.IngotBox, '元宝箱', 4, GiftKind.Whole, '打开可获得100元宝。', [ingots(100)]],
  [
    GiftId.EssenceFlask,
    '灵元瓶',
    3,
    GiftKind.Whole,
    '打开可获得5000灵元。',
    [resource(ResourceId.HeroExp, 5000)],
  ],
  [
    GiftId.ForgeBox,
    '锻造礼盒',
    4,
    GiftKind.Whole,
    '内有精炼石、锻造石与洗炼石各10个。',
    [props(PropsId.RefineStone, 10), props(PropsId.ForgeStone, 10), props(ResourceId.Wash, 10)],
  ],
  [
    GiftId.GrowthBox,
    '进阶自选箱',
    4,
    GiftKind.Choice,
    '可从灵芝草、仙羽、精灵糖果中任选一种，获得20个。',
    [props(PropsId.MountFeed, 20), props(PropsId.WingFeather, 20), props(PropsId.SpiritSweet, 20)],
  ],
  [GiftId.JewelBag, '宝石袋', 2, GiftKind.Chance, '打开可随机获得一颗1级宝石。', jewels(1)],
  [GiftId.JewelBox, '宝石自选箱', 4, GiftKind.Choice, '可任选一颗5级宝石。', jewels(5)],
  [
    GiftId.PartnerPouch,
    '紫色伙伴锦囊',
    4,
    GiftKind.Chance,
    '打开可随机获得一位紫色伙伴。',
    partners(Quality.Purple),
  ],
  [ResourceId.HeroGift, '橙色伙伴任选', 5, GiftKind.Choice, '可任选一位橙色伙伴。', partners(Quality.Orange)],
];

const { CouponShop, DiscountShop, HonorShop, LingxiaoShop, SectShop, TreasureHunt } = JumpId;

/** The two without an entry are the sign-in's, to which no way leads. */
const SOURCES: Partial<Record<number, JumpId[]>> = {
  [GiftId.CoinBag]: [CouponShop],
  [GiftId.EssenceFlask]: [HonorShop, TreasureHunt],
  [GiftId.ForgeBox]: [DiscountShop],
  [GiftId.GrowthBox]: [JumpId.Market],
  [GiftId.JewelBag]: [HonorShop],
  [GiftId.JewelBox]: [SectShop, DiscountShop, LingxiaoShop],
  [GiftId.PartnerPouch]: [HonorShop, TreasureHunt],
  [ResourceId.HeroGift]: [LingxiaoShop, JumpId.LingxiaoHunt, DiscountShop],
};

/** A gift to choose from has one package for each choice, any other gift one for all. */
function packagesOf([id, , , opening, , items]: (typeof gifts)[number]) {
  // Each gift has a block of 100 ids made from its last three digits, which must therefore differ
  // between gifts. GrowthBox, 130100006, has 13000600 as its base and 13000601 to 13000603 for its
  // choices; more than 99 choices would run into the next block.
  const firstId = 13000000 + (id % 1000) * 100;
  return opening === GiftKind.Choice
    ? items.map((item, index) => rewardOf(firstId + index + 1, item))
    : [rewardOf(firstId, ...items)];
}

export default defineTables({
  cfgItem4: gifts.map((gift, index) => {
    const [id, name, qual, opening, des] = gift;
    const packages = packagesOf(gift);
    // Choices count from 1, so GrowthBox gets { 1: 13000601, 2: 13000602, 3: 13000603 }. For other
    // kinds the map is built but not used.
    const choices = Object.fromEntries(packages.map(({ id }, choice) => [choice + 1, id]));
    // Icon and sort follow the place in the list, so moving a gift also changes its icon number. A
    // gift missing from SOURCES gets an empty jump.
    return {
      id,
      name,
      qual,
      des,
      icon: 101 + index,
      type: MaterialType.Gift,
      stype: opening,
      sort: index + 1,
      max: 9999,
      reward: opening === GiftKind.Choice ? choices : packages[0].id,
      jump: foundAt(...(SOURCES[id] ?? [])),
    };
  }),
  cfgReward: gifts.flatMap(packagesOf),
});
