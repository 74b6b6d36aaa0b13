/*
 * Draws a listing with its prices and takes the player's bid or buy-out. Both buttons end in
 * #purchase, which works out the cost, refuses the player's own listing, and then buys at once or
 * opens the question, as completeTips decides. A bid by the player who seems to lead first asks
 * the service about the listing again.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { BuyType, MarketRefusal } from '@/core/const/trade/market';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgMarket } from '@/generated/messages';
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
    this.onClick(this.btnBuyOut, () => this.#purchase(BuyType.BuyOut, this.data));
    this.onClick(this.btnBid, this.#bid);
  }

  override updateItem(): void {
    super.updateItem();
    const { offer } = this.data;
    const isAhead = leads(this.data);
    this.imageRow.skin = ROW_SKINS[isAhead ? 'ready' : 'open'];
    this.labelPrice.text = this.lot.price;
    this.labelNextBid.text = nextBid(this.lot, offer);
    this.labelBidding.visible = offer > 0 && !isAhead;
    for (const mark of this.imageOwnBids) mark.visible = isAhead;
    // The grey button has to go on taking taps, because #bid answers them with a tip or finds that
    // a rival has taken the lead.
    this.btnBid.grey = isAhead;
  }

  /** Who leads has nothing to bid, unless a rival has gone higher since the list was drawn. */
  async #bid(): Promise<unknown> {
    // Held across the wait, since the list may be redrawn meanwhile and this.data may then be
    // another listing.
    const listing = this.data;
    if (leads(listing) && (await this.whileEnabled(stillLeads(listing))))
      return Tips.shared.error(MarketRefusal.AlreadyAhead);
    return this.#purchase(BuyType.Bid, listing);
  }

  #purchase(type: BuyType, { goodsUid: uid, itemCid, offer }: msgMarket.GoodsItem): unknown {
    const { marketService } = ServiceCenter;
    const lot = marketService.getMaterialById(itemCid)!;
    const cost = costOf(lot, offer, type);
    if (marketService.getMineGoodsList().some(own => own.goodsUid === uid)) {
      Tips.shared.showTips(LANG('market.buyself'));
    } else if (marketService.completeTips) {
      return purchase(uid, type, cost);
    } else {
      // The cost comes from the offer that the row knew; the question corrects it once the service
      // has answered.
      LocationUtil.shared.showLocationView(LocationIds.Market.MarketTips, {
        cost,
        name: lot.name,
        type,
        uid,
      });
    }
  }
}

function leads({ guest }: msgMarket.GoodsItem): boolean {
  return guest === ServiceCenter.playerService.userInfo.uid;
}

async function stillLeads({ goodsUid }: msgMarket.GoodsItem): Promise<boolean> {
  const { marketService } = ServiceCenter;
  await marketService.goodsMarket([goodsUid]);
  // A listing that is absent from the answer counts as not led, so the tap goes on to #purchase.
  return marketService.getMarketGood().some(listing => listing.goodsUid === goodsUid && leads(listing));
}
