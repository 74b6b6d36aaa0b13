import type { PointData } from 'pixi.js';
import { clock } from './clock';
import type { Node } from './Node';
import type { Touchable } from './node/Touchable';

export const LONGEST_PAUSE = 350;
/** A hurried finger strays this far, five millimetres on a phone. */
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
  /** The frame of the last tap, if that followed on another. */
  #frame: number | undefined;
  #place: PointData = { x: 0, y: 0 };
  /** Where its first tap was. */
  #start = this.#place;

  constructor(private readonly targetAt: (place: PointData) => Touchable | undefined) {}

  /** Whether what runs in this frame comes of a tap that followed on another. */
  get goesOn(): boolean {
    return clock.frame === this.#frame;
  }

  /** Whether a tap at this time that would click this node, or none, is meant to. */
  isMeant(target: Touchable | undefined, place: PointData, time: number): boolean {
    const distance = Math.hypot(place.x - this.#place.x, place.y - this.#place.y);
    const follows = time - this.#lastTap <= LONGEST_PAUSE && distance <= REACH;
    if (!follows || time - this.#began >= LONGEST_BURST || this.#isBeside(target)) {
      this.#began = time;
      this.#target = target;
      this.#start = place;
    }
    this.#frame = follows ? clock.frame : undefined;
    this.#lastTap = time;
    this.#place = place;
    return target === this.#target;
  }

  /** Whether it is a neighbour of the first one, which lies in its place still. */
  #isBeside(target: Touchable | undefined): boolean {
    return target !== this.#target && this.targetAt(this.#start) === this.#target;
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
