/*
 * Shows a lot from the market goods in the bag, with a countdown and the date of its end. The `id`
 * in the arguments is the lot's uid, by which the lot is looked up; the card itself gets an item
 * built from the lot's material id. The button closes this view and opens the one in which the lot
 * is used.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { ItemCardBase } from '../material/ItemCardBase';
import { ItemStoryScript } from '../material/ItemStoryScript';
import type { PackageItemArgs } from './PackageItemShowView';

/** A lot, and how long it may still be put up for sale. */
export class PackageMarketItemShowScript extends ItemCardBase<PackageItemArgs> {
  story = node(ItemStoryScript);
  labelLeft = node(CountdownScript);
  labelEnd = node(Label);
  btnUse = node(Node);

  /**
   * Undefined once the lot is gone, so `describe`, which relies on the lot, may run only while
   * this finds one.
   */
  protected get item(): ItemRef | undefined {
    const lot = this.#lot;
    return lot ? { t: MaterialType.Market, id: lot.materialId, n: 1 } : undefined;
  }

  protected describe(define: ItemDefine): void {
    const { endTime, materialId, uid } = this.#lot!;
    this.story.show(define);
    this.labelLeft.until(endTime);
    this.labelEnd.text = `${LANG('time.timeOut')}:${ServerTimeUtil.formatDate(endTime, 'M月d日h时m分')}`;
    // The handler uses the ids read above, so it needs no second lookup after the view has closed.
    this.onClick(this.btnUse, () => {
      this.close();
      LocationUtil.shared.showLocationView(LocationIds.Market.MarketUseTips, { id: materialId, uid });
    });
  }

  get #lot() {
    return ServiceCenter.marketService.getUserMarketItem(this.args.info.id);
  }
}
