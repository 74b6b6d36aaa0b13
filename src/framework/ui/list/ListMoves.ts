import type { DrawerSize } from '@/core/events/CustomListEvents';
import { timers, tweens } from '@/engine';
import type { CustomListUtil } from './CustomListUtil';
import type { ListItemBase } from './ListItemBase';
import type { PlacedItems } from './PlacedItems';

const SLIDE_OUT_MS = 200;
const CLOSE_GAP_MS = 300;
const ROOM_MS = 200;

interface MovingList {
  readonly slots: CustomListUtil;
  sizeContent(): void;
  refreshView(): void;
  placeMissing(): void;
}

/** Moves a list's items to their new places when an entry has gone, or a row gets room for its drawer. */
export class ListMoves<Data> {
  /** Waits until an open row has folded. */
  #next: DrawerSize | undefined;

  constructor(
    private readonly list: MovingList,
    private readonly items: PlacedItems<Data>,
  ) {}

  /** Slides the item of a removed entry out and then closes the gap. */
  slideOut(item: ListItemBase<Data>): void {
    const done = () => {
      this.items.giveBack(item);
      this.list.sizeContent();
      this.toSlots(CLOSE_GAP_MS);
      this.list.refreshView();
    };
    tweens.to(item.node, { x: -item.node.width }, SLIDE_OUT_MS, { done });
  }

  /** A row that is open already folds first. */
  makeRoom(room: DrawerSize): void {
    const { expandedIndex } = this.list.slots;
    this.#next = room;
    if (expandedIndex === undefined) {
      this.#makeNext();
      return;
    }
    this.#resize({ index: expandedIndex, size: 0 });
    timers.once(this, ROOM_MS, this.#makeNext);
  }

  /** Brings all that is under way to its end, at once. */
  finish(): void {
    this.#makeNext();
    for (const item of this.items.leaving) tweens.finish(item.node);
    this.toSlots(0);
  }

  /** For items that are about to leave. */
  drop(): void {
    this.#next = undefined;
    timers.clear(this, this.#makeNext);
    for (const item of this.items.leaving) this.items.giveBack(item);
  }

  toSlots(ms: number): void {
    for (const { node, itemIndex } of this.items.all) {
      const slot = this.list.slots.position(itemIndex);
      tweens.clear(node);
      if (ms > 0) tweens.to(node, slot, ms);
      else node.position.copyFrom(slot);
    }
  }

  #makeNext(): void {
    const next = this.#next;
    this.#next = undefined;
    timers.clear(this, this.#makeNext);
    if (next) this.#resize(next);
  }

  #resize({ index, size }: DrawerSize): void {
    this.list.slots.changeHeightMap.set(index, size);
    this.list.sizeContent();
    this.toSlots(this.items.get(index) ? ROOM_MS : 0);
    // A row that folds lets others into the window.
    this.list.placeMissing();
  }
}
