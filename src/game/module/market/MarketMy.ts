/*
 * Lists the player's own listings with the sum of their offers. A refresh only sends the question;
 * drawing waits for MyMarketRefresh.
 */
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MarketTabBase } from './MarketTabBase';

/** The player's own listings, and what they would bring if they ended now. */
export class MarketMy extends MarketTabBase {
  labelProfit = node(Label);

  override onEnable(): void {
    this.listen(ServiceCenter.marketService, MarketServiceEvents.MyMarketRefresh, this.#fill);
  }

  refresh(): void {
    ServiceCenter.marketService.mineMarket();
  }

  #fill(): void {
    const listings = ServiceCenter.marketService.getMineGoodsList();
    this.list.updateView(listings);
    // Offers of 84, 0 and 101 show 185, and an empty list shows 0.
    this.labelProfit.text = listings.reduce((sum, { offer }) => sum + offer, 0);
  }
}
