import { CustomListEvents } from '@/core/events/CustomListEvents';
import { ObjectUtil } from '@/core/util/ObjectUtil';
import { loader, type Node, Slice, type Template, timers, tweens } from '@/engine';
import type { ListItemBase } from './ListItemBase';
import { ListPanelBase } from './ListPanelBase';
import { PlacedItems } from './PlacedItems';

const SLIDE_OUT_MS = 200;
const CLOSE_GAP_MS = 300;
const SIZE_STEP_MS = 200;

/**
 * A column, row or grid in a scroll panel, of which only the visible items exist; they come from the pool and
 * go back to it. A window declares `rows = node(CustomListScript<Row>)` and calls `setParam`, also before it shows.
 */
export class CustomListScript<Data = unknown> extends ListPanelBase {
  itemPrefab: Template | undefined;
  /** Path of a prefab that is loaded with the data and then replaces `itemPrefab`. */
  itemPreRes = '';
  /** Pool sign of the items; by default the prefab's path. */
  sign = '';
  selectType: 'single' | 'multiple' | 'none' | '' = 'single';
  /** Most items selected at once in multiple mode; 0 is no limit. */
  selectMax = 0;
  renderContainers: Node[] = [];
  itemStyle: number | undefined;

  #listData: readonly Data[] = [];
  #isDeepClone = false;
  #selected = new Set<number>();
  readonly #items = new PlacedItems<Data>();
  #selectHandler: ((index: number, data: Data) => void) | undefined;
  #loadingPrefab = false;
  /** Its slice was over before all items in the window stood. */
  #isUnfinished = false;
  #slidingOut: ListItemBase<Data> | undefined;
  #waitingSize: { index: number; size: number } | undefined;

  // ---- data

  /** Shows new data from scratch. The array stays the window's own unless `clone` asks for a deep copy. */
  setParam(list: readonly Data[] | undefined, clone = false): void {
    if (!list || this.destroyed) return;
    this.#clear();
    this.#isDeepClone = clone;
    this.slots.changeHeightMap.clear();
    this.#setData(list);
    if (this.itemPreRes) void this.#loadPrefab();
    else this.refreshView();
  }

  /** Shows new data in the items that are there. */
  updateView(list: readonly Data[] | undefined): void {
    if (!list || this.destroyed) return;
    this.#endMoves();
    for (const item of this.#items.all) {
      if (item.itemIndex >= list.length) this.#recycle(item);
    }
    this.#selected.clear();
    this.#setData(list);
    this.refreshView(true);
  }

  getDataSource(): readonly Data[] {
    return this.#listData;
  }

  protected get count(): number {
    return this.#listData.length;
  }

  getDataByIndex(index: number): Data | undefined {
    return this.#listData[index];
  }

