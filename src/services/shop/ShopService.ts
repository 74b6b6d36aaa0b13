import type { ItemRef } from '@/core/const/items';
import { ShopType } from '@/core/const/shop';
import { ShopEvents } from '@/core/events/ShopEvents';
import { Tips } from '@/core/Tips';
import { msgShop } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

interface Purchase {
  goodsId: number;
  num: number;
}

/** The reply to a purchase: what was gained, and the shop's new record where it keeps one. */
interface Receipt {
  awards: readonly ItemRef[];
}

const PURCHASES: Record<ShopType, RequestType<Purchase, Receipt>> = {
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

/** What the player has bought in each shop. */
export class ShopService extends ServiceBase {
  readonly #shops = this.startRecord(msgShop.CSShopQuery);

  /** A shop whose record is absent has had no purchases. */
  getShopInfo() {
    const { couponsShop, discountShop, soulShop, honorShop, gangsShop } = this.#shops.value;
    return {
      couponsShopInfo: couponsShop ?? msgShop.CouponsShop.create(),
      discountShopInfo: discountShop ?? msgShop.DiscountShop.create(),
      soulShopInfo: soulShop ?? msgShop.SoulShop.create(),
      honorShopInfo: honorShop ?? msgShop.HonorShop.create(),
      gangsShopInfo: gangsShop ?? msgShop.GangsShop.create(),
    };
  }

  /** `goodsId` is the id of the offer's row in that shop's table. */
  shopBuy(goodsId: number, num: number, shop: ShopType): void {
    this.#buy(shop, { goodsId, num });
  }

  /** Buys from the shop behind the quick-buy window. */
  systemShopBuy(goodsId: number, num: number, onDone?: () => void): void {
    this.#buy(ShopType.SystemShop, { goodsId, num }, onDone);
  }

  #buy(shop: ShopType, purchase: Purchase, onDone?: () => void): void {
    this.request(PURCHASES[shop], purchase, ({ awards, ...record }) => {
      Object.assign(this.#shops.value, record);
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(ShopEvents.ShopBuyEvent);
      onDone?.();
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    shopService: ShopService;
  }
}
registerService('shopService', ShopService, { place: 28 });
