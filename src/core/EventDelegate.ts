import type { GameEvent, GameListener } from './GameEvent';

interface Entry {
  once: boolean;
  func: GameListener;
  thisObj: unknown;
}

/** The listeners of one event type, in the order they were added. */
export class EventDelegate {
  /** Replaced on every change, so that a running dispatch walks the list it started with. */
  #eventCallList: readonly Entry[] = [];

  constructor(readonly type: string) {}

  /** How many listeners there are: what a closed window must not leave behind. */
  get size(): number {
    return this.#eventCallList.length;
  }

  handle(event: GameEvent): void {
    if (event.type !== this.type) return;
    const entries = this.#eventCallList;
    const spent: Entry[] = [];
    for (const entry of entries) {
      if (event.stoped) break;
      if (entries !== this.#eventCallList && !this.#eventCallList.includes(entry)) continue;
      entry.func.call(entry.thisObj, event);
      if (entry.once) spent.push(entry);
    }
    if (spent.length > 0) this.#remove(entry => spent.includes(entry));
  }

  addListener(func: GameListener, thisObj?: unknown): void {
    this.#add(func, thisObj, false);
  }

  onceListener(func: GameListener, thisObj?: unknown): void {
    this.#add(func, thisObj, true);
  }

  /** Removes every entry of this function and owner. */
  removeListener(func: GameListener, thisObj?: unknown): void {
    const owner = thisObj ?? undefined;
    this.#remove(entry => entry.func === func && entry.thisObj === owner);
  }

  /** Empties the list. */
  removeEventListener(): void {
    this.#eventCallList = [];
  }

  #add(func: GameListener, thisObj: unknown, once: boolean): void {
    this.#eventCallList = [...this.#eventCallList, { once, func, thisObj: thisObj ?? undefined }];
  }

  #remove(matches: (entry: Entry) => boolean): void {
    this.#eventCallList = this.#eventCallList.filter(entry => !matches(entry));
  }
}
