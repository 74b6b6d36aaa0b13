/** What fits a slot, and how many of it the page puts in by itself. */
export interface Slot {
  candidates: readonly number[];
  most: number;
}

/**
 * What the player has put into the slots of one recipe, and what he has spared. All else that lies there is the page's
 * doing, and is found anew each time: it neither keeps out what has come since nor puts in what he has left out.
 */
export class SlotChoices {
  /** By slot. */
  readonly #picked: Record<number, readonly number[]> = {};
  readonly #passedOver = new Set<number>();
  readonly #takenOut: Set<number>;

  /** After another recipe, what he has taken out of its slots stays out, but not all else that he has passed over. */
  constructor(before?: SlotChoices) {
    this.#takenOut = before ? before.#takenOut : new Set();
  }

  /**
   * For a picker that shows these, some of which lie in the slot: takes the answer, which may come when the page has
   * turned to another recipe.
   */
  offer(slot: number, offered: readonly number[], inSlot: readonly number[]) {
    return (uids: readonly number[]): void => {
      this.#picked[slot] = uids;
      for (const uid of offered) this.#passedOver.add(uid);
      for (const uid of inSlot) this.#takenOut.add(uid);
      for (const spared of [this.#passedOver, this.#takenOut]) for (const uid of uids) spared.delete(uid);
    };
  }

  /** The uids in each slot. One in which he has left something out is his alone. */
  fill(slots: readonly Slot[]): number[][] {
    const isSpared = (uid: number) => this.#passedOver.has(uid) || this.#takenOut.has(uid);
    const filled = slots.map(({ candidates }, slot) =>
      (this.#picked[slot] ?? []).filter(uid => candidates.includes(uid)),
    );
    for (const [slot, { candidates, most }] of slots.entries()) {
      if (this.#picked[slot] && candidates.some(isSpared)) continue;
      const free = candidates.filter(uid => !isSpared(uid) && !filled.flat().includes(uid));
      filled[slot].push(...free.slice(0, Math.max(0, most - filled[slot].length)));
    }
    return filled;
  }
}
