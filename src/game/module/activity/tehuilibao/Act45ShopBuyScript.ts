/*
 * Lets the player pick a count of one discount-shop good and orders it. `prepare` looks up the row
 * that the later methods read, `onEnable` draws it and watches the activity data, and `order`
 * sends the purchase. `order` does not close the window itself; the watcher does, once the units
 * left have changed.
 */
import type { Act45Define } from '@/config/rows/activityTypes';
import type { ItemRef } from '@/core/const/items';
import type { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BuyPopupBase } from '../../common/BuyPopupBase';
import { listenToActivities } from '../follow';
import { unitsLeft } from './ZksdItemScript';

interface DiscountBuyArgs {
  actId: number;
  act45Id: number;
  buyCb?: () => void;
}

/** Buys so many of a good of the discount shop. */
export class Act45ShopBuyScript extends BuyPopupBase<DiscountBuyArgs> {
  cancelButton = node(Node);

  #good!: Act45Define;

  /**
   * The other methods read `#good` unchecked, so they must not run after this has returned false.
   */
  protected override prepare({ act45Id }: DiscountBuyArgs): boolean {
    const good = ServiceCenter.cfgService.activityContainer.getAct45Define(act45Id);
    if (good) this.#good = good;
    return good !== undefined;
  }

  override onEnable(): void {
    this.onClick(this.cancelButton, this.close);
    this.showItem(this.#good.goods);
    this.setCount(1);
    // As in the other shops, a purchase closes it, whichever of its windows has asked.
    const left = unitsLeft(this.#good);
    // `left` stays as it was on opening: 5 units dropping to 3 closes the window, and so does the
    // end of the activity.
    listenToActivities(this, () => {
      const isOpen = ServiceCenter.activityService.activityIsOpenByActId(this.args.actId);
      if (!isOpen || unitsLeft(this.#good) !== left) this.close();
    });
  }

  protected get unitPrice(): ItemRef {
    return this.#good.cfgData.cost;
  }

  /**
   * A step up stops at the units left: 4 + 10 with 6 left gives 6. A step down that would reach 0
   * or less is ignored, so 5 - 10 stays 5.
   */
  protected stepped(count: number, step: number): number {
    if (step > 0) return Math.min(count + step, unitsLeft(this.#good));
    return count + step > 0 ? count + step : count;
  }

  protected async order(count: number): Promise<void> {
    const { actId, act45Id, buyCb } = this.args;
    if (await ServiceCenter.activityService.activityAct45Buy(actId, act45Id, count)) buyCb?.();
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.Act45ShopBuyView]: DiscountBuyArgs;
  }
}
