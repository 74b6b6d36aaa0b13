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

/** Daily, weekly, monthly and plain limits; the first two texts are numbered the other way round. */
const LIMIT_TEXTS: Record<number, string> = {
  1: 'shop.limitdes2',
  2: 'shop.limitdes1',
  3: 'shop.limitdes3',
  4: 'shop.limitdes4',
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
