import { node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';

/** The sect war's page of scores. */
export class JZLXScoreRankScript extends Script {
  panelList = node(CustomListScript);

  #filled = false;

  /** Only the first call counts, so that changing tabs keeps the list where it was scrolled to. */
  updateView(rows: readonly object[]): void {
    if (this.#filled) return;
    this.#filled = true;
    this.panelList.setParam(rows);
  }
}
