import type { PointData } from 'pixi.js';
import type { Node } from '../Node';
import type { Touchable } from '../node/Touchable';
import { clickedOf, touched } from './touched';

export const LONGEST_PAUSE = 350;
/** A hurried finger strays this far, five millimetres on a phone. */
const REACH = 60;
/** Whoever taps on for longer has seen what lies there by now. */
const LONGEST_BURST = 1000;
/** Six quick taps are over by then, and people mean one press by those. */
const ONE_PRESS = 1800;
/** A calm finger, too, comes again within this time where it still means the same. */
const CALM_PAUSE = 1250;

export interface Touch {
  /** What it would click, if anything. */
  target?: Touchable;
  place: PointData;
  /** By the clock of the page's events. */
  time: number;
  /** By the game's. */
  heardAt: number;
  /** For one that has set off something that takes a while. */
  isUnderWay?(): boolean;
}

interface Hearing {
  place: PointData;
  /** By the clock of the page's events: whoever still taps on then begins anew. */
  until: number;
}

const LONG_AGO: Touch = {
  place: { x: 0, y: 0 },
  time: Number.NEGATIVE_INFINITY,
  heardAt: Number.NEGATIVE_INFINITY,
};

/**
 * Where the game takes a moment people tap again, and by then something else may lie under the finger. So quick taps at
 * one place are a burst, and all of it is meant for the node that its first tap has clicked.
 */
export class TapBurst {
  #first = LONG_AGO;
  #last = LONG_AGO;
  /** What has heard the finger since that last rested. A tap that misses a button between two others changes nothing. */
  readonly #heard = new Map<Touchable, Hearing>();
  /** Whether the last tap was soon after another on the same node. */
  repeats = false;

  /** Takes a tap: whether it is meant for what it would click, and whether it follows on one that was heard. */
  add(tap: Touch): { isMeant: boolean; followsOn: boolean } {
    const { target, place, time } = tap;
    if (target && time >= (this.#heard.get(target)?.until ?? Number.POSITIVE_INFINITY)) this.end();
    const pause = time - this.#last.time;
    if (pause > LONGEST_PAUSE) this.#heard.clear();
    const [longestPause, longest] = this.#first.isUnderWay?.()
      ? [CALM_PAUSE, ONE_PRESS]
      : [LONGEST_PAUSE, LONGEST_BURST];
    const goesOn = pause <= longestPause && isInReach(place, this.#last.place) && !this.#isBeside(target);
    this.repeats = target === this.#first.target && pause <= LONGEST_BURST;
    if (!goesOn || time - this.#first.time >= longest) this.#first = tap;
    this.#last = tap;
    // Whoever taps on for long may have come to what hasn't heard him yet.
    const followsOn = goesOn ? this.#heard.size > 0 : target !== undefined && this.#heard.has(target);
    return { isMeant: target === this.#first.target, followsOn };
  }

  /** This node has heard the last tap. What lies farther away was meant by another finger, or by another thought. */
  hear(target: Touchable): void {
    const { place } = this.#last;
    for (const [node, other] of this.#heard) if (!isInReach(place, other.place)) this.#heard.delete(node);
    this.#heard.set(target, { until: Number.POSITIVE_INFINITY, ...this.#heard.get(target), place });
  }

  /** What the finger has meant there has come, and it means no more by six quick taps. */
  limit(target: Touchable): void {
    const hearing = this.#heard.get(target);
    if (hearing) hearing.until = this.#last.time + ONE_PRESS;
  }

  /** Meanwhile the burst of the last tap takes in calmer ones, and lasts longer. */
  stretch(isUnderWay: () => boolean): void {
    const { target } = this.#last;
    // One that nothing has heard sets off nothing, though a timer may run right after it.
    if (target && this.#heard.has(target)) this.#first = { ...this.#last, isUnderWay };
  }

  /** The last tap has come to nothing there. */
  unhear(): void {
    if (this.#last.target) this.#heard.delete(this.#last.target);
  }

  /** Whether it is a neighbour of the first one, which lies in its place still. */
  #isBeside(target: Touchable | undefined): boolean {
    const { target: first, place } = this.#first;
    return target !== first && clickedOf(touched.pathAt(place)) === first;
  }

  /** Has the next tap begin a new burst. */
  end(): void {
    this.#last = LONG_AGO;
  }

  /** A node and all in it mean something else from now on. */
  forget(node: Node): void {
    if (node.contains(this.#first.target)) this.#first = { ...this.#first, target: undefined };
  }
}

/** Whether two taps may be meant for one thing, as those at both ends of a wide button are. */
export const isSamePlace = (a: Touch, b: Touch) =>
  isInReach(a.place, b.place) || (a.target !== undefined && a.target === b.target);

const isInReach = (a: PointData, b: PointData) => Math.hypot(a.x - b.x, a.y - b.y) <= REACH;
