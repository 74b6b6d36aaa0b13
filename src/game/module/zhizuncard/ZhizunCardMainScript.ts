/*
 * Opens the tab named in the arguments and refreshes the card page shown there.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { TabsScript } from '../kit/TabsScript';
import { ZhizunCardTabBaseScript } from './ZhizunCardTabBaseScript';

export interface ZhizunCardArgs {
  /** 1 is the forever card. */
  tab?: number;
}

/**
 * Merged into the shared interface, so this window's arguments are type-checked under its id.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Zhizun.ZhizunCardMainView]: ZhizunCardArgs;
  }
}

/** The two paid cards, a tab each. */
export class ZhizunCardMainScript extends ViewScriptBase<ZhizunCardArgs> {
  tabs = node(TabsScript);

  override onEnable(): void {
    // The page is looked up inside the callback, and skipped if there is none.
    this.tabs.open(this.args.tab, () => this.tabs.page(ZhizunCardTabBaseScript)?.refreshView());
  }
}
