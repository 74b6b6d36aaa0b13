import { pointer } from '@/engine';

const SLOW_FINGER_MS = 1000;

/** Whoever claims taps on, and once the list has moved up, another row's way may lie under his finger. */
export class ClaimingFinger {
  #hasClaimed = false;

  claim(claim: () => unknown): unknown {
    this.#hasClaimed = true;
    return claim();
  }

  /** Whether the present tap was meant for a claim: all quick ones, and the first of a slower finger. */
  goesOn(): boolean {
    if (pointer.isTappingOn) return true;
    const goesOn = this.#hasClaimed && pointer.hasTappedHere(SLOW_FINGER_MS);
    this.#hasClaimed = false;
    return goesOn;
  }
}
