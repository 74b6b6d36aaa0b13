import { clock } from './clock';

/**
 * Tells whether what runs now comes of the player's newest tap, or by itself. Whoever waits for an answer on behalf of a
 * tap keeps `current` meanwhile and has it `resume`; one that has been followed by another tap no longer counts.
 */
class Taps {
  #count = 0;
  #lastFrame = Number.NEGATIVE_INFINITY;

  /** The tap that this comes of, if any. */
  get current(): number | undefined {
    // What was put off to the frame's end runs in the next one.
    return clock.frame - this.#lastFrame <= 1 ? this.#count : undefined;
  }

  /** At a press. */
  begin(): void {
    this.#count++;
    this.goOn();
  }

  /** At its release. */
  goOn(): void {
    this.#lastFrame = clock.frame;
  }

  resume(tap: number | undefined): void {
    if (tap === this.#count) this.goOn();
  }
}

export const taps = new Taps();
