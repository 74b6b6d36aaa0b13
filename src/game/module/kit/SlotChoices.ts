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
  readonly #spared = new Set<number>();

  /** For a picker that shows these: takes the answer, which may come when the page has turned to another recipe. */
  offer(slot: number, offered: readonly number[]): (uids: readonly number[]) => void {
    return uids => {
      this.#picked[slot] = uids;
      for (const uid of offered) this.#spared.add(uid);
      for (const uid of uids) this.#spared.delete(uid);
    };
  }

  /** The uids in each slot. One in which he has left something out is his alone. */
  fill(slots: readonly Slot[]): number[][] {
    const filled = slots.map(({ candidates }, slot) =>
      (this.#picked[slot] ?? []).filter(uid => candidates.includes(uid)),
    );
    for (const [slot, { candidates, most }] of slots.entries()) {
      if (this.#picked[slot] && candidates.some(uid => this.#spared.has(uid))) continue;
      const free = candidates.filter(uid => !this.#spared.has(uid) && !filled.flat().includes(uid));
      filled[slot].push(...free.slice(0, Math.max(0, most - filled[slot].length)));
    }
    return filled;
  }
}
