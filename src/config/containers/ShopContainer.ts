/*
 * Binds the shop tables and the goods table to their row classes, and answers what a shop offers
 * and what an item costs. Each shop has a lookup by key and a list, and `getOffers` picks the list
 * by shop type. A system shop row does not hold its goods itself: its `goodsid` leads to a row of
 * `goodsMap`, which names the item sold and its cost. The price and jewel methods end at such a
 * goods row, so the two tables have to agree on these ids.
 */
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { ShopType } from '@/core/const/trade/shop';
import { CfgContainer } from '../CfgContainer';
import { byKey, listOf } from '../CfgTable';
import {
  Act15ShopDefine,
  CouponsShopDefine,
  DiscountShopDefine,
  GangsShopDefine,
  GoodsDefine,
  HonorShopDefine,
  LingxiaoShopDefine,
  type ShopDefine,
  SoulShopDefine,
  SystemShopDefine,
  XumiShopDefine,
} from '../rows/shop';

/**
 * Only exactly 1 counts as on sale; a row without the flag is left out.
 */
const onSale = (row: { isSell?: number }) => row.isSell === 1;

/** The system shop row that sells each kind of jewel. */
const JEWEL_SHOP_ROWS: Record<number, number> = { 1: 3, 2: 4, 3: 5 };

/** The shops and their goods. */
export class ShopContainer extends CfgContainer {
  readonly systemShopMap = this.table('cfgSystemShop', SystemShopDefine);
  readonly getSystemShopDefine = byKey(this.systemShopMap);
  /**
   * Has no `onSale` filter, so every row is listed. The same goes for `getHonorShops`.
   */
  readonly getSystemShops = listOf(this.systemShopMap);

  readonly discountShopMap = this.table('cfgDiscountShop', DiscountShopDefine);
  readonly getDiscountShopInfoById = byKey(this.discountShopMap);
  readonly getDiscountShops = listOf(this.discountShopMap, onSale);

  readonly soulShopMap = this.table('cfgSoulShop', SoulShopDefine);
  readonly getSoulShopInfoById = byKey(this.soulShopMap);
  readonly getSoulShops = listOf(this.soulShopMap, onSale);

  readonly honorShopMap = this.table('cfgHonorShop', HonorShopDefine);
  readonly getHonorShopInfoById = byKey(this.honorShopMap);
  readonly getHonorShops = listOf(this.honorShopMap);

  readonly gangsShopMap = this.table('cfgGangsShop', GangsShopDefine);
  readonly getGangsShopInfoById = byKey(this.gangsShopMap);
  readonly getGangsShops = listOf(this.gangsShopMap, onSale);

  readonly couponsShopMap = this.table('cfgCouponsShop', CouponsShopDefine);
  readonly getCouponsShopInfoById = byKey(this.couponsShopMap);
  readonly getCouponsShops = listOf(this.couponsShopMap, onSale);

  readonly act15ShopMap = this.table('cfgAct15Shop', Act15ShopDefine);
  readonly getAct15ShopInfoById = byKey(this.act15ShopMap);
  readonly getAct15Shops = listOf(this.act15ShopMap, onSale);

  readonly goodsMap = this.table('cfgGoods', GoodsDefine);
  readonly getGoodsDefine = byKey(this.goodsMap);

  readonly lingxiaoShopMap = this.table('cfgLingxiaoShop', LingxiaoShopDefine);
  readonly getLingxiaoShopInfoById = byKey(this.lingxiaoShopMap);
  readonly getLingxiaoShops = listOf(this.lingxiaoShopMap, onSale);

  readonly xumiShopMap = this.table('cfgXumiShop', XumiShopDefine);
  readonly getXumiShopInfoById = byKey(this.xumiShopMap);
  readonly getXumiShops = listOf(this.xumiShopMap, onSale);

  /** What a shop has on sale. */
  getOffers(shop: ShopType): readonly ShopDefine[] {
    // The literal only collects the list functions, and just the chosen one is called. It is
    // called with the literal as `this`, so an entry must be a function that does not depend on
    // `this` being the container. A shop type without an entry would throw here.
    return {
      [ShopType.CouponsShop]: this.getCouponsShops,
      [ShopType.DiscountShop]: this.getDiscountShops,
      [ShopType.HonorShop]: this.getHonorShops,
      [ShopType.SoulShop]: this.getSoulShops,
      [ShopType.GangsShop]: this.getGangsShops,
      [ShopType.SystemShop]: this.getSystemShops,
      [ShopType.Act15Shop]: this.getAct15Shops,
      [ShopType.LingxiaoShop]: this.getLingxiaoShops,
      [ShopType.XumiShop]: this.getXumiShops,
    }[shop]();
  }

  /** The first goods that sell an item: a goods row, in spite of the name. */
  getSystemShopInfoById(itemId: number): GoodsDefine | undefined {
    // Searches by the item inside `goods`, not by the key of the row, and stops at the first
    // match.
    return this.goodsMap.values().find(row => row.goods.id === itemId);
  }

  /** The ingots that so many of an item cost when they are bought on the way. */
  getAutoBuyPrice({ id, n }: ItemRef): ItemRef {
    // The `!` is a promise to the compiler only: an item that no goods row sells makes this line
    // throw, so callers must know that the item is for sale.
    const { goods, cost } = this.getSystemShopInfoById(id)!;
    // The price of one piece is rounded up before it is multiplied. With 10 pieces for 25 and `n`
    // of 4, that is ceil(2.5) * 4 = 12, not 10. Only the amount of `cost` is read; the result is
    // always labelled as gold.
    return { t: MaterialType.Resource, id: ResourceId.Gold, n: Math.ceil(cost.n / goods.n) * n };
  }

  /** The last row of the system shop that sells an item. */
  getSystemShopInfoByMaterialId(itemId: number): SystemShopDefine | undefined {
    // Goes from the end and follows each `goodsid` to its goods row; a row whose goods are missing
    // never matches.
    return this.getSystemShops().findLast(
      row => this.getGoodsDefine(row.cfgData.goodsid)?.goods.id === itemId,
    );
  }

  /**
   * Kind 1 leads to system shop row 3, and the `goodsid` of that row to the goods returned.
   */
  getJewelShopInfoByStype(jewelKind: number): GoodsDefine | undefined {
    return this.getGoodsDefine(this.getSystemShopDefine(JEWEL_SHOP_ROWS[jewelKind])?.cfgData.goodsid);
  }
}
