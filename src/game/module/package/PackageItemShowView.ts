/*
 * Shows one stack of the bag with its count and, where the layout has one, its story. The item
 * comes from the arguments, but the number is asked from the bag, both at the start and whenever
 * the bag changes. Subclasses extend `describe` and `showStack` and pass their request to
 * `closeAfter`.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Label, node, optional } from '@/engine';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ItemCardBase } from '../material/ItemCardBase';
import { ItemStoryScript } from '../material/ItemStoryScript';

export interface PackageItemArgs {
  info: ItemRef;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Package.PackageItemShowView]: PackageItemArgs;
    [LocationIds.Package.PackageGiftShowView]: PackageItemArgs;
    [LocationIds.Package.PackageGiftShowView2]: PackageItemArgs;
    [LocationIds.Package.PackageHeroMergeView]: PackageItemArgs;
    /** Its `id` is the lot's uid. */
    [LocationIds.Package.PackageMarketItemShowView]: PackageItemArgs;
  }
}

/** A stack of the bag. The views in which one is used build on it. */
export class PackageItemShowView extends ItemCardBase<PackageItemArgs> {
  labelCount = node(Label);
  story = optional(ItemStoryScript);

  protected get item(): ItemRef {
    return this.args.info;
  }

  /**
   * The `n` of the arguments plays no part in the label; callers such as openOwned pass 0.
   */
  protected get owned(): number {
    return MaterialUtil.getMeterialCount(this.item);
  }

  protected describe(define: ItemDefine): void {
    this.showStack();
    // Calls the subclass's showStack where there is one, so a counted view also corrects its
    // count.
    listenToBag(this, this.showStack);
    this.story?.show(define);
  }

  protected showStack(): void {
    this.labelCount.text = this.owned;
  }

  /**
   * Closes just on a truthy result. After a refusal the view stays open, and the player can try
   * again.
   */
  protected async closeAfter(use: Promise<unknown>): Promise<void> {
    if (await this.whileEnabled(use)) this.close();
  }
}
