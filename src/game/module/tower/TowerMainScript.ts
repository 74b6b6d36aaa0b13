/*
 * Opens the tower window at the tab asked for and has the page of that tab refresh itself. The
 * pages share one base class, so the window can treat them alike without knowing which tower it
 * shows.
 */
import { TowerTab } from '@/core/const/adventure/tower';
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { StarTowerEnterScript } from './StarTowerEnterScript';
import { TongTianTowerEnterScript } from './TongTianTowerEnterScript';
import { TowerEnterBaseScript } from './TowerEnterBaseScript';

export interface TowerMainArgs {
  tab?: TowerTab;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Tower.TowerMainView]: TowerMainArgs;
  }
}

/** The three towers, a tab each. */
export class TowerMainScript extends ViewScriptBase<TowerMainArgs> {
  tabs = node(TabsScript);

  override onEnable(): void {
    // The page is looked up by its base class, so a tab whose page carries no such script would
    // fail here.
    this.tabs.open(this.args.tab, () => this.tabs.page(TowerEnterBaseScript)!.refreshView());
  }

  override close(): void {
    // The flag lives in the service and would outlast the window if it were not cleared.
    ServiceCenter.tongTianTowerService.isAutoFight = false;
    super.close();
  }

  /**
   * Both page lookups are asserted, so the tongtian and star pages must exist when this is called.
   */
  protected override guideNodes() {
    return {
      0: this.tabs.buttons[TowerTab.TongTian],
      1: this.tabs.buttons[TowerTab.Star],
      2: this.btnClose,
      3: this.tabs.page(TongTianTowerEnterScript, TowerTab.TongTian)!.btnStart,
      4: this.tabs.page(StarTowerEnterScript, TowerTab.Star)!.btnStart,
    };
  }
}
