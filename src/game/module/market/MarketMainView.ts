/*
 * Opens the tabs of the market window and has the page of the chosen tab refresh itself. Each
 * change of tab passes through #showTab, which sends a player without a sect back from the sect's
 * tab.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { MarketTabBase } from './MarketTabBase';

export interface MarketArgs {
  tab?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Market.MarketMainView]: MarketArgs;
  }
}

const SECT_TAB = 1;

/** The market of the server, that of the sect, and the player's own listings. */
export class MarketMainView extends ViewScriptBase<MarketArgs> {
  tabs = node(TabsScript);

  /**
   * The last tab that was let through. It starts at 0, so opening straight at a refused sect tab
   * leads to tab 0.
   */
  #shown = 0;

  override onEnable(): void {
    this.tabs.open(this.args.tab, tab => this.#showTab(tab));
  }

  protected override guideNodes() {
    return { 100: this.btnClose };
  }

  #showTab(tab: number): void {
    if (tab === SECT_TAB && !ServiceCenter.sectService.getUserSectInfo().sect) {
      Tips.shared.showTips(LANG('sect.sectdes1'));
      this.tabs.show(this.#shown);
      return;
    }
    this.#shown = tab;
    // Tabs count from 0 and market types from 1: tab 2 refreshes with 3.
    this.tabs.page(MarketTabBase)?.refresh(tab + 1);
  }
}
