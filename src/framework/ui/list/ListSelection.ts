import type { PlacedItems } from './PlacedItems';

/** Which entries of a list are selected; the items that show them are told. */
export class ListSelection {
  /** May hold entries that no item shows. */
  #indices = new Set<number>();

  constructor(private readonly items: PlacedItems<unknown>) {}

  get indices(): number[] {
    return [...this.#indices].sort((a, b) => a - b);
  }

  has(index: number): boolean {
    return this.#indices.has(index);
  }

  set(index: number, isSelected: boolean): void {
    if (isSelected) this.#indices.add(index);
    else this.#indices.delete(index);
    this.items.get(index)?.setSelected(isSelected);
  }

  /** For a single choice. */
  setOnly(index: number): void {
    this.#indices.clear();
    this.record(index);
  }

  /** For a single choice that no item shows yet: the items go dark, though their entries stay recorded. */
  record(index: number): void {
    this.#indices.add(index);
    for (const item of this.items.all) item.setSelected(item.itemIndex === index);
  }

  /** The items keep their looks. */
  forget(): void {
    this.#indices.clear();
  }

  /** The selection stays with its entries when one is removed. */
  closeGap(removed: number): void {
    this.#indices.delete(removed);
    this.#indices = new Set([...this.#indices].map(index => (index > removed ? index - 1 : index)));
  }
}
