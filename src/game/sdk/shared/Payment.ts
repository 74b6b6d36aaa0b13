import { LaunchManager } from '@/core/LaunchManager';
import type { Product } from '../SdkBase';

/** One payment, in the terms that the platforms share. In development the test settings replace product and price. */
export class Payment {
  /** The order extension, which the platform hands back to the game server. */
  readonly ext: string;

  /** `order` is the JSON text of the server's order. */
  constructor(
    readonly product: Product,
    order: string,
  ) {
    this.ext = JSON.parse(order).ext;
  }

  /** The id under which a platform sells the product, unless a test id is set. */
  goodsId(own: string | number): string | number {
    return LaunchManager.instance.testItemID || own;
  }

  /** The publishers' id of the product. */
  get productId(): string {
    return String(this.goodsId(this.product.itemId || this.product.rechargeId));
  }

  get yuan(): number {
    return LaunchManager.instance.testRMB || this.product.rmb;
  }

  /** Whole, although 100 × 0.07 is not. */
  get hundredths(): number {
    return Math.round(this.yuan * 100);
  }

  /** The publisher's order id, where the extension is Base64 text of a record that holds one. */
  get orderID(): string {
    return JSON.parse(atob(this.ext)).orderID;
  }
}
