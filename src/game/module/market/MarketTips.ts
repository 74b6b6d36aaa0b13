/*
 * Asks the player to confirm an amount and keeps that amount current while the question is open.
 * It starts with the cost from the row, then asks the service about the listing and recalculates
 * from the answer. The labels and #amount change together in #show, so the purchase is sent with
 * the sum last shown.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { BuyType } from '@/core/const/trade/market';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { costOf } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';
import { purchase } from './purchase';

export interface MarketTipsArgs {
  cost: number;
  name: string;
  type: BuyType;
  /** The listing's. */
  uid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Market.MarketTips]: MarketTipsArgs;
  }
}

/** Asks before a bid or a buy-out, with the amount that holds by now. */
export class MarketTips extends ViewScriptBase<MarketTipsArgs> {
  labelQuestion = node(Label);
  labelMoney = node(Label);
  tick = node(CustomRadio);
  btnOk = node(Node);
  btnCancel = node(Node);

  #amount = 0;

  override onAwake(): void {
    this.onFirstClick(this.btnOk, this.#buy);
    this.onClick(this.btnCancel, this.#leave);
  }

  override onEnable(): void {
    const { marketService } = ServiceCenter;
    this.#show(this.args.cost);
    // Listening begins before the question goes out, so that the answer finds its listener.
    this.listen(marketService, MarketServiceEvents.MarketSearch, this.#follow);
    marketService.dispatchEvent(MarketServiceEvents.MarketRefresh);
    void marketService.goodsMarket([this.args.uid]);
  }

  #follow(): void {
    const { marketService } = ServiceCenter;
    // The answer may be that of a question about another listing, which was closed early.
    const listing = marketService.getMarketGood().find(({ goodsUid }) => goodsUid === this.args.uid);
    // Without the listing in the answer the old amount stays. If a rival has gone to 202 on a lot
    // with a buy-out price of 210, a bid now shows 210.
    if (listing)
      this.#show(costOf(marketService.getMaterialById(listing.itemCid)!, listing.offer, this.args.type));
  }

  #show(amount: number): void {
    this.#amount = amount;
    this.labelQuestion.text = LANG('market.tips', amount, this.args.name);
    this.labelMoney.text = amount;
  }

  #buy(): void {
    // An ignored tap gives undefined, and the window stays open with the tick not yet taken over.
    // Otherwise the window closes while the purchase is still under way.
    if (!purchase(this.args.uid, this.args.type, this.#amount)) return;
    ServiceCenter.marketService.completeTips = this.tick.selected;
    this.close();
  }

  #leave(): void {
    ServiceCenter.marketService.dispatchEvent(MarketServiceEvents.MarketRefresh);
    this.close();
  }
}
