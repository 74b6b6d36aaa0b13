/*
 * Opens the copy window on the asked tab and finds the nodes that the guide points at. The state
 * of the experience copy is queried in prepare, which notes whether an ended run was reported;
 * onEnable relies on that note to lay the result window over the tabs.
 */
import { CopyTab } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { type Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ownLayerIndex } from '../expcopy/ExpCopyScript';
import { TabsScript } from '../kit/TabsScript';
import { CopyPageBase } from './CopyPageBase';

export interface CopyMainArgs {
  tab?: CopyTab;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.MaterialCopy.CopyMainView]: CopyMainArgs;
  }
}

const GUIDE = { firstLayer: 4, materialRows: 5, treasure: 20, west: 21, ownLayer: 22, close: 100 };

/** The four copies, a tab each. */
export class CopyMainScript extends ViewScriptBase<CopyMainArgs> {
  tabs = node(TabsScript);

  #hasOpenClaim = false;

  protected override async prepare(): Promise<boolean> {
    const answer = await ServiceCenter.expCopyService.expdungeonQuery();
    this.#hasOpenClaim = Boolean(answer?.ended);
    return answer !== undefined;
  }

  override onEnable(): void {
    // The callback looks the page up when it is called, so the one refreshed is the page current
    // at that moment.
    this.tabs.open(this.args.tab, () => this.tabs.page(CopyPageBase)!.refreshView());
    // The game was left before the player had chosen.
    if (this.#hasOpenClaim) LocationUtil.shared.showLocationView(LocationIds.ExpCopy.ExpCopyBattleSucView);
  }

  override getGuideNode(index: number): Node | undefined {
    const inPage = (tab: CopyTab, at = 0) => this.tabs.page(CopyPageBase, tab)!.getGuideNode(at);
    if (index === GUIDE.close) return this.btnClose;
    if (index === GUIDE.firstLayer) return inPage(CopyTab.Exp);
    if (index === GUIDE.ownLayer) return inPage(CopyTab.Exp, ownLayerIndex());
    if (index === GUIDE.treasure) return inPage(CopyTab.Treasure);
    if (index === GUIDE.west) return inPage(CopyTab.West);
    // Tab buttons come first, and an index without a button is counted as a material row from 5
    // on: index 7 gives row 2.
    return this.tabs.buttons[index] ?? inPage(CopyTab.Material, index - GUIDE.materialRows);
  }
}