  #setData(list: readonly Data[]): void {
    this.#listData = this.#isDeepClone ? ObjectUtil.simpleCopy(list) : list;
    this.sizeContent();
  }

  async #loadPrefab(): Promise<void> {
    this.#loadingPrefab = true;
    const prefab = await loader.load<Template>(this.itemPreRes);
    // Disabling the list ends its wait.
    if (this.destroyed || !this.#loadingPrefab) return;
    this.#loadingPrefab = false;
    this.itemPrefab = prefab ?? this.itemPrefab;
    this.refreshView();
  }

  // ---- items

  /** Recycles what has left the window and places what has come into it; `force` feeds the others anew. */
  refreshView(force = false): void {
    // Data and items disagree about their indices until a removal has ended, and that refreshes by itself.
    if (this.#slidingOut || this.#loadingPrefab) return;
    for (const item of this.#items.all) {
      if (!this.isInWindow(item.itemIndex)) this.#recycleScrolledOut(item);
      else if (force) this.#feedAgain(item);
    }
    this.#placeMissing();
    this.node.send(CustomListEvents.CustomListRefresh, this);
  }

  updateItems(): void {
    for (const item of this.#items.all) item.updateItem();
  }

  getItemByIndex(index: number): Node | undefined {
    return this.#itemAt(index)?.node;
  }

  getItemListScriptByIndex(index: number): ListItemBase<Data> | undefined {
    return this.#itemAt(index);
  }

  setItemPrefab(prefab: Template): void {
    this.itemPrefab = prefab;
  }

  setItemStyle(style: number): void {
    this.itemStyle = style;
    for (const item of this.#items.all) item.setItemStyle(style);
    this.updateItems();
  }

  getItemStyle(): number | undefined {
    return this.itemStyle;
  }

  /** On a slow device the rest comes with the next frames; whoever asks for an item gets it at once. */
  #placeMissing(slice: Pick<Slice, 'isOver'> = new Slice()): void {
    const prefab = this.itemPrefab;
    this.#isUnfinished = false;
    if (!prefab) return;
    for (const index of this.slots.indicesInWindow(
      this.#listData.length,
      this.windowStart,
      this.panelLength,
    )) {
      if (this.#items.get(index)) continue;
      this.#isUnfinished = slice.isOver;
      if (this.#isUnfinished) return;
      this.#place(index, prefab);
    }
  }

  #itemAt(index: number): ListItemBase<Data> | undefined {
    if (!this.#items.get(index)) this.#finishPlacing({ isOver: false });
    return this.#items.get(index);
  }

  #finishPlacing(slice?: Pick<Slice, 'isOver'>): void {
    if (this.#isUnfinished && !this.#slidingOut) this.#placeMissing(slice);
  }

  #place(index: number, prefab: Template): void {
    const item = this.#items.take(index, prefab, this.sign || prefab.path);
    if (this.itemWidth && this.itemHeight) item.node.setSize(this.itemWidth, this.itemHeight);
    item.node.position.copyFrom(this.slots.position(index));
    item.setSelected(false);
    item.setRenderContainers(this.renderContainers);
    item.setItemStyle(this.itemStyle);
    if (this.#selected.has(index)) item.setSelected(true);
    item.setParam(this.#listData[index], index);
    item.node.visible = true;
    this.containerBox.addChild(item.node);
    if (this.selectType !== 'none') this.onClick(item.getTouchNode(), this.#onItemClick, item);
  }

  #feedAgain(item: ListItemBase<Data>): void {
    const index = item.itemIndex;
    if (this.#selected.has(index)) item.setSelected(true);
    item.setParam(this.#listData[index], index);
    item.updateItem();
  }

  #recycleScrolledOut(item: ListItemBase<Data>): void {
    if (this.slots.changeHeightMap.get(item.itemIndex)) this.recoverItemSize();
    this.#recycle(item);
  }

  #recycle(item: ListItemBase<Data>): void {
    // The next list to take it from the pool expects it folded.
    if (this.slots.changeHeightMap.get(item.itemIndex)) item.recoverItemSize();
    if (item !== this.#slidingOut) item.recover();
    item.getTouchNode().offClick(this);
    this.#items.giveBack(item);
  }

  #clear(): void {
    this.#isUnfinished = false;
    this.#stepWaitingSize();
    this.#endRemoval();
    for (const item of this.#items.all) this.#recycle(item);
    this.#selected.clear();
  }

  // ---- selection

  /** `handler` hears every click on an item, before the selection changes, until the list is disabled. */
  setSelectHandler(handler: (index: number, data: Data) => void): void {
    this.#selectHandler = handler;
  }

  setSelectMax(count: number): void {
    this.selectMax = count;
  }

  /** Selects by code. An index without an item is only recorded, and shows once it is scrolled to. */
  selectItem(index: number, fire = true): Node | undefined {
    const item = this.#itemAt(index);
    if (item && this.#isSingle) this.#select(item, fire);
    else this.#mark(index, true);
    return item?.node;
  }

  clearSelectItem(index: number): Node | undefined {
    this.#mark(index, false);
    return this.getItemByIndex(index);
  }

  clearAllSelectItem(): void {
    for (const index of this.#selected) this.#mark(index, false);
  }

  getSelectedIndexs(): number[] {
    return [...this.#selected].sort((a, b) => a - b);
  }

  getSelectedDatas(): Data[] {
    return this.getSelectedIndexs()
      .filter(index => index < this.#listData.length)
      .map(index => this.#listData[index]);
  }

  get #isSingle(): boolean {
    return this.selectType === 'single' || !this.selectType;
  }

  #onItemClick(item: ListItemBase<Data>): void {
    // During a slide the window's array is already shorter, so the item's index would name another entry.
    if (!this.#slidingOut) this.#select(item, true);
  }

  #select(clicked: ListItemBase<Data>, fire: boolean): void {
    if (clicked === this.#slidingOut) return;
    const index = clicked.itemIndex;
    if (fire) this.#selectHandler?.(index, this.#listData[index]);
    // The handler may have given the list new data, or closed its window.
    if (!this.#items.get(index)?.selectEnabled) return;
    if (this.#isSingle) {
      this.#selected = new Set([index]);
      for (const item of this.#items.all) item.setSelected(item.itemIndex === index);
    } else if (this.#selected.has(index)) {
      this.#mark(index, false);
    } else if (this.selectMax === 0 || this.#selected.size < this.selectMax) {
      this.#mark(index, true);
    }
  }

  #mark(index: number, selected: boolean): void {
    if (selected) this.#selected.add(index);
    else this.#selected.delete(index);
    this.#items.get(index)?.setSelected(selected);
  }

  // ---- removal and size changes

  /** Slides a placed item out and closes the gap. Unless the list holds a copy, the window removes the entry. */
  removeItemByIndex(index: number): void {
    const item = this.#itemAt(index);
    if (!item || item === this.#slidingOut) return;
    this.#endMoves();
    this.#slidingOut = item;
    item.recover();
    tweens.to(item.node, { x: -item.node.width }, SLIDE_OUT_MS, { done: () => this.#closeGap() });
  }

  /** Makes room under one item; a row that is open already folds first. */
  changeItemSizeByIndex(index: number, size: number): void {
    if (this.slots.horizontal) return;
    this.#waitingSize = { index, size };
    const expanded = this.slots.expandedIndex;
    if (expanded === undefined) {
      this.#stepWaitingSize();
      return;
    }
    this.#stepSize(expanded, 0);
    timers.once(this, SIZE_STEP_MS, this.#stepWaitingSize);
  }

  /** Folds the open row at once, and forgets the selection that opened it. */
  recoverItemSize(): void {
    const { changeHeightMap, expandedIndex } = this.slots;
    if (changeHeightMap.size === 0) return;
    for (const index of changeHeightMap.keys()) changeHeightMap.set(index, 0);
    this.sizeContent();
    this.#selected.clear();
    if (expandedIndex === undefined) return;
    this.#moveToSlots(0);
    this.#items.get(expandedIndex)?.recoverItemSize();
  }

  #closeGap(): void {
    this.#endRemoval();
    this.#moveToSlots(CLOSE_GAP_MS);
    this.#placeMissing();
  }

  #endRemoval(): void {
    const item = this.#slidingOut;
    if (!item) return;
    const removed = item.itemIndex;
    this.#recycle(item);
    this.#slidingOut = undefined;
    if (this.#isDeepClone) this.#listData = this.#listData.toSpliced(removed, 1);
    this.#items.closeGap(removed);
    this.slots.closeGap(removed);
    this.#selected.delete(removed);
    this.#selected = new Set([...this.#selected].map(index => (index > removed ? index - 1 : index)));
    this.sizeContent();
  }

  #stepWaitingSize(): void {
    const waiting = this.#waitingSize;
    this.#waitingSize = undefined;
    timers.clear(this, this.#stepWaitingSize);
    if (waiting) this.#stepSize(waiting.index, waiting.size);
  }

  #stepSize(index: number, size: number): void {
    this.slots.changeHeightMap.set(index, size);
    this.sizeContent();
    this.#moveToSlots(this.#items.get(index) ? SIZE_STEP_MS : 0);
    // A row that folds lets others into the window.
    if (!this.#slidingOut) this.#placeMissing();
  }

  /** Brings a removal or size change that is under way to its end, at once. */
  #endMoves(): void {
    this.#stepWaitingSize();
    this.#endRemoval();
    this.#moveToSlots(0);
  }

  #moveToSlots(ms: number): void {
    for (const item of this.#items.all) {
      if (item === this.#slidingOut) continue;
      const slot = this.slots.position(item.itemIndex);
      tweens.clear(item.node);
      if (ms > 0) tweens.to(item.node, slot, ms);
      else item.node.position.copyFrom(slot);
    }
  }

  // ---- life

  override onEnable(): void {
    this.listen(this.getList(), 'resize', this.#onPanelResize);
    // Data given before the window showed was laid out for a panel that may have grown since.
    if (this.#items.all.length > 0) this.#placeMissing();
  }

  override onUpdate(): void {
    this.#finishPlacing();
    super.onUpdate();
  }

  override onDisable(): void {
    this.#waitingSize = undefined;
    this.#loadingPrefab = false;
    this.#clear();
    this.#selectHandler = undefined;
    if (this.itemPreRes) loader.release(this.itemPreRes);
  }

  #onPanelResize(): void {
    this.refreshView();
  }
}
