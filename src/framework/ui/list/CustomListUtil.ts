/** The measures of a list, named as in the descriptions. */
export interface ListMeasures {
  direction: string;
  rowNum: number;
  itemWidth: number;
  itemHeight: number;
  spacingX: number;
  spacingY: number;
  top: number;
  buttom: number;
  left: number;
  right: number;
}

/** Where the slots of a list lie. "Along" is the direction in which it scrolls. */
export class CustomListUtil {
  readonly horizontal: boolean;
  /** Pixels added under an item, by its index; a horizontal list has none. */
  readonly changeHeightMap = new Map<number, number>();

  readonly #columns: number;
  readonly #columnStep: number;
  readonly #itemLength: number;
  readonly #spacing: number;
  readonly #leading: number;
  readonly #trailing: number;

  constructor(measures: ListMeasures) {
    const horizontal = measures.direction === 'horizontal';
    this.horizontal = horizontal;
    this.#columns = horizontal ? 1 : Math.max(measures.rowNum, 1);
    this.#columnStep = measures.itemWidth + measures.spacingX;
    this.#itemLength = horizontal ? measures.itemWidth : measures.itemHeight;
    this.#spacing = horizontal ? measures.spacingX : measures.spacingY;
    this.#leading = horizontal ? measures.left : measures.top;
    this.#trailing = horizontal ? measures.right : measures.buttom;
  }

  position(index: number): { x: number; y: number } {
    const along = this.#along(index);
    return this.horizontal ? { x: along, y: 0 } : { x: (index % this.#columns) * this.#columnStep, y: along };
  }

  contentLength(count: number): number {
    const rows = Math.ceil(count / this.#columns);
    const gaps = Math.max(rows - 1, 0) * this.#spacing;
    return this.#leading + rows * this.#itemLength + gaps + this.#trailing + this.#extraBefore(Infinity);
  }

  /** Whether a slot lies in or just beside the stretch of the content that begins at `start`. */
  isInWindow(index: number, start: number, length: number): boolean {
    const offset = this.#along(index) - start;
    const reach = this.#itemLength + this.#leading + (this.changeHeightMap.get(index) ?? 0);
    return offset >= -reach && offset <= length + this.#trailing;
  }

  /** The indices, ascending, whose slots are in the window; its cost doesn't grow with the list. */
  indicesInWindow(count: number, start: number, length: number): number[] {
    const step = this.#itemLength + this.#spacing || 1;
    const earliest = start - this.#itemLength - 2 * this.#leading - this.#extraBefore(Infinity);
    const first = Math.max(Math.floor(earliest / step), 0) * this.#columns;
    const end = Math.min((Math.floor((start + length + this.#trailing) / step) + 1) * this.#columns, count);
    const indices: number[] = [];
    for (let index = first; index < end; index += 1) {
      if (this.isInWindow(index, start, length)) indices.push(index);
    }
    return indices;
  }

  /** The highest index that has an extra height. */
  get expandedIndex(): number | undefined {
    const expanded = [...this.changeHeightMap].filter(([, height]) => height > 0).map(([index]) => index);
    return expanded.length > 0 ? Math.max(...expanded) : undefined;
  }

  /** The extra heights follow their items when an entry is removed. */
  closeGap(removed: number): void {
    const kept = [...this.changeHeightMap].filter(([index]) => index !== removed);
    this.changeHeightMap.clear();
    for (const [index, height] of kept) this.changeHeightMap.set(index > removed ? index - 1 : index, height);
  }

  #along(index: number): number {
    const row = Math.floor(index / this.#columns);
    return this.#leading + row * (this.#itemLength + this.#spacing) + this.#extraBefore(index);
  }

  #extraBefore(index: number): number {
    let sum = 0;
    for (const [other, height] of this.changeHeightMap) {
      if (other < index) sum += height;
    }
    return sum;
  }
}
