import { type Node, Script, taps } from '@/engine';

/**
 * Stands on the root of a list's item. Most items only override `updateItem` and draw `data` there.
 * Items are pooled and fed before they are on the stage: whatever an item shows, it sets every time.
 */
export class ListItemBase<Data = unknown> extends Script {
  /** The entry it shows. */
  data!: Data;
  itemIndex = -1;
  /** A look chosen by the window; the list only hands it on. */
  itemStyle: number | undefined;
  /** Nodes shared by all items of the list, into which an item may move its parts until `recover`. */
  renderContainers: readonly Node[] = [];
  /** Whether a click may select it; the list's select handler hears the click either way. */
  selectEnabled = true;

  /** Whether its clicks only give, so that quick taps that go on are meant for the entry that moves up, too. */
  protected readonly onlyGives: boolean = false;
  /** Whether a further click takes back what the first has done, as on a drawer. */
  readonly isSwitch: boolean = false;
  #mSelected = false;

  setParam(data: Data, _index: number): void {
    if (data !== this.data && !this.onlyGives) taps.forget(this.node);
    this.data = data;
    this.updateItem();
  }

  getParam(): Data {
    return this.data;
  }

  /** Draws the entry. */
  updateItem(): void {}

  setItemIndex(index: number): void {
    this.itemIndex = index;
  }

  getItemIndex(): number {
    return this.itemIndex;
  }

  setItemStyle(style: number | undefined, refresh = false): void {
    this.itemStyle = style;
    if (refresh) this.updateItem();
  }

  getItemStyle(): number | undefined {
    return this.itemStyle;
  }

  setRenderContainers(containers: readonly Node[]): void {
    this.renderContainers = containers;
  }

  getRenderContainers(): readonly Node[] {
    return this.renderContainers;
  }

  /** An item with a highlight overrides this, and calls it. */
  setSelected(selected: boolean): void {
    this.#mSelected = selected;
  }

  getSelected(): boolean {
    return this.#mSelected;
  }

  /** The node whose click selects the item. */
  getTouchNode(): Node {
    return this.node;
  }

  /** An expanding item folds its extra content. */
  recoverItemSize(): void {}

  /** Runs before the item leaves the list. */
  recover(): void {
    this.#mSelected = false;
    this.renderContainers = [];
  }
}
