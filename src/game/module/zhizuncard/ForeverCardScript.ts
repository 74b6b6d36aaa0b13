/*
 * Adds to the common card tab the parts of the card with weekly pay: what it gives at once, what
 * it pays each week, and boxes for buying or claiming. The base class handles the button, and
 * reads everything it needs from the card getter.
 */
import type { ItemRef } from '@/core/const/items';
import { RechargeType } from '@/core/const/trade/shop';
import { Node, node, nodes } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { type CardFace, ZhizunCardTabBaseScript } from './ZhizunCardTabBaseScript';

/** The forever card, which pays every week. */
export class ForeverCardScript extends ZhizunCardTabBaseScript {
  boxPurchase = node(Node);
  boxClaim = node(Node);
  iconAtOnce = node(MaterialIconSimpleScript);
  iconsWeekly = nodes(MaterialIconSimpleScript, 2);

  /**
   * Built anew at each reading, so ownership and claim state are current and need no updating
   * here.
   */
  protected get card(): CardFace {
    const { playerService } = ServiceCenter;
    return {
      type: RechargeType.YongHeng,
      texts: 'yhzf',
      isOwned: playerService.userInfo.hasZhufu(),
      canClaim: playerService.isForeverCanRecieve(),
      claim: () => playerService.claimYhzf(),
    };
  }

  override refreshView(): void {
    super.refreshView();
    // Exactly one of the two boxes shows, depending on ownership.
    this.boxClaim.visible = this.card.isOwned;
    this.boxPurchase.visible = !this.card.isOwned;
    show(this.iconAtOnce, this.product?.reward[1]);
    // Both weekly icons show the same item, the first of the configured list.
    for (const icon of this.iconsWeekly)
      show(icon, ServiceCenter.cfgService.vipTaskContainer.getEternal()?.zhaohuan[0]);
  }
}

/**
 * A missing product or config row empties the icon instead of leaving an earlier item in it.
 */
function show(icon: MaterialIconSimpleScript, item: ItemRef | undefined): void {
  if (item) icon.updataView(item);
  else icon.showEmpty();
}
