/*
 * Lists how often each offer was bought and sends the purchases. One record, queried at start,
 * holds a field for each shop that keeps counts. The buying functions come from one private
 * factory, which merges a reply into that record and then tells the listeners. The limits are
 * worked out from the same record, so a count is current once its reply is merged.
 */
import type { ShopDefine } from '@/config/rows/shop';
import type { ItemRef } from '@/core/const/items';
import { ShopType } from '@/core/const/trade/shop';
import { ShopEvents } from '@/core/events/trade/ShopEvents';
import { Tips } from '@/core/Tips';
import { msgShop } from '@/generated/messages';
import { DayTurn, ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';
import { PURCHASES, RECORD_FIELDS } from './shops';

/** What the player has bought in each shop. */
export class ShopService extends ServiceBase {
  readonly #shops = this.startRecord(msgShop.CSShopQuery, DayTurn.Reset);

  /** An offer is named by the id of its row in the shop's table. */
  readonly couponsShopBuy = this.#buyerIn(ShopType.CouponsShop);
  readonly discountShopBuy = this.#buyerIn(ShopType.DiscountShop);
  readonly honorShopBuy = this.#buyerIn(ShopType.HonorShop);
  readonly soulShopBuy = this.#buyerIn(ShopType.SoulShop);
  readonly gangsShopBuy = this.#buyerIn(ShopType.GangsShop);
  readonly systemShopBuy = this.#buyerIn(ShopType.SystemShop);
  readonly act15ShopBuy = this.#buyerIn(ShopType.Act15Shop);
  readonly lingxiaoShopBuy = this.#buyerIn(ShopType.LingxiaoShop);
  readonly sumerutowerShopBuy = this.#buyerIn(ShopType.XumiShop);

  /**
   * For callers that hold the shop as a value. A shop without a purchase request sends nothing,
   * and the promise resolves to undefined.
   */
  async shopBuy(offerId: number, num: number, shop: ShopType) {
    return shop in PURCHASES ? this.#buyerIn(shop)(offerId, num) : undefined;
  }

  getShopInfo() {
    return {
      couponsShopInfo: this.#recordOf(ShopType.CouponsShop),
      discountShopInfo: this.#recordOf(ShopType.DiscountShop),
      honorShopInfo: this.#recordOf(ShopType.HonorShop),
      soulShopInfo: this.#recordOf(ShopType.SoulShop),
      gangsShopInfo: this.#recordOf(ShopType.GangsShop),
      act15shopInfo: this.#recordOf(ShopType.Act15Shop),
      lingxiaoShopInfo: this.#recordOf(ShopType.LingxiaoShop),
    };
  }

  /** How often an offer may still be bought; infinite where it has no limit. */
  getLeft({ type, shopId, goodsDefine }: ShopDefine): number {
    const { limit } = goodsDefine.cfgData;
    if (limit === 0 || !(type in RECORD_FIELDS)) return Infinity;
    // With a limit of 5 and 3 bought, 2 are left; with 7 bought the result is 0, not -2.
    return Math.max(0, limit - (this.#recordOf(type).goodsDict[shopId] ?? 0));
  }

  /** A shop whose record is absent has had no purchases. */
  #recordOf(shop: ShopType): { goodsDict: Readonly<Record<number, number>> } {
    // A shop without a field name also ends at the empty record, as the lookup then finds nothing.
    return this.#shops.value[RECORD_FIELDS[shop]!] ?? { goodsDict: {} };
  }

  #buyerIn(shop: ShopType) {
    const keep = ({ awards, ...record }: { awards: readonly ItemRef[] }) => {
      // The awards are split off first, so that they don't land in the record. Fields that the
      // reply lacks keep their values, and the merge precedes the event so that listeners read the
      // new counts.
      Object.assign(this.#shops.value, record);
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(ShopEvents.ShopBuyEvent);
    };
    return (goodsId: number, num: number) =>
      this.ask(PURCHASES[shop], { goodsId, num }, keep, ['offer', shop, goodsId]);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    shopService: ShopService;
  }
}
registerService('shopService', ShopService, { place: 28 });
