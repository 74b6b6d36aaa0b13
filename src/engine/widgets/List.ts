import type { Node } from '../Node';
import { reflow } from '../node/reflow';
import { defineNodeKind } from '../nodeKinds';
import type { Template } from '../Template';
import { Panel } from './Panel';

/**
 * A short list with a cell for every item. The cells are the children it was given, and further ones made of
 * `itemPrefab`; they stand in rows of `columns`. It sends "select" with the index when the selection changes.
 */
export class List<T = unknown> extends Panel {
  itemPrefab: Template | undefined;
  columns = 1;
  /** With paging: rows of one page. The pages lie side by side. */
  rows = 0;
  gapX = 0;
  gapY = 0;
  /** Whether a click on a cell selects it. */
  selectable = false;
  /** Draws an item into its cell. */
  render: ((cell: Node, index: number) => void) | undefined;

  #items: readonly T[] = [];
  #selectedIndex = -1;

  get items(): readonly T[] {
    return this.#items;
  }
  set items(items: readonly T[]) {
    this.#items = items;
    if (this.#selectedIndex >= items.length) this.#selectedIndex = -1;
    this.refresh();
  }

  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    const before = this.#selectedIndex;
    if (index === before) return;
    this.#selectedIndex = index;
    this.refreshCell(before);
    this.refreshCell(index);
    this.send('select', index);
  }

  /** Draws all items; cells beyond them are hidden. */
  refresh(): void {
    for (let count = this.nodes.length; this.itemPrefab && count < this.#items.length; count++) {
      this.addChild(this.itemPrefab.create());
    }
    this.nodes.forEach((cell, index) => {
      cell.visible = index < this.#items.length;
      if (this.selectable) cell.onClick(this, this.#choose, index);
      if (cell.visible) this.render?.(cell, index);
    });
    this.#arrange();
    reflow(this);
  }

  refreshCell(index: number): void {
    const cell = this.nodes[index];
    if (cell && index < this.#items.length) this.render?.(cell, index);
  }

  /** Pages are as wide as the list, and cells may learn their size late. */
  override layOut(): void {
    if (this.#items.length > 0) this.#arrange();
    super.layOut();
  }

  #choose(index: number): void {
    if (this.selectable) this.selectedIndex = index;
  }

  #arrange(): void {
    const cells = this.nodes;
    if (cells.length === 0) return;
    const stepX = cells[0].width + this.gapX;
    const stepY = cells[0].height + this.gapY;
    const perPage = this.rows * this.columns || cells.length;
    const columns = this.axis === 'horizontal' && !this.rows ? cells.length : this.columns;
    cells.forEach((cell, index) => {
      const place = index % perPage;
      const x = Math.floor(index / perPage) * this.width + (place % columns) * stepX;
      cell.position.set(x + cell.pivot.x, Math.floor(place / columns) * stepY + cell.pivot.y);
    });
  }
}

defineNodeKind('List', List);
