import { node, Script, timers } from '@/engine';
import { TabsScript } from '../kit/TabsScript';
import { WudaohuiTabBaseScript } from './WudaohuiTabBaseScript';

/** The four pages of a running edition. */
export class WudaohuiBattleMainScript extends Script {
  subTabs = node(TabsScript);

  /** The pages are enabled after their parent. */
  override onEnable(): void {
    timers.later(this, this.updateView);
  }

  updateView(): void {
    this.subTabs.open(this.subTabs.index, () => this.subTabs.page(WudaohuiTabBaseScript)?.updateView());
  }
}
