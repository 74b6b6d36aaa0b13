import { ObjectUtil } from '@/core/util/ObjectUtil';
import { Node, node, type Panel, Script, type Template, timers } from '@/engine';
import { PlacedItems } from './PlacedItems';

const GLIDE_FRAMES = 10;

/** An entry that knows how high it is. */
export interface SizedEntry {
  size: { height: number };
}

/** A column of items of different heights, the newest at its foot, of which only the visible ones exist. */
export class ChatSystemListScript<Data extends SizedEntry = SizedEntry> extends Script {
  /** By default the node this script stands on. */
  listPanel: Panel | undefined;
  containerBox = node(Node);
  itemPrefab: Template | undefined;
  /** Pool sign of the items; by default the prefab's path. */
  sign = '';
  spacingY = 10;
  top = 0;
  buttom = 0;

  #entries: readonly Data[] = [];
  /** Where each entry begins. */
  #tops: number[] = [];
  #lastValue = 0;
  readonly #items = new PlacedItems<Data>();

  /** With `keep` the shown items are fed again, and the list glides to its end rather than jump there. */
  setParam(list: readonly Data[] | undefined, keep = false, clone = false, toEnd = true): void {
    if (!list || this.destroyed) return;
    timers.clear(this, this.#glide);
    this.#entries = clone ? ObjectUtil.simpleCopy(list) : [...list];
    this.#measure();
    // An item stays with its entry, so that a new line doesn't have all the others drawn anew.
    this.#items.follow(item => this.#entries.indexOf(item.data));
    for (const item of this.#items.all) {
      item.node.y = this.#tops[item.itemIndex];
      if (keep) item.setParam(item.data, item.itemIndex);
    }
    const panel = this.getList();
    if (toEnd && keep) timers.everyFrames(this, 1, this.#glide, (panel.maximum - panel.value) / GLIDE_FRAMES);
    else if (toEnd) panel.value = panel.maximum;
    this.#render();
  }

  getList(): Panel {
    return this.listPanel ?? (this.node as Panel);
  }

  override onUpdate(): void {
    if (this.getList().value !== this.#lastValue) this.#render();
  }

  override onDisable(): void {
    timers.clear(this, this.#glide);
    this.#items.follow(() => -1);
  }

  #measure(): void {
    let y = this.top;
    this.#tops = this.#entries.map(({ size }) => {
      const top = y;
      y += size.height + this.spacingY;
      return top;
    });
    this.containerBox.height = this.#entries.length > 0 ? y - this.spacingY + this.buttom : 0;
    this.getList().layOut();
  }

  #glide(step: number): void {
    const panel = this.getList();
    panel.value += Math.max(1, Math.ceil(step));
    if (panel.value >= panel.maximum) timers.clear(this, this.#glide);
  }

  #render(): void {
    const { itemPrefab } = this;
    if (!itemPrefab) return;
    this.#lastValue = this.getList().value;
    this.#items.follow(({ itemIndex }) => (this.#isInSight(itemIndex) ? itemIndex : -1));
    for (const [index, entry] of this.#entries.entries()) {
      if (this.#items.get(index) || !this.#isInSight(index)) continue;
      const item = this.#items.take(index, itemPrefab, this.sign || itemPrefab.path);
      item.node.position.set(0, this.#tops[index]);
      item.node.height = entry.size.height;
      item.setParam(entry, index);
      this.containerBox.addChild(item.node);
    }
  }

  #isInSight(index: number): boolean {
    const y = this.#tops[index] + this.containerBox.y - this.#lastValue;
    return y >= -this.#entries[index].size.height - this.top && y <= this.getList().height + this.buttom;
  }
}
