import type { PointData } from 'pixi.js';
import type { Node } from '../Node';
import type { Touchable } from '../node/Touchable';
import { clickedOf, touched } from './touched';

export const LONGEST_PAUSE = 350;
/** A hurried finger strays this far, five millimetres on a phone. */
const REACH = 60;
/** Whoever taps on for longer has seen what lies there by now. */
const LONGEST_BURST = 1000;

/**
 * Where the game takes a moment people tap again, and by then something else may lie under the finger. So quick taps at
 * one place are a burst, and all of it is meant for the node that its first tap has clicked.
 */
export class TapBurst {
  #target: Touchable | undefined;
  #began = 0;
  /** Whether any of its taps has been heard. One that misses the button, or comes too early, isn't the one that counts. */
  #isHeard = false;
  /** Whether its last tap was on the same node as the one before, however long ago that was. */
  repeats = false;
  #lastTap = Number.NEGATIVE_INFINITY;
  #place: PointData = { x: 0, y: 0 };
  /** Where its first tap was. */
  #start = this.#place;

  /** Takes a tap that would click this node, or none: whether it is meant to, and whether it follows on one that was heard. */
  add(
    target: Touchable | undefined,
    place: PointData,
    time: number,
  ): { isMeant: boolean; followsOn: boolean } {
    const distance = Math.hypot(place.x - this.#place.x, place.y - this.#place.y);
    const isQuick = time - this.#lastTap <= LONGEST_PAUSE && distance <= REACH;
    const isAnother = !isQuick || this.#isBeside(target);
    if (isAnother) this.#isHeard = false;
    this.repeats = target === this.#target;
    if (isAnother || time - this.#began >= LONGEST_BURST) {
      this.#began = time;
      this.#target = target;
      this.#start = place;
    }
    this.#lastTap = time;
    this.#place = place;
    return { isMeant: target === this.#target, followsOn: this.#isHeard };
  }

  /** The node has heard of the last tap. */
  hear(): void {
    this.#isHeard = true;
  }

  /** Whether it is a neighbour of the first one, which lies in its place still. */
  #isBeside(target: Touchable | undefined): boolean {
    return target !== this.#target && clickedOf(touched.pathAt(this.#start)) === this.#target;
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
