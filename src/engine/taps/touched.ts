import type { PointData } from 'pixi.js';
import type { Touchable } from '../node/Touchable';

/** A node and everything above it, innermost first. */
export type Path = Touchable[];

/** The tree that is touched, and what lies where in it. */
class Touched {
  root: Touchable | undefined;

  nodeAt(place: PointData): Touchable | undefined {
    return this.root?.nodeAt(place);
  }

  pathAt(place: PointData): Path {
    return pathOf(this.nodeAt(place));
  }
}

export const touched = new Touched();

export function pathOf(node: Touchable | undefined): Path {
  return node ? [node, ...pathOf(node.parent as Touchable)] : [];
}

/** Which of them a click ends at. */
export function clickedOf(path: Path): Touchable | undefined {
  return path.find(node => node.listenerCount('pointertap') > 0);
}
