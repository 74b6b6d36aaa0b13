import type { PointData } from 'pixi.js';
import type { Node } from '../Node';
import type { Touchable } from '../node/Touchable';
import { News } from './News';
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
  /** What has heard a tap since the finger last rested. One that misses a button between two others changes nothing. */
  readonly #heard = new Set<Touchable | undefined>();
  readonly news = new News();
  /** Whether its last tap was soon after another on the same node. */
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
    const pause = time - this.#lastTap;
    const isNear = Math.hypot(place.x - this.#place.x, place.y - this.#place.y) <= REACH;
    if (pause > LONGEST_PAUSE) this.#heard.clear();
    if (!isNear) this.news.clear();
    const isAnother = pause > LONGEST_PAUSE || !isNear || this.#isBeside(target);
    // Whoever taps on for long may have come to what hasn't heard him yet.
    const goesOn = isAnother ? this.#heard.has(target) : this.#heard.size > 0;
    this.repeats = target === this.#target && pause <= LONGEST_BURST;
    if (isAnother || time - this.#began >= LONGEST_BURST) {
      this.#began = time;
      this.#target = target;
      this.#start = place;
    }
    this.#lastTap = time;
    this.#place = place;
    const isNew = this.news.meet(target, time, LONGEST_PAUSE);
    return { isMeant: target === this.#target, followsOn: isNew || goesOn };
  }

  /** This node has heard of the last tap. */
  hear(target: Touchable): void {
    this.#heard.add(target);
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
    this.news.add(node);
  }
}
