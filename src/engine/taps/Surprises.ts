import type { Container, PointData } from 'pixi.js';
import { clock } from '../clock';
import type { Node } from '../Node';
import { AIMING_MS, type Picture, sight } from './sight';
import { LONGEST_PAUSE } from './TapBurst';

/** After a claim's answer the finger may still be on its way to the next row's. */
const CLAIMING_MS = 600;
/** One that claims row after row without looking is sure to have stopped by then. */
const CLAIMING_ON_MS = 1000;

type Touches = (path: readonly Container[], place: PointData) => boolean;

interface Surprise {
  picture: Picture;
  /** So long it lasts once he has seen it. */
  ms: number;
  touches: Touches;
  /** It lasts while the finger taps on. A popup's would hold up for ever whoever hammers on it to be rid of it. */
  awaitsRest: boolean;
  /** When a tap has last met it. */
  metAt: number;
}

const lasts = ({ picture, ms, awaitsRest, metAt }: Surprise) =>
  clock.real < picture.seenAt + ms || (awaitsRest && clock.real < metAt + LONGEST_PAUSE);

/** Where views have lately come or gone by themselves, or rows moved up: nobody has aimed at what lies there now. */
export class Surprises {
  #latest: Surprise[] = [];

  came(view: Node): void {
    this.#add(path => path.includes(view));
  }

  /** To be told while the view is still there. A finger can only be on its way to what it could click there. */
  went(view: Node): void {
    if (!view.isShown) return;
    const below = allBelow(view);
    const areas = clickAreas(view);
    this.#add((path, place) => areas.some(has => has(place)) && path.some(node => below.includes(node)));
  }

  movedUp(ways: readonly Node[], claimsOn: boolean): void {
    const ms = claimsOn ? CLAIMING_ON_MS : CLAIMING_MS;
    this.#add(path => ways.some(way => path.includes(way)), { ms, awaitsRest: true });
  }

  /** Whether a tap on these nodes was meant for something else. */
  meet(path: readonly Container[], place: PointData): boolean {
    this.#forgetOld();
    const met = this.#latest.filter(({ touches }) => touches(path, place));
    for (const surprise of met) surprise.metAt = clock.real;
    return met.length > 0;
  }

  clear(): void {
    this.#latest = [];
  }

  #add(touches: Touches, { ms = AIMING_MS, awaitsRest = false } = {}): void {
    this.#forgetOld();
    this.#latest.push({ picture: sight.next, ms, touches, awaitsRest, metAt: Number.NEGATIVE_INFINITY });
  }

  #forgetOld(): void {
    this.#latest = this.#latest.filter(lasts);
  }
}

/** Where a node, or one in it, hears of clicks. */
function clickAreas(node: Node): ((place: PointData) => boolean)[] {
  if (node.touch === 'none' || !node.takesRoom) return [];
  const inside = node.nodes.flatMap(clickAreas);
  if (node.touch === 'through' || node.listenerCount('pointertap') === 0) return inside;
  const [from, to] = [node.toGlobal({ x: 0, y: 0 }), node.toGlobal({ x: node.width, y: node.height })];
  return [({ x, y }) => x >= from.x && x < to.x && y >= from.y && y < to.y, ...inside];
}

/** All that is drawn before a node, without what lies in it. */
function allBelow(node: Container): Container[] {
  const { parent } = node;
  return parent ? [...parent.children.slice(0, parent.children.indexOf(node)), ...allBelow(parent)] : [];
}
