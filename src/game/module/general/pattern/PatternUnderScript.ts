import { type Node, node, Script } from '@/engine';
import { TabsScript } from '../../kit/TabsScript';
import { PatternPackageScript } from './PatternPackageScript';
import { PatternTabBaseScript } from './PatternTabBaseScript';
import type { PatternWearer } from './PatternWearer';

const BAG = 1;

/** The two pages under the slots: totals and bag. */
export class PatternUnderScript extends Script {
  tabs = node(TabsScript);

  updateData(wearer: PatternWearer): void {
    this.tabs.open(this.tabs.index, () => this.tabs.page(PatternTabBaseScript)?.refreshView(wearer));
  }

  /** The way to the first spare pattern: the bag's tab, and then its first cell. */
  getGuideNode(): Node | undefined {
    return this.tabs.index === BAG
      ? this.tabs.page(PatternPackageScript)?.grid.getItemByIndex(0)
      : this.tabs.buttons[BAG];
  }
}
