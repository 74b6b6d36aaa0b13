/*
 * Shows one filter's share of the goods that the market service holds. Taps on a filter redraw the
 * list at once, while MarketRefresh and refresh only ask the service for a market; the rows follow
 * when MyMarketRefresh arrives.
 */
import { MarketFilter, type MarketType } from '@/core/const/trade/market';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node, nodes } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MarketTabBase } from './MarketTabBase';

const FILTER_NAMES = ['common.all', 'common.equip', 'common.other'];

/** The listings of one market. */
export class MarketAll extends MarketTabBase {
  btnFilter = node(Button);
  boxMenu = node(Node);
  filters = nodes(Node, 3);

  #filter = MarketFilter.All;

  override onAwake(): void {
    this.onFirstClick(this.btnFilter, () => {
      this.boxMenu.visible = !this.boxMenu.visible;
    });
    // A label's index serves as the filter's value and picks its caption from FILTER_NAMES, so all
    // of them must keep one order.
    for (const [filter, label] of this.filters.entries()) this.onClick(label, () => this.#choose(filter));
  }

  override onEnable(): void {
    const { marketService } = ServiceCenter;
    // Rows must know the player's own listings before they can be tapped.
    this.listen(marketService, MarketServiceEvents.MarketChange, () => marketService.mineMarket());
    this.listen(marketService, MarketServiceEvents.MyMarketRefresh, this.#fill);
    this.listen(marketService, MarketServiceEvents.MarketRefresh, () =>
      marketService.showMarket(marketService.ctype),
    );
    // A page that is enabled again keeps its last filter, but starts with the menu closed and the
    // list at its top.
    this.#choose(this.#filter);
  }

  refresh(marketType: MarketType): void {
    ServiceCenter.marketService.showMarket(marketType);
  }

  #choose(filter: MarketFilter): void {
    this.#filter = filter;
    this.boxMenu.visible = false;
    this.btnFilter.caption = LANG(FILTER_NAMES[filter]);
    this.#fill();
    this.list.scrollToItem(0);
  }

  #fill(): void {
    this.list.updateView(ServiceCenter.marketService.getGoodsList(this.#filter));
  }
}
