import { LANG } from '@/core/text/LANG';
import { row } from '../CfgDefine';
import { item, num, opt, ref } from '../column';

/** A place in a shop; the system and honour shops sell all their rows and have no `isSell`. */
export class ShopDefine extends row(
  { id: num, type: num, goodsid: ref('cfgGoods'), isSell: opt(num), discount: opt(num) },
  'type',
) {
  get shopId(): number {
    return this.cfgData.id;
  }

  get goodsDefine(): GoodsDefine {
    return this.cfg.shopContainer.getGoodsDefine(this.cfgData.goodsid)!;
  }
}

export class SystemShopDefine extends ShopDefine {}
export class DiscountShopDefine extends ShopDefine {}
export class SoulShopDefine extends ShopDefine {}
export class HonorShopDefine extends ShopDefine {}
export class GangsShopDefine extends ShopDefine {}
export class CouponsShopDefine extends ShopDefine {}
export class Act15ShopDefine extends ShopDefine {}
export class LingxiaoShopDefine extends ShopDefine {}
export class XumiShopDefine extends ShopDefine {}

/** After how long an offer's limit begins anew. */
export enum LimitType {
  None = 0,
  Daily = 1,
  Weekly = 2,
  Monthly = 3,
  Ever = 4,
}

const LIMIT_TEXTS: Record<number, string> = {
  [LimitType.Daily]: 'shop.limitdes2',
  [LimitType.Weekly]: 'shop.limitdes1',
  [LimitType.Monthly]: 'shop.limitdes3',
  [LimitType.Ever]: 'shop.limitdes4',
};

/** `limit` 0 means no limit. */
export class GoodsDefine extends row(
  { id: num, goods: item, cost: item, limitType: opt(num), limit: num },
  'goods',
  'cost',
) {
  get limitDes(): string {
    const key = LIMIT_TEXTS[this.cfgData.limitType ?? 0];
    return key ? LANG(key) : '';
  }
}
