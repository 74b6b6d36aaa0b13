import { LocationIds } from '@/core/const/LocationIds';
import { BuyType } from '@/core/const/trade/market';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { costOf, nextBid } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ROW_SKINS } from '../kit/claims';
import { MarketRowBase } from './MarketRowBase';
import { purchase } from './purchase';

/** A listing to bid on or buy out. */
export class MarketQfpmItem extends MarketRowBase {
  imageRow = node(Image);
  labelPrice = node(Label);
  labelNextBid = node(Label);
  labelBidding = node(Node);
  imageOwnBids = nodes(Node, 2);
  btnBuyOut = node(Node);
  btnBid = node(Node);

  override onAwake(): void {
    this.onClick(this.btnBuyOut, () => this.#purchase(BuyType.BuyOut));
    this.onClick(this.btnBid, () => this.#purchase(BuyType.Bid));
  }

  override updateItem(): void {
    super.updateItem();
    const { offer, guest } = this.data;
    const isAhead = guest === ServiceCenter.playerService.userInfo.uid;
    this.imageRow.skin = ROW_SKINS[isAhead ? 'ready' : 'open'];
    this.labelPrice.text = this.lot.price;
    this.labelNextBid.text = nextBid(this.lot, offer);
    this.labelBidding.visible = offer > 0 && !isAhead;
    for (const mark of this.imageOwnBids) mark.visible = isAhead;
    this.btnBid.grey = isAhead;
  }

  #purchase(type: BuyType): unknown {
    const { marketService } = ServiceCenter;
    const { goodsUid: uid, offer } = this.data;
    const cost = costOf(this.lot, offer, type);
    if (marketService.getMineGoodsList().some(own => own.goodsUid === uid)) {
      Tips.shared.showTips(LANG('market.buyself'));
    } else if (marketService.completeTips) {
      return purchase(uid, type, cost);
    } else {
      LocationUtil.shared.showLocationView(LocationIds.Market.MarketTips, {
        cost,
        name: this.lot.name,
        type,
        uid,
      });
    }
  }
}
