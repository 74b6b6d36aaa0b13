/**
 * Prices are set against what a daily player earns: some 300 ingots, 300 coupons, 400 honour, 100 soul crystals,
 * 300 contribution and 40 sumeru crystals a day, 10 points a treasure hunt and 1000 merit a week of sect war.
 * A day's earnings buy about half of a shop's daily offers, and its rarest take weeks of saving.
 *
 * Automatic buying takes an item's price in ingots from its first goods row, of whatever shop. What the system shop
 * sells therefore has the same figure a piece, rounded up, in the five shops before it.
 */
import { LimitType } from '@/config/rows/shop';
import { CurrencyId, EQUIP_PARTS, type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { ShopType } from '@/core/const/trade/shop';
import {
  coins,
  coupons,
  devotion,
  diamonds,
  gift,
  honour,
  ingots,
  merit,
  props,
  range,
  resource,
} from '../amounts';
import { defineTables, type RawRows } from '../defineTables';
import { equipId } from '../equipment/equipParts';
import { FABAO_GRADES, fabaoChest, fabaoPouch, PLAIN_FABAO_GRADES } from '../equipment/fabaoIds';
import { wares as patternWares } from '../equipment/pattern.table';
import { PATTERN_BOX, patternsOfStar } from '../equipment/patternIds';
import { GiftId, JumpId, jewelId, PropsId, pillItemId, rideSkinItemId } from '../ids';
import { wares as attireWares } from '../lineup/attire.table';
import { wares as godWeaponWares } from '../lineup/godWeapon.table';
import { PARTNERS } from '../lineup/heroIds';
import { PetGift, petPieceBox } from '../lineup/petIds';
import { wares as spiritWares } from '../lineup/spirit.table';
import { wares as titleWares } from '../lineup/title.table';
import type { Ware } from './wares';

type Limit = readonly [type: LimitType, times: number];
/**
 * `cost` is what the buyer pays, with the discount already taken off; `discount` only states it,
 * in tenths. Fifty mount feeds at the system shop's 2 ingots would be 100, and at 6 they are
 * offered for 60.
 */
type Offer = readonly [goods: ItemRef, cost: ItemRef, limit?: Limit, discount?: number];

const daily = (times: number): Limit => [LimitType.Daily, times];
const weekly = (times: number): Limit => [LimitType.Weekly, times];
const monthly = (times: number): Limit => [LimitType.Monthly, times];
const ever = (times: number): Limit => [LimitType.Ever, times];

const one = (id: number) => props(id, 1);
const jewel = (kind: number, level: number): ItemRef => ({
  t: MaterialType.Jewel,
  id: jewelId(kind, level),
  n: 1,
});
/**
 * Every kind becomes an offer of its own, so the limit counts for each kind separately.
 */
const jewels = (level: number, cost: ItemRef, limit: Limit, discount?: number) =>
  range(1, 3).map((kind): Offer => [jewel(kind, level), cost, limit, discount]);

/** Two skins of the mount and two of the wings, from `first` on. */
const skins = (first: number, ...costs: ItemRef[]) =>
  (['mount', 'wing'] as const).flatMap(ride =>
    costs.map((cost, step): Offer => [one(rideSkinItemId(ride, first + step)), cost, ever(1)]),
  );

const souls = (n: number) => resource(CurrencyId.Soul, n);
const huntPoints = (n: number) => resource(ResourceId.HuntPoints, n);
/**
 * Sumeru crystals are props, unlike the two resources above, but the same signature lets all three
 * serve as a currency.
 */
const crystals = (n: number) => props(PropsId.SumeruCrystal, n);

/**
 * Position decides the goods ids, so an offer put in the middle renumbers those behind it. Prices
 * by grade are linear: a grade 2 pouch costs 10 + 20 = 30 coupons and a grade 2 chest 120 + 60 =
 * 180.
 */
const couponOffers: Offer[] = [
  [one(pillItemId(1)), coupons(60), daily(3)],
  [one(pillItemId(2)), coupons(120), daily(1)],
  [one(pillItemId(3)), coupons(120), daily(1)],
  [one(pillItemId(4)), coupons(400), weekly(2)],
  [one(pillItemId(5)), coupons(400), weekly(2)],
  [one(pillItemId(6)), coupons(1500), monthly(2)],
  ...jewels(3, coupons(270), weekly(2)),
  [gift(GiftId.CoinBag), coupons(20), daily(5)],
  [props(PropsId.MountFeed, 20), coupons(40), daily(2)],
  [props(PropsId.WingFeather, 20), coupons(40), daily(2)],
  ...skins(1, coupons(900), coupons(1400)),
  ...PLAIN_FABAO_GRADES.map((grade): Offer => [gift(fabaoPouch(grade)), coupons(10 + 10 * grade), daily(3)]),
  ...FABAO_GRADES.map((grade): Offer => [gift(fabaoChest(grade)), coupons(120 + 30 * grade), daily(2)]),
  [gift(PetGift.Egg), coupons(100), daily(1)],
  [gift(PetGift.Care), coupons(60), daily(2)],
  [gift(PetGift.Books), coupons(50), daily(2)],
];

/**
 * `skins` knows no discount, so the `map` adds the 8 afterwards. Skin numbers are split between
 * shops: 1 and 2 for coupons, 3 and 4 for honour, 5 and 6 here.
 */
const discountOffers: Offer[] = [
  [one(PropsId.SummonCharm), ingots(140), daily(1), 7],
  [props(PropsId.MountFeed, 50), ingots(60), daily(2), 6],
  [props(PropsId.WingFeather, 50), ingots(60), daily(2), 6],
  [props(PropsId.SpiritSweet, 50), ingots(60), daily(2), 6],
  [props(PropsId.FabaoDew, 30), ingots(63), daily(2), 7],
  [gift(GiftId.ForgeBox), ingots(105), daily(1), 7],
  ...jewels(4, ingots(567), weekly(1), 7),
  [props(PropsId.SummonCharm, 10), diamonds(600), weekly(1), 6],
  [gift(GiftId.JewelBox), diamonds(729), monthly(2), 6],
  [gift(ResourceId.HeroGift), diamonds(1680), ever(1), 7],
  ...skins(5, ingots(6800), ingots(8800)).map(([item, cost, limit]): Offer => [item, cost, limit, 8]),
  [gift(PetGift.Egg), ingots(160), weekly(3), 8],
  [gift(PetGift.Books), ingots(80), daily(1), 8],
  [gift(PetGift.GreatBooks), ingots(640), weekly(1), 8],
  [props(PropsId.WuxingPill, 5), ingots(80), daily(1), 8],
  [props(PropsId.GenguPill, 5), ingots(80), daily(1), 8],
  [gift(PetGift.Cores), ingots(400), weekly(1), 8],
  [one(PropsId.CoreEssence), ingots(48), daily(2), 8],
];

/**
 * The last two offers sell the same talent goods, once for honour and once for an item. They
 * become separate goods rows, each with its own limit of two a day.
 */
const honourOffers: Offer[] = [
  [props(PropsId.ForgeStone, 10), honour(80), daily(3)],
  [props(PropsId.RefineStone, 20), honour(60), daily(3)],
  [gift(GiftId.EssenceFlask), honour(80), daily(2)],
  [gift(GiftId.JewelBag), honour(50), daily(3)],
  [props(PropsId.MeridianPill, 10), honour(60), daily(2)],
  [props(PropsId.MindScroll, 5), honour(100), daily(1)],
  [one(PropsId.WorldBossTicket), honour(200), weekly(3)],
  [props(PropsId.GodFragment, 5), honour(800), weekly(2)],
  [gift(GiftId.PartnerPouch), honour(2400), monthly(2)],
  ...skins(3, honour(3600), honour(4800)),
  [gift(PetGift.RareEgg), honour(1200), weekly(1)],
  [gift(PetGift.GreatBooks), honour(500), weekly(2)],
  [gift(PetGift.Cores), honour(300), weekly(2)],
  ...range(1, 4).map((part): Offer => [gift(petPieceBox(part)), honour(400), weekly(2)]),
  [one(PropsId.CoreEssence), honour(40), daily(3)],
  [resource(ResourceId.Talent, 5), honour(100), daily(2)],
  [resource(ResourceId.Talent, 5), one(ResourceId.ExpRefine), daily(2)],
];

/**
 * Keyed by partner quality. A quality missing here would turn the price in `soulOffers` into NaN.
 */
const SOULS_A_FRAGMENT: Record<number, number> = { 2: 2, 3: 4, 4: 10, 5: 30 };

/**
 * Sorts the best partners first without touching PARTNERS itself; equal qualities keep their order
 * there. Five fragments of quality 5 cost 5 × 30 = 150 souls, four times a week, while quality 3
 * costs 20, twice a day.
 */
const soulOffers = PARTNERS.toSorted((a, b) => b.qual - a.qual).map(
  ({ family, qual }): Offer => [
    props(120500000 + family, 5),
    souls(5 * SOULS_A_FRAGMENT[qual]),
    qual < 5 ? daily(2) : weekly(4),
  ],
);

/**
 * At the 300 contribution a day assumed above, the jewel box at 4000 takes more than thirteen days
 * of saving.
 */
const sectOffers: Offer[] = [
  [props(ResourceId.Wash, 10), devotion(50), daily(3)],
  [one(ResourceId.Escort), devotion(40), daily(3)],
  [one(PropsId.MingyuTicket), devotion(300), weekly(3)],
  [props(PropsId.GreenFruit, 5), devotion(30), daily(4)],
  [one(PropsId.RedFruit), devotion(30), daily(4)],
  [props(PropsId.WuxingPill, 5), devotion(60), daily(2)],
  [props(PropsId.GenguPill, 5), devotion(60), daily(2)],
  [one(PropsId.ExpTicket), devotion(200), weekly(3)],
  [gift(GiftId.JewelBox), devotion(4000), monthly(1)],
];

/** Code finds the jewels in rows 3 to 5 and the catching net in row 7. */
const systemOffers: Offer[] = [
  [one(PropsId.MountFeed), ingots(2)],
  [one(PropsId.WingFeather), ingots(2)],
  [jewel(1, 1), ingots(30)],
  [jewel(2, 1), ingots(30)],
  [jewel(3, 1), ingots(30)],
  [one(ResourceId.PetExp), ingots(1)],
  [one(ResourceId.Grap), ingots(20)],
  [one(ResourceId.XuanwudaoGrab), ingots(120)],
  [one(PropsId.SummonCharm), ingots(200)],
  [one(PropsId.HuntCharm), ingots(50)],
  [one(PropsId.GreatHuntCharm), ingots(150)],
  [one(PropsId.SpiritSweet), ingots(2)],
  [one(ResourceId.Wash), ingots(5)],
  [one(PropsId.FabaoDew), ingots(3)],
  [one(ResourceId.PetZizhi), ingots(10)],
  [one(PropsId.RebirthPill), ingots(100)],
];

/**
 * The pieces have consecutive ids from `firstId` on and are paid for in stones, not hunt points.
 * The sect war shop sells at most 50 of each stone a week, so the 60 for one piece take longer
 * than a week from there alone.
 */
const setPieces = (firstId: number, stone: number) =>
  range(0, 7).map((part): Offer => [one(firstId + part), props(stone, 60), weekly(1)]);

/**
 * The red pieces at 1400 points match the first offer: 200 points buy 5 fragments, so 1400 buy 35.
 */
const huntOffers: Offer[] = [
  [props(PropsId.GodFragment, 5), huntPoints(200), weekly(5)],
  [one(PropsId.GreatCoreEssence), huntPoints(150), weekly(5)],
  [props(PropsId.ThunderSand, 10), huntPoints(100), daily(2)],
  ...setPieces(120600001, PropsId.LingxiaoStone),
  ...setPieces(120700001, PropsId.LeimingStone),
  // The god pieces for any level, at the price of the fragments that they break up into.
  ...EQUIP_PARTS.map(
    (part): Offer => [
      { t: MaterialType.Equip, id: equipId(Quality.Red, part, 0), n: 1 },
      huntPoints(1400),
      ever(1),
    ],
  ),
  [gift(PetGift.GreatCores), huntPoints(600), monthly(1)],
];

/**
 * Priced against 1000 merit a week: the hero gift at 6000 takes six weeks, and only two can ever
 * be bought.
 */
const warOffers: Offer[] = [
  [props(PropsId.LingxiaoStone, 10), merit(150), weekly(5)],
  [props(PropsId.LeimingStone, 10), merit(150), weekly(5)],
  [props(PropsId.GodFragment, 5), merit(300), weekly(2)],
  [one(PropsId.SummonCharm), merit(200), weekly(3)],
  [one(PropsId.RebirthPill), merit(100), weekly(5)],
  [props(PropsId.AttireEssence, 5), merit(250), weekly(2)],
  [one(pillItemId(6)), merit(900), monthly(2)],
  [gift(GiftId.JewelBox), merit(1500), monthly(1)],
  [gift(ResourceId.HeroGift), merit(6000), ever(2)],
  [gift(PetGift.DivineEgg), merit(3000), monthly(1)],
];

/**
 * With 40 crystals a day, a four-star pattern takes 5 days and a five-star one 20. None of these
 * offers has a limit.
 */
const patternOffers: Offer[] = [
  ...patternsOfStar(4).map((pattern): Offer => [pattern, crystals(200)]),
  ...patternsOfStar(5).map((pattern): Offer => [pattern, crystals(800)]),
  [gift(PATTERN_BOX), crystals(20)],
  [props(PropsId.PatternEssence, 50), crystals(10)],
];

/**
 * Shared by all shops: `shop` and `withFirstPurchase` add to it as a side effect. Calling `shop`
 * twice for one type would add the same ids again.
 */
const goods: RawRows['cfgGoods'][] = [];

/**
 * The order here carries over to the tail of each shop and so to its goods ids; a new spirit ware
 * moves the later wares of the same shop up by one.
 */
const WARES = [...spiritWares, ...attireWares, ...godWeaponWares, ...titleWares, ...patternWares];

/** What features give a shop to sell; it stands behind the shop's own offers. */
const waresOf = (seller: Ware['shop'], currency: (n: number) => ItemRef, discount?: number) =>
  WARES.filter(ware => ware.shop === seller).map(
    (ware): Offer => [ware.item, currency(ware.price), ware.weekly ? weekly(ware.weekly) : ever(1), discount],
  );

/** A shop's rows, from 1. Its goods take the thousand of its type: 11001 on, 12001 on … */
function shop(type: ShopType, offers: readonly Offer[]) {
  // An offer without a limit falls back to None with 0 times, so the goods row always has both
  // fields.
  return offers.map(([item, cost, [limitType, limit] = [LimitType.None, 0], discount], index) => {
    // Type 2 with index 4 gives 10001 + 2000 + 4 = 12005. A shop may hold at most 1000 offers
    // before it runs into the next type's numbers.
    const goodsid = 10001 + type * 1000 + index;
    // Cost and limit live in the goods row; the shop row returned below refers to it by `goodsid`
    // and adds only the discount.
    goods.push({ id: goodsid, goods: item, cost, limitType, limit });
    return { id: index + 1, type, goodsid, discount };
  });
}

/**
 * Adds the sale flag to the shop rows, not to the goods. The honour and system shops call `shop`
 * directly, so their rows lack it.
 */
const onSale = (type: ShopType, offers: readonly Offer[]) =>
  shop(type, offers).map(row => ({ ...row, isSell: 1 }));

/** What the guide has a new player buy. It takes coins, on which nothing else has a claim by then. */
export const FIRST_PURCHASE = coins(2000);

/** It stands second under a number of its own, as the world counts what it has sold by the others' numbers. */
function withFirstPurchase(rows: ReturnType<typeof onSale>) {
  // Both numbers lie within the range that `shop` gives out, so a type 2 shop has to stay below
  // 999 offers.
  const [id, goodsid] = [999, 12999];
  const [limitType, limit] = ever(1);
  goods.push({ id: goodsid, goods: props(PropsId.MountFeed, 50), cost: FIRST_PURCHASE, limitType, limit });
  // Copies the first row for its type and sale flag, then overrides the rest, so `rows` must not
  // be empty. The ids then run 1, 999, 2, 3, and no other row is renumbered.
  return rows.toSpliced(1, 0, { ...rows[0], id, goodsid, discount: 5 });
}

/**
 * Each shop call fills `goods` on the way, and the order of these properties is the order of the
 * goods rows. Automatic buying reads the first row of an item, so moving a shop can change the
 * price it finds. Wares come after a shop's own offers, which keeps new wares from renumbering
 * those.
 */
export default defineTables({
  cfgCouponsShop: onSale(ShopType.CouponsShop, [...couponOffers, ...waresOf(JumpId.CouponShop, coupons)]),
  cfgDiscountShop: withFirstPurchase(
    onSale(ShopType.DiscountShop, [...discountOffers, ...waresOf(JumpId.DiscountShop, ingots, 8)]),
  ),
  cfgHonorShop: shop(ShopType.HonorShop, [...honourOffers, ...waresOf(JumpId.HonorShop, honour)]),
  cfgSoulShop: onSale(ShopType.SoulShop, soulOffers),
  cfgGangsShop: onSale(ShopType.GangsShop, [...sectOffers, ...waresOf(JumpId.SectShop, devotion)]),
  cfgSystemShop: shop(ShopType.SystemShop, systemOffers),
  cfgAct15Shop: onSale(ShopType.Act15Shop, huntOffers),
  cfgLingxiaoShop: onSale(ShopType.LingxiaoShop, warOffers),
  cfgXumiShop: onSale(ShopType.XumiShop, patternOffers),
  cfgGoods: goods,
});
