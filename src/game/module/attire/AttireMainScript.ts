import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { TabsScript } from '../kit/TabsScript';
import { AttireTabBaseScript } from './AttireTabBaseScript';

export interface AttireArgs {
  tab?: AttireTab;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Attire.AttireMainView]: AttireArgs;
  }
}

const CLOSE_NODE = 100;

/** Titles, weapon looks, clothes, suits, and the decomposing of their fragments. */
export class AttireMainScript extends ViewScriptBase<AttireArgs> {
  tabs = node(TabsScript);

  override onEnable(): void {
    this.tabs.open(this.args.tab ?? AttireTab.Fashion, () =>
      this.tabs.page(AttireTabBaseScript)?.updateView(),
    );
  }

  /** By tab: its great button, and from another tab the way to it. */
  override getGuideNode(index: number): Node | undefined {
    if (index === CLOSE_NODE) return this.btnClose;
    return index === this.tabs.index
      ? this.tabs.page(AttireTabBaseScript)?.guideNode
      : this.tabs.buttons[index];
  }
}
