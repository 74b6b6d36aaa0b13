import type { Point } from '../util/MathUtil';
import { AStar } from './AStar';
import { AStarGrid } from './AStarGrid';
import {
  type Cell,
  cellUnder,
  centreOf,
  isLineFree,
  isWalkable,
  MapPathUtil,
  type Mask,
} from './MapPathUtil';

/** The content of a map's "map.json"; the size is in pixels. */
export interface MapInfo {
  width: number;
  height: number;
  mask: Mask;
}

/** Where one can walk on a map, and how to get there. The client and the local world both plan with it. */
export class Terrain {
  readonly #grid: AStarGrid;
  readonly #finder = new AStar();

  constructor(readonly mask: Mask) {
    this.#grid = new AStarGrid(mask.length, mask[0].length);
    for (const [x, column] of mask.entries()) {
      for (const y of column.keys()) this.#grid.setWalkable(x, y, this.isWalkable({ x, y }));
    }
  }

  isWalkable(cell: Cell): boolean {
    return isWalkable(cell, this.mask);
  }

  /**
   * The cells whose centres one walks to, one after the other, to come from a point to `stopShort` cells before the
   * target: straight where that is free, else around. Empty when there is no way, or nothing to walk.
   */
  route(start: Point, target: Cell, stopShort = 0): Cell[] {
    const from = cellUnder(start);
    if (!this.isWalkable(target) || this.mask[from.x]?.[from.y] === undefined) return [];
    const straight = MapPathUtil.straightPass(from, target, stopShort, this.mask);
    return this.setOut(start, straight ? [straight] : this.#around(from, target, stopShort));
  }

  /** Ways are planned from a cell's centre. Whoever stands beside it, and would graze a wall, goes there first. */
  setOut(start: Point, waypoints: Cell[]): Cell[] {
    const [first] = waypoints;
    return !first || isLineFree(start, centreOf(first), this.mask)
      ? waypoints
      : [cellUnder(start), ...waypoints];
  }

  #around(from: Cell, target: Cell, stopShort: number): Cell[] {
    this.#grid.setStartNode(from.x, from.y);
    this.#grid.setEndNode(target.x, target.y);
    if (!this.#finder.findPath(this.#grid)) return [];
    const { path } = this.#finder;
    const length = path.length - stopShort;
    return length > 1 ? MapPathUtil.processPath(path.slice(0, length)) : [];
  }
}
