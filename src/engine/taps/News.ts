import { clock } from '../clock';
import type { Node } from '../Node';
import type { Touchable } from '../node/Touchable';
import { sight } from './sight';
import { LONGEST_PAUSE } from './TapBurst';

/** So long a calm finger, too, is on its way to what the player has seen before. */
const AIMING_MS = 500;
/** So long he takes to read a price. */
const READING_MS = 800;
/**
 * From tap to tap even a quick reader takes so long, but whoever taps once a second is heard each time. It is a little less,
 * since no finger keeps to the second and sums of frame lengths miss it by a hair.
 */
const READING_PACE_MS = 980;

/** All that has come in one frame: a list brings many rows at once. */
interface Piece {
  nodes: Node[];
  frame: number;
  cameByItself: boolean;
  /** When the tap that has brought it was made, which only compares with other taps. */
  broughtAt: number;
  /** Nobody can have aimed at it before. */
  newUntil: number;
  /** Nor read a price in it. */
  unreadUntil: number;
}

/** What has only just come to the place that was tapped last. Its time begins when the player first sees it. */
export class News {
  #latest: Piece[] = [];
  #tappedAt = Number.NEGATIVE_INFINITY;

  /** What has come by itself is for `Surprises` to keep from a finger on its way; only its price is unread here, too. */
  add(node: Node, cameByItself = false): void {
    const last = this.#latest.at(-1);
    const joins = last?.frame === clock.frame && last.broughtAt === this.#tappedAt;
    if (joins && last.cameByItself === cameByItself) last.nodes.push(node);
    else this.#begin([node], cameByItself);
  }

  #begin(nodes: Node[], cameByItself: boolean): void {
    const unseen = { newUntil: Number.POSITIVE_INFINITY, unreadUntil: Number.POSITIVE_INFINITY };
    const piece = { nodes, frame: clock.frame, cameByItself, broughtAt: this.#tappedAt, ...unseen };
    this.#latest = this.#latest.filter(
      ({ newUntil, unreadUntil }) => clock.real < Math.max(newUntil, unreadUntil + READING_PACE_MS),
    );
    this.#latest.push(piece);
    sight.whenSeen(() => {
      piece.newUntil = clock.real + (cameByItself ? 0 : AIMING_MS);
      piece.unreadUntil = clock.real + READING_MS;
    });
  }

  /** Whether nobody can have aimed at what a tap there meets. */
  isNew(target: Touchable | undefined): boolean {
    return this.#latest.some(({ nodes, newUntil }) => clock.real < newUntil && holds(nodes, target));
  }

  /** Whether nobody can have read what it costs before a tap of this time. */
  isUnread(target: Touchable | undefined, time: number): boolean {
    return this.#latest.some(
      ({ nodes, unreadUntil, broughtAt }) =>
        (clock.real < unreadUntil || time - broughtAt < READING_PACE_MS) && holds(nodes, target),
    );
  }

  /** A tap at this time. To a finger that taps on, what is new stays so until that has rested. */
  tapped(time: number): void {
    this.#tappedAt = time;
    for (const piece of this.#latest)
      if (clock.real < piece.newUntil) piece.newUntil = Math.max(piece.newUntil, clock.real + LONGEST_PAUSE);
  }

  clear(): void {
    this.#latest = [];
  }
}

const holds = (nodes: readonly Node[], target: Touchable | undefined) =>
  nodes.some(node => node.contains(target));
