import { CustomListEvents } from '@/core/events/CustomListEvents';
import { ObjectUtil } from '@/core/util/ObjectUtil';
import { loader, type Node, Slice, type Template, taps } from '@/engine';
import type { ListItemBase } from './ListItemBase';
import { ListMoves } from './ListMoves';
import { ListPanelBase } from './ListPanelBase';
import { ListSelection } from './ListSelection';
import { PlacedItems } from './PlacedItems';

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
  #isLoadingPrefab = false;
  /** Goes on where a slice was over before all items in the window stood. */
  #placeRest: ((slice?: Pick<Slice, 'isOver'>) => void) | undefined;
  #selectHandler: ((index: number, data: Data) => void) | undefined;
  readonly #items = new PlacedItems<Data>();
  readonly #selection = new ListSelection(this.#items);
  readonly #moves = new ListMoves(this, this.#items);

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

  /** Shows new data in the items that are there. Nothing is selected then, though the items keep their looks. */
  updateView(list: readonly Data[] | undefined): void {
    if (!list || this.destroyed) return;
    this.#moves.finish();
    for (const item of this.#items.all) {
      if (item.itemIndex >= list.length) this.#recycle(item);
    }
    this.#selection.forget();
    this.#setData(list);
    this.refreshView(true);
  }

  /** Slides a placed item out and closes the gap. Unless the list holds a copy, the window has removed the entry. */
  removeItemByIndex(index: number): void {
    const item = this.#itemAt(index);
    if (!item) return;
    this.#release(item);
    if (this.#isDeepClone) this.#listData = this.#listData.toSpliced(index, 1);
    for (const part of [this.#items, this.#selection, this.slots]) part.closeGap(index);
    this.#moves.slideOut(item);
  }

  getDataSource(): readonly Data[] {
    return this.#listData;
  }

  getDataByIndex(index: number): Data | undefined {
    return this.#listData[index];
  }

  protected get count(): number {
    return this.#listData.length;
  }

  #setData(list: readonly Data[]): void {
    this.#listData = this.#isDeepClone ? ObjectUtil.simpleCopy(list) : list;
    this.sizeContent();
  }

  async #loadPrefab(): Promise<void> {
    this.#isLoadingPrefab = true;
    const prefab = await this.whileEnabled(loader.load<Template>(this.itemPreRes));
    this.#isLoadingPrefab = false;
    this.itemPrefab = prefab ?? this.itemPrefab;
    this.refreshView();
  }

  // ---- items

  /** Recycles what has left the window and places what has come into it; `force` feeds the others anew. */
  refreshView(force = false): void {
    if (this.#isLoadingPrefab) return;
    for (const item of this.#items.all) {
      if (!this.isInWindow(item.itemIndex)) this.#recycleScrolledOut(item);
      else if (force) this.#feedAgain(item);
    }
    this.placeMissing();
    this.node.send(CustomListEvents.CustomListRefresh, this);
  }

  /** On a slow device the rest comes with the next frames; whoever asks for an item gets it at once. */
  placeMissing(slice: Pick<Slice, 'isOver'> = new Slice()): void {
    const prefab = this.itemPrefab;
    this.#placeRest = undefined;
    if (!prefab) return;
    for (const index of this.slots.indicesInWindow(this.count, this.windowStart, this.panelLength)) {
      if (this.#items.get(index)) continue;
      if (slice.isOver) {
        this.#placeRest = taps.putOff(next => this.placeMissing(next));
        return;
      }
      this.#place(index, prefab);
    }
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

  #itemAt(index: number): ListItemBase<Data> | undefined {
    if (!this.#items.get(index)) this.#placeRest?.({ isOver: false });
    return this.#items.get(index);
  }

  #place(index: number, prefab: Template): void {
    const item = this.#items.take(index, prefab, this.sign || prefab.path);
    if (this.itemWidth && this.itemHeight) item.node.setSize(this.itemWidth, this.itemHeight);
    item.node.position.copyFrom(this.slots.position(index));
    item.setSelected(false);
    item.setRenderContainers(this.renderContainers);
    item.setItemStyle(this.itemStyle);
    if (this.#selection.has(index)) item.setSelected(true);
    item.setParam(this.#listData[index], index);
    item.node.visible = true;
    this.containerBox.addChild(item.node);
    if (this.selectType === 'none') return;
    if (this.#isSingle && !item.isSwitch) this.onClick(item.getTouchNode(), this.#select, item, true);
    else this.onFirstClick(item.getTouchNode(), this.#select, item, true);
  }

  #feedAgain(item: ListItemBase<Data>): void {
    const index = item.itemIndex;
    if (this.#selection.has(index)) item.setSelected(true);
    item.setParam(this.#listData[index], index);
    item.updateItem();
  }

  #recycleScrolledOut(item: ListItemBase<Data>): void {
    if (this.slots.changeHeightMap.get(item.itemIndex)) this.recoverItemSize();
    this.#recycle(item);
  }

  #recycle(item: ListItemBase<Data>): void {
    this.#release(item);
    this.#items.giveBack(item);
  }

  #release(item: ListItemBase<Data>): void {
    item.recover();
    item.getTouchNode().offClick(this);
  }

  #clear(): void {
    this.#placeRest = undefined;
    this.#moves.drop();
    // The pool gives out first what came last, so that each entry that stays gets its item back.
    const lastFirst = this.#items.all.sort((a, b) => b.itemIndex - a.itemIndex);
    for (const item of lastFirst) this.#recycle(item);
    this.#selection.forget();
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
    if (!this.#isSingle) this.#selection.set(index, true);
    else if (item) this.#select(item, fire);
    else this.#selection.record(index);
    return item?.node;
  }

  clearSelectItem(index: number): Node | undefined {
    this.#selection.set(index, false);
    return this.getItemByIndex(index);
  }

  clearAllSelectItem(): void {
    for (const index of this.#selection.indices) this.#selection.set(index, false);
  }

  getSelectedIndexs(): number[] {
    return this.#selection.indices;
  }

  getSelectedDatas(): Data[] {
    return this.#selection.indices.filter(index => index < this.count).map(index => this.#listData[index]);
  }

  get #isSingle(): boolean {
    return this.selectType === 'single' || !this.selectType;
  }

  #select(clicked: ListItemBase<Data>, fire: boolean): void {
    const index = clicked.itemIndex;
    if (fire) this.#selectHandler?.(index, this.#listData[index]);
    // The handler may have given the list new data, or closed its window.
    if (!this.#items.get(index)?.selectEnabled) return;
    const { indices } = this.#selection;
    if (this.#isSingle) this.#selection.setOnly(index);
    else if (indices.includes(index)) this.#selection.set(index, false);
    else if (this.selectMax === 0 || indices.length < this.selectMax) this.#selection.set(index, true);
  }

  // ---- drawers

  /** Makes room under one item; a row that is open already folds first. */
  changeItemSizeByIndex(index: number, size: number): void {
    if (!this.slots.horizontal) this.#moves.makeRoom({ index, size });
  }

  /** Folds the open row at once, and forgets the selection that opened it. */
  recoverItemSize(): void {
    const { changeHeightMap, expandedIndex } = this.slots;
    if (changeHeightMap.size === 0) return;
    changeHeightMap.clear();
    this.sizeContent();
    this.#selection.forget();
    if (expandedIndex === undefined) return;
    this.#moves.toSlots(0);
    this.#items.get(expandedIndex)?.recoverItemSize();
  }

  // ---- life

  override onEnable(): void {
    this.listen(this.getList(), 'resize', this.#onPanelResize);
    // Data given before the window showed was laid out for a panel that may have grown since.
    if (this.#items.all.length > 0 && !this.#placeRest) this.placeMissing();
  }

  override onUpdate(): void {
    this.#placeRest?.();
    super.onUpdate();
  }

  override onDisable(): void {
    this.#isLoadingPrefab = false;
    this.#clear();
    this.#selectHandler = undefined;
    if (this.itemPreRes) loader.release(this.itemPreRes);
  }

  #onPanelResize(): void {
    this.refreshView();
  }
}
