import { clock } from '../clock';
import type { Node } from '../Node';
import type { Touchable } from '../node/Touchable';

/** So long a calm finger, too, is on its way to what the player has seen before. */
const READING_MS = 500;

/** What has only just come to the place that was tapped last, so that nobody can have read it and aimed at it. */
export class News {
  #latest: { node: Node; until: number }[] = [];

  add(node: Node): void {
    this.#forgetOld(clock.now);
    this.#latest.push({ node, until: clock.now + READING_MS });
  }

  /** Whether a tap there meets any. It then stays news until the finger has rested for so long. */
  meet(target: Touchable | undefined, time: number, rest: number): boolean {
    this.#forgetOld(time);
    for (const piece of this.#latest) piece.until = Math.max(piece.until, time + rest);
    return this.#latest.some(({ node }) => node.contains(target));
  }

  clear(): void {
    this.#latest = [];
  }

  #forgetOld(now: number): void {
    this.#latest = this.#latest.filter(({ until }) => now < until);
  }
}
