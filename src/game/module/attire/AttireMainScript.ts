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

  /** By tab: what leads on in it, and from another tab the way to it. Where that is scrolled away, opening the window anew shows it. */
  override getGuideNode(index: number): Node | undefined {
    if (index === CLOSE_NODE) return this.btnClose;
    if (index !== this.tabs.index) return this.tabs.buttons[index];
    return this.tabs.page(AttireTabBaseScript)?.guideNode ?? this.btnClose;
  }
}
