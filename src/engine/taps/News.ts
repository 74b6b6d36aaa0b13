import type { Node } from '../Node';
import type { Touchable } from '../node/Touchable';
import { AIMING_MS, type Picture, sight } from './sight';
import { isSamePlace, type Touch } from './TapBurst';
import { pathOf } from './touched';

/** So long the player takes to read a price. */
const READING_MS = 800;
/**
 * From tap to tap even a quick reader takes so long, but whoever taps once a second is heard each time. It is a little less,
 * since no finger keeps to the second and sums of frame lengths miss it by a hair.
 */
const READING_PACE_MS = 980;
/** Whoever taps on sooner at one place reads nothing there. */
const REST_MS = 550;

/** How a node, or what it shows now, has come. */
interface Piece {
  picture: Picture;
  /** The last tap before. */
  tap: Touch;
}

interface RecentTap extends Touch {
  /** The one since which the finger hasn't rested at this place. */
  first: Touch;
}

/** What has come, and where the finger taps on meanwhile. */
export class News {
  #pieces = new WeakMap<Touchable, Piece>();
  #taps: RecentTap[] = [];

  add(node: Node): void {
    const tap = this.#taps.at(-1);
    if (tap) this.#pieces.set(node, { picture: sight.next, tap });
  }

  /** Takes a tap: whether nobody can have aimed at what it meets, and whether nobody can have read what that costs. */
  meet(touch: Touch): { isNew: boolean; isUnread: boolean } {
    const last = this.#taps.at(-1) ?? touch;
    const first = this.#note(touch);
    const met = pathOf(touch.target).flatMap(node => this.#pieces.get(node) ?? []);
    return {
      isNew: isSamePlace(last, touch) && met.some(piece => isNewTo(touch, piece)),
      isUnread: met.some(piece => isUnreadBy(first, piece)),
    };
  }

  clear(): void {
    this.#pieces = new WeakMap();
  }

  /** Notes a tap. The answer is the one since which the finger hasn't rested there. */
  #note(touch: Touch): Touch {
    const recent = this.#taps.filter(({ time }) => touch.time < time + REST_MS);
    const first = recent.findLast(tap => isSamePlace(tap, touch))?.first ?? touch;
    this.#taps = [...recent, { ...touch, first }];
    return first;
  }
}

const isNewTo = (touch: Touch, { picture, tap }: Piece) =>
  isSamePlace(tap, touch) && touch.heardAt < picture.seenAt + AIMING_MS;

/** A finger that taps on has read nothing that came meanwhile, wherever the last tap before was. */
const isUnreadBy = (first: Touch, { picture, tap }: Piece) =>
  first.time <= tap.time ||
  (isSamePlace(tap, first) &&
    (first.heardAt < picture.seenAt + READING_MS || first.time < tap.time + READING_PACE_MS));
