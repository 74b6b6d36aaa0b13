export enum ShopType {
  CouponsShop = 1,
  DiscountShop = 2,
  HonorShop = 3,
  SoulShop = 4,
  /** The sect shop. */
  GangsShop = 5,
  SystemShop = 6,
  /** The treasure hunt. */
  Act15Shop = 7,
  /** The sect war. */
  LingxiaoShop = 8,
  /** The sumeru tower. */
  XumiShop = 9,
}

/** The function that opens the shop window. */
export const SHOP_FUNCTION = 14;

export enum RechargeType {
  Nomal = 1,
  /** The supreme card. */
  ZhizunCard = 2,
  FirstCharge = 3,
  Soaring = 4,
  /** The forever card. */
  YongHeng = 5,
  /** An offer of an activity; no window lists these together. */
  Activity = 6,
}
