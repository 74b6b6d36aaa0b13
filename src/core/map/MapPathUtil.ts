import { MapCellType, MapGridConst } from '../const/adventure/map';
import { MathUtil, type Point } from '../util/MathUtil';

/** Column and row of a map's grid. */
export type Cell = Point;

/** What every cell of a map is: `mask[x][y]`. */
export type Mask = readonly (readonly MapCellType[])[];

const SIZE = MapGridConst.NodeSize;
/** A cell of stopping short counts a little more than its side, so that a slanted walk stops as many cells away. */
const STOP_SHORT_STEP = SIZE * 1.1;
const MOST_DRAWS = 200;

/** Geometry of cells. Points are in map pixels. */
export class MapPathUtil {
  static pixel2Logic(x: number, y: number): Cell {
    return { x: Math.floor(x / SIZE), y: Math.floor(y / SIZE) };
  }

  /** The centre of a cell. */
  static logic2Pixel(x: number, y: number): Point {
    return { x: x * SIZE + SIZE / 2, y: y * SIZE + SIZE / 2 };
  }

  /** Steps between two cells, a diagonal one counting as one. */
  static logicDistanc(a: Cell, b: Cell): number {
    return Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y));
  }

  /** The corners and the end of a path of neighbouring cells. */
  static processPath(path: readonly Cell[]): Cell[] {
    const turnsAt = (cell: Cell, index: number) => {
      const [before, after] = [path[index - 1], path[index + 1]];
      if (!after) return true;
      if (!before) return false;
      return cell.x - before.x !== after.x - cell.x || cell.y - before.y !== after.y - cell.y;
    };
    return path.filter(turnsAt).map(({ x, y }) => ({ x, y }));
  }

  /** Where a straight walk ends when it stops `stopShort` cells early; none if it is blocked or would be no walk. */
  static straightPass(from: Cell, to: Cell, stopShort: number, mask: Mask): Cell | undefined {
    if (MapPathUtil.logicDistanc(from, to) <= stopShort) return undefined;
    const [start, end] = [centreOf(from), centreOf(to)];
    if (!isLineFree(start, end, mask)) return undefined;
    const share = (STOP_SHORT_STEP * stopShort) / Math.hypot(end.x - start.x, end.y - start.y);
    const stop = MapPathUtil.pixel2Logic(
      end.x - (end.x - start.x) * share,
      end.y - (end.y - start.y) * share,
    );
    // The walk leads to that cell's centre, which lies a little beside the line that was tested.
    return isLineFree(start, centreOf(stop), mask) ? stop : undefined;
  }

  /** The farthest cell that a run in a unit direction reaches in one straight walk. */
  static getStraightPassEndPos(from: Cell, direction: Point, mask: Mask): Cell {
    const start = centreOf(from);
    let last = from;
    for (let length = SIZE; ; length += SIZE) {
      const sample = MapPathUtil.pixel2Logic(start.x + direction.x * length, start.y + direction.y * length);
      if (!isWalkable(sample, mask)) return last;
      if (isLineFree(start, centreOf(sample), mask)) last = sample;
    }
  }

  /** A walkable cell at least that far away; none if the draws find none. */
  static getRandomMovePos(from: Cell, minDistance: number, mask: Mask): Cell | undefined {
    return drawCell(mask, MOST_DRAWS, cell => MapPathUtil.logicDistanc(from, cell) >= minDistance);
  }

  /** The patrol point after the nearest one. */
  static getAIPathPos(from: Cell, patrol: readonly Cell[]): Cell {
    const distances = patrol.map(point => MapPathUtil.logicDistanc(from, point));
    const { x, y } = patrol[(distances.indexOf(Math.min(...distances)) + 1) % patrol.length];
    return { x, y };
  }
}

export const centreOf = ({ x, y }: Cell): Point => MapPathUtil.logic2Pixel(x, y);

export const cellUnder = ({ x, y }: Point): Cell => MapPathUtil.pixel2Logic(x, y);

export const isSameCell = (a: Cell, b: Cell): boolean => a.x === b.x && a.y === b.y;

/** Nothing outside the map is. */
export function isWalkable({ x, y }: Cell, mask: Mask): boolean {
  return (mask[x]?.[y] ?? MapCellType.Block) !== MapCellType.Block;
}

/** The first of so many random cells that is walkable and suits. */
export function drawCell(mask: Mask, draws: number, suits = (_cell: Cell) => true): Cell | undefined {
  for (let draw = 0; draw < draws; draw++) {
    const cell = {
      x: MathUtil.randRange_Int(0, mask.length - 1),
      y: MathUtil.randRange_Int(0, mask[0].length - 1),
    };
    if (isWalkable(cell, mask) && suits(cell)) return cell;
  }
  return undefined;
}

/** Whether the line between two points stays out of every blocked cell; it may touch a corner. */
export function isLineFree(start: Point, end: Point, mask: Mask): boolean {
  const [a, b] = [cellUnder(start), cellUnder(end)];
  const [dx, dy] = [end.x - start.x, end.y - start.y];
  // A cell is crossed when it has corners on both sides of the line: when its centre is nearer than they reach.
  const reach = (SIZE / 2) * (Math.abs(dx) + Math.abs(dy));
  for (let x = Math.min(a.x, b.x); x <= Math.max(a.x, b.x); x++) {
    for (let y = Math.min(a.y, b.y); y <= Math.max(a.y, b.y); y++) {
      if (isWalkable({ x, y }, mask)) continue;
      const centre = MapPathUtil.logic2Pixel(x, y);
      if (Math.abs(dx * (centre.y - start.y) - dy * (centre.x - start.x)) < reach) return false;
    }
  }
  return true;
}
