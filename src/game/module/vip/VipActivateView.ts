/*
 * Lists the benefits of the free card and uses it on a tap, closing at once without awaiting an
 * answer.
 */
import { Node, node, nodes, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showBenefits } from './showBenefits';

/** The free card, which gives the first VIP level. */
export class VipActivateView extends ViewScriptBase {
  lines = nodes(RichText, 6);
  btnActivate = node(Node);

  override onAwake(): void {
    // Six lines match the six number words in showBenefits; a seventh would ask for
    // "vip.undefined".
    showBenefits(this.lines, 'vip');
    this.onClick(this.btnActivate, () => {
      ServiceCenter.vipTaskService.useVipTaskCard();
      this.close();
    });
  }

  override getGuideNode(): Node {
    return this.btnActivate;
  }
}
