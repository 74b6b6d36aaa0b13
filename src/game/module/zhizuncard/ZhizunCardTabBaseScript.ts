import type { RechargeType } from '@/core/const/trade/shop';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Button, node, nodes, RichText, Script } from '@/engine';
import type { RechargeInfo } from '@/services/recharge/RechargeInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showBenefits } from '../vip/showBenefits';

export interface CardFace {
  type: RechargeType;
  /** The prefix of the keys of its lines. */
  texts: string;
  isOwned: boolean;
  canClaim: boolean;
  claim(): void;
}

/** A tab of the card window: the card's benefits, and one button that buys it or claims what it pays. */
export abstract class ZhizunCardTabBaseScript extends Script {
  lines = nodes(RichText);
  btnCard = node(Button);

  protected abstract get card(): CardFace;

  protected get product(): RechargeInfo | undefined {
    return ServiceCenter.rechargeService.getRechargeInfosByType(this.card.type)[0];
  }

  override onAwake(): void {
    showBenefits(this.lines, this.card.texts);
    this.onClick(this.btnCard, this.#press);
  }

  override onEnable(): void {
    // A claim changes the card's record too.
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PropertyChange, this.refreshView);
  }

  refreshView(): void {
    const { isOwned, canClaim } = this.card;
    const claimCaption = canClaim ? LANG('zhizun.get') : LANG('zhizun.geted');
    this.btnCard.visible = isOwned || !!this.product;
    this.btnCard.caption = isOwned ? claimCaption : LANG('common.yuan', this.product?.rmb ?? 0);
    this.btnCard.grey = isOwned && !canClaim;
  }

  #press(): void {
    const { card, product } = this;
    if (card.canClaim) card.claim();
    if (card.isOwned || !product) return;
    const { rechargeId } = product;
    ServiceCenter.rechargeService.playerRechargeOrder(rechargeId, { rechargeId });
  }
}
