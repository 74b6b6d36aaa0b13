/*
 * Joins the seat list with the open tab: a change of either has the current page draw the selected
 * seat. The tab callback also tells the red dot handler which tab is meant, before the page is
 * drawn. The window keeps neither seat nor tab itself, but asks the list and the tabs each time.
 */
import { JingmaiTab } from '@/core/const/equipment/meridian';
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../../../kit/TabsScript';
import { HeroHeadListScript } from '../../HeroHeadListScript';
import { GeneralVeinBase } from './GeneralVeinBase';

export interface MeridianArgs {
  tab?: JingmaiTab;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralMeridiansView]: MeridianArgs;
  }
}

/** The meridian window: the seat heads, and under them the vein or the mental arts. */
export class GeneralMeridiansMain extends ViewScriptBase<MeridianArgs> {
  tabs = node(TabsScript);
  headList = node(HeroHeadListScript);

  override onEnable(): void {
    this.headList.tabChangeCallBack = () => this.#refreshPage();
    this.tabs.open(this.args.tab, tab => {
      ServiceCenter.battleListService.battleListRedHandler.setGenerJingMaiType(tab);
      this.#refreshPage();
    });
  }

  protected override guideNodes() {
    // A page that isn't there gives undefined, which keeps its place so that later entries don't
    // move up.
    const wayOn = (tab: JingmaiTab) => this.tabs.page(GeneralVeinBase, tab)?.way;
    return [...this.tabs.buttons, this.btnClose, wayOn(JingmaiTab.JingMai), wayOn(JingmaiTab.XinFa)];
  }

  #refreshPage(): void {
    this.tabs.page(GeneralVeinBase)?.refreshVein(this.headList.selectIndex);
  }
}
