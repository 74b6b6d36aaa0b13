/** How each shop is spoken to; the client and the local world share it. */
import type { ItemRef } from '@/core/const/items';
import { ShopType } from '@/core/const/trade/shop';
import { msgShop } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';

/** A reply also carries the shop's new record, where it keeps one. */
export const PURCHASES: Record<
  ShopType,
  RequestType<{ goodsId: number; num: number }, { awards: readonly ItemRef[] }>
> = {
  [ShopType.CouponsShop]: msgShop.CSCouponsshopBuy,
  [ShopType.DiscountShop]: msgShop.CSDiscountshopBuy,
  [ShopType.HonorShop]: msgShop.CSHonorShopBuy,
  [ShopType.SoulShop]: msgShop.CSSoulShopBuy,
  [ShopType.GangsShop]: msgShop.CSGangsShopBuy,
  [ShopType.SystemShop]: msgShop.CSSystemShopBuy,
  [ShopType.Act15Shop]: msgShop.CSAct15shopBuy,
  [ShopType.LingxiaoShop]: msgShop.CSLingxiaoShopBuy,
  [ShopType.XumiShop]: msgShop.CSSumerutowerShopBuy,
};

/** Where a shop's record stands in the replies. The system shop and the pattern shop keep none. */
export const RECORD_FIELDS: Partial<Record<ShopType, Extract<keyof msgShop.SCShopQuery, `${string}Shop`>>> = {
  [ShopType.CouponsShop]: 'couponsShop',
  [ShopType.DiscountShop]: 'discountShop',
  [ShopType.HonorShop]: 'honorShop',
  [ShopType.SoulShop]: 'soulShop',
  [ShopType.GangsShop]: 'gangsShop',
  [ShopType.Act15Shop]: 'act15Shop',
  [ShopType.LingxiaoShop]: 'lingxiaoShop',
};
