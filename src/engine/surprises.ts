import type { Container, PointData } from 'pixi.js';
import { clock } from './clock';
import type { Node } from './Node';
import { taps } from './taps';

/** So long a finger may be on its way to what the player has seen. */
const REACH_MS = 500;

type Touches = (path: readonly Container[], place: PointData) => boolean;

/** Where views have lately come or gone by themselves: nobody has aimed at what they have put under his finger. */
class Surprises {
  #latest: { at: number; touches: Touches }[] = [];

  came(view: Node): void {
    if (!taps.current) this.#add(path => path.includes(view));
  }

  /** To be told while the view is still there. */
  went(view: Node): void {
    if (taps.current || !view.isShown || view.touch === 'none') return;
    const below = allBelow(view);
    const [from, to] = [view.toGlobal({ x: 0, y: 0 }), view.toGlobal({ x: view.width, y: view.height })];
    this.#add(
      (path, { x, y }) =>
        x >= from.x && x < to.x && y >= from.y && y < to.y && path.some(node => below.includes(node)),
    );
  }

  /** Whether a touch of these nodes was meant for something else. */
  has(path: readonly Container[], place: PointData): boolean {
    this.#forgetOld();
    return this.#latest.some(({ touches }) => touches(path, place));
  }

  clear(): void {
    this.#latest = [];
  }

  #add(touches: Touches): void {
    this.#forgetOld();
    this.#latest.push({ at: clock.now, touches });
  }

  #forgetOld(): void {
    this.#latest = this.#latest.filter(({ at }) => clock.now - at < REACH_MS);
  }
}

export const surprises = new Surprises();

/** All that is drawn before a node, without what lies in it. */
function allBelow(node: Container): Container[] {
  const { parent } = node;
  return parent ? [...parent.children.slice(0, parent.children.indexOf(node)), ...allBelow(parent)] : [];
}
