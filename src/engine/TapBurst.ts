import type { PointData } from 'pixi.js';
import { clock } from './clock';
import type { Node } from './Node';
import type { Touchable } from './node/Touchable';

const LONGEST_PAUSE = 350;
/** A hurried finger strays this far, five millimetres on a phone; no two buttons lie closer to each other. */
const REACH = 60;
const LONGEST_BURST = 1000;

/**
 * Where the game takes a moment people tap again, and by then something else may lie under the finger. So quick taps at
 * one place are a burst, and all of it is meant for the node that its first tap has clicked.
 */
export class TapBurst {
  #target: Touchable | undefined;
  #began = 0;
  #lastTap = Number.NEGATIVE_INFINITY;
  #place: PointData = { x: 0, y: 0 };

  /** Whether the tap of this moment follows on another. */
  get goesOn(): boolean {
    return this.#lastTap > this.#began && clock.now - this.#lastTap < LONGEST_PAUSE;
  }

  /** Whether a tap that would click this node, or none, is meant to. */
  isMeant(target: Touchable | undefined, place: PointData): boolean {
    const { now } = clock;
    const distance = Math.hypot(place.x - this.#place.x, place.y - this.#place.y);
    const isSame =
      now - this.#lastTap <= LONGEST_PAUSE && now - this.#began < LONGEST_BURST && distance <= REACH;
    if (!isSame) {
      this.#began = now;
      this.#target = target;
    }
    this.#lastTap = now;
    this.#place = place;
    return target === this.#target;
  }

  /** Has the next tap begin a new burst. */
  end(): void {
    this.#lastTap = Number.NEGATIVE_INFINITY;
  }

  /** A node and all in it mean something else from now on. */
  forget(node: Node): void {
    if (node.contains(this.#target)) this.#target = undefined;
  }
}
