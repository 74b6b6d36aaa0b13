import type { PointData } from 'pixi.js';
import { clock } from '../clock';
import type { Node } from '../Node';
import { News } from './News';
import { Surprises } from './Surprises';
import { TapBurst } from './TapBurst';
import { clickedOf, type Path } from './touched';

/** One tap of the player. Whatever waits on its behalf, such as a window that loads or a request, keeps it meanwhile. */
export interface Tap {
  /** Whether it followed so soon on another that it was hardly meant for more than that one. */
  followsOn: boolean;
  /** Whether nobody can have read a price there by then, which goes for all that follow on, too. */
  isEarly: boolean;
  /** Whether it was too early for what it has reached, and has come to nothing. */
  isIgnored?: boolean;
}

const newTap = (): Tap => ({ followsOn: false, isEarly: false });

/**
 * Decides what hears of a tap, and tells what comes of it. These are all the rules:
 *
 * - Quick taps at one place are meant for what the first of them has reached, and nothing that has come there since hears
 *   them (`TapBurst`). A list's item with another entry counts as something else, unless it `onlyGives`. After a tap that
 *   has sent the role off, and with it the window that lay there, this holds for a calm one, too (`stretchBurst`).
 * - Until the finger rests, those that follow on the first one a node has heard go on with what that has begun: row after
 *   row is claimed, grade after grade upgraded. But they pay no ingots or diamonds (`shortage`), ask nothing else about a
 *   thing of the same kind (`asks`), and aren't heard by `onFirstClick`, which is for what they would take back, for the
 *   yes to a question, and for one button that does two things in turn. A tap far away on something else ends that, and so
 *   does the time of six quick taps on a button that shows what it has done and can do it again (`limitBurst`).
 * - A calm tap follows on, too, where it meets what has only just come to the place of the last one (`News`): a view that
 *   this has brought, another entry of a list, or what a script has told to `forget`, as a button that was free and has a
 *   price now. It pays no ingots or diamonds there for a while longer, since a price takes longer to read. Whoever hammers
 *   on reads none, so he pays for nothing that has come since his finger last rested there for half a second. A tap that
 *   is ignored for that is as good as none: it begins no cool-down, and the next doesn't follow on it.
 * - What has come or been laid bare by itself hears nobody for a moment (`Surprises`). Nor does a way that has moved up under
 *   a finger that claims, before that rests.
 * - Neither of these two holds where the guide points.
 * - A handler hears no further click before all that the last one has led to is over (`Touchable.onClick`).
 * - What the player has ordered once and for all is no tap, however lately he has made one: it runs `unasked`.
 */
class Taps {
  #newest = newTap();
  #current: Tap | undefined;
  #frame = Number.NEGATIVE_INFINITY;
  #isScrolling = false;
  readonly #burst = new TapBurst();
  readonly #news = new News();
  readonly #surprises = new Surprises();

  /** The tap that what runs now comes of; none where it runs by itself, or for a tap that another has followed. */
  get current(): Tap | undefined {
    // What was put off to the frame's end runs in the next one.
    return clock.frame - this.#frame <= 1 ? this.#current : undefined;
  }

  /** At a press. */
  begin(): void {
    this.#newest = newTap();
    this.resume(this.#newest);
  }

  /** At its release over these nodes: whether they hear of it. */
  reaches(path: Path, place: PointData, time: number): boolean {
    const target = clickedOf(path);
    const touch = { target, place, time, heardAt: clock.real };
    const { isMeant, followsOn } = this.#burst.add(touch);
    const { isNew, isUnread } = this.#news.meet(touch);
    this.#newest.followsOn = followsOn || isNew;
    this.#newest.isEarly = this.#newest.followsOn || isUnread;
    this.resume(this.#newest);
    // Asked first, as one that awaits the finger's rest must learn of each tap.
    if (this.#surprises.meet(path, place) || !isMeant || path.some(node => node.disabled)) return false;
    if (target) this.#burst.hear(target);
    return true;
  }

  /** From here on all comes of this tap, on whose behalf somebody has waited. */
  resume(tap: Tap | undefined): void {
    this.#current = tap === this.#newest ? tap : undefined;
    this.#frame = clock.frame;
  }

  /** The tap that runs was too early for what it has reached and comes to nothing, so the next one doesn't follow on it. */
  ignore(): void {
    const tap = this.current;
    if (!tap) return;
    tap.isIgnored = true;
    if (!tap.followsOn) this.#burst.unhear();
  }

  /** Runs what comes of no tap, until it first awaits something; what it has asked for by then comes of none either. */
  unasked<Answer>(run: () => Answer): Answer {
    const tap = this.#current;
    this.#current = undefined;
    try {
      return run();
    } finally {
      this.#current = tap;
    }
  }

  // ---- what the screen tells

  /** A view, or a page of one, has come. */
  came(view: Node): void {
    this.#news.add(view);
    if (!this.current) this.#surprises.came(view);
  }

  /** A view is about to go. */
  went(view: Node): void {
    if (!this.current) this.#surprises.went(view);
  }

  /** Rows have moved up after a claim, and the next tap on it may meet the way that leads from another row. */
  movedUp(...ways: Node[]): void {
    this.#surprises.movedUp(ways, this.#burst.repeats);
  }

  /** The player has aimed at whatever he taps now, however lately it has come. */
  trust(): void {
    this.#surprises.clear();
    this.#news.clear();
  }

  /** A node shows something else from now on, and a finger that taps on there has meant what it was. */
  forget(node: Node): void {
    this.#burst.forget(node);
    if (!this.#isScrolling) this.#news.add(node);
  }

  /** Shows what the player has scrolled to: he has sought it himself, so it is no news. */
  scrolled(show: () => void): void {
    this.#isScrolling = true;
    try {
      show();
    } finally {
      this.#isScrolling = false;
    }
  }

  /** For what is put off: what is left over of a scroll is no news, either. */
  putOff<Args extends unknown[]>(run: (...args: Args) => void): (...args: Args) => void {
    return this.#isScrolling ? (...args) => this.scrolled(() => run(...args)) : run;
  }

  /** A node shows what a press on it has done. A finger that still taps on there after six quick taps means the next one. */
  limitBurst(node: Node): void {
    this.#burst.limit(node);
  }

  /** The tap that runs has set off something that takes a while, so another one at its place is still meant for that. */
  stretchBurst(isUnderWay: () => boolean): void {
    if (this.current) this.#burst.stretch(isUnderWay);
  }

  /** The next tap is a first one, wherever it is. */
  endBurst(): void {
    this.#burst.end();
  }
}

export const taps = new Taps();
