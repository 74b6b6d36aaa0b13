import { LINEUP_FACTOR, type Properties, type PropertyKey } from '@/config/rows/properties';
import type { AttireTab } from '@/core/const/lineup/attire';
import { AttireServiceEvent } from '@/core/events/lineup/AttireServiceEvent';
import { type Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AttirePlayerShowScript } from './AttirePlayerShowScript';
import { AttireTabBaseScript } from './AttireTabBaseScript';

export interface Rated {
  baseKey: readonly PropertyKey[];
  baseValue: readonly number[];
}

export const gainsOf = ({ baseKey, baseValue }: Rated): Properties =>
  Object.fromEntries(baseKey.map((key, index) => [key, baseValue[index]]));

export const shownPower = ({ baseKey, baseValue }: Rated) =>
  LINEUP_FACTOR * AttireUtil.getPower(baseValue, baseKey);

const { AttireChangeEvent, TitleChangeNotifyEevent, TitleTaskChangeNoitfyEvent } = AttireServiceEvent;

/** A tab with a list, whose chosen row is tried on above it. The list keeps its order while the window lives. */
export abstract class ListTabBase<Row extends { cfgData: { id: number } }> extends AttireTabBaseScript {
  preview = node(AttirePlayerShowScript);
  list = node(CustomListScript<Row>);

  protected abstract readonly tab: AttireTab;
  /** Set by the first `updateView`. */
  protected chosen!: Row;

  protected abstract rows(): Row[];
  /** The row that is chosen at first; else the first is. */
  protected abstract wornId(): number | undefined;
  protected abstract tryOn(row: Row): void;
  protected abstract draw(row: Row): void;

  override onEnable(): void {
    for (const event of [AttireChangeEvent, TitleChangeNotifyEevent, TitleTaskChangeNoitfyEvent])
      this.listen(ServiceCenter.attireService, event, this.redraw);
    listenToBag(this, this.redraw);
  }

  updateView(): void {
    this.preview.updateView(this.tab);
    if (this.chosen) return;
    const rows = this.rows();
    const index = Math.max(
      0,
      rows.findIndex(row => row.cfgData.id === this.wornId()),
    );
    this.list.setParam(rows);
    this.list.setSelectHandler((_, row) => this.#choose(row));
    this.list.scrollToItemMiddle(index, 1);
    this.list.selectItem(index, false);
    this.#choose(rows[index]);
  }

  /** The button that activates, or the row that is ready for it where the chosen one isn't; none while it is scrolled away. */
  protected nextToActivate(isReady: (row: Row) => boolean, button: Node): Node | undefined {
    const ready = isReady(this.chosen) ? -1 : this.list.getDataSource().findIndex(isReady);
    return ready < 0 ? button : this.list.getItemByIndex(ready);
  }

  protected redraw(): void {
    if (!this.chosen) return;
    this.list.updateItems();
    this.draw(this.chosen);
  }

  #choose(row: Row): void {
    this.chosen = row;
    this.tryOn(row);
    this.draw(row);
  }
}
