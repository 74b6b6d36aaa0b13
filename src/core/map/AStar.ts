/*
 * Runs an A* search whose working values live on the grid's nodes, so two searches on one grid
 * must not interleave. `findPath` takes the open node that comes first, `expand` updates its
 * neighbours, and `pathTo` follows the parents back once the end is taken.
 */
import type { AStarGrid, AStarNode } from './AStarGrid';
import { OpenList } from './OpenList';

/** Finds the shortest path in eight directions; a diagonal step never cuts the corner of a blocked cell. */
export class AStar {
  /** After a successful search: the nodes from the start to the end, both included. */
  path: AStarNode[] = [];

  /**
   * On failure `path` keeps the result of an earlier search, so check the return value first.
   */
  findPath(grid: AStarGrid): boolean {
    const { startNode: start, endNode: end } = grid;
    const open = new OpenList();
    start.search = ++grid.searches;
    start.g = 0;
    start.h = estimate(start, end);
    start.f = start.h;
    // A parent left from an earlier search would lead `pathTo` on past the start.
    start.parent = undefined;
    open.add(start);

    for (let current = open.take(); current; current = open.take()) {
      if (current === end) {
        this.path = pathTo(end);
        return true;
      }
      expand(current, grid, open);
    }
    console.log('AStar >> no path found');
    return false;
  }
}

function expand(current: AStarNode, grid: AStarGrid, open: OpenList): void {
  const lastX = Math.min(grid.numCols - 1, current.x + 1);
  const lastY = Math.min(grid.numRows - 1, current.y + 1);
  for (let x = Math.max(0, current.x - 1); x <= lastX; x++) {
    for (let y = Math.max(0, current.y - 1); y <= lastY; y++) {
      const node = grid.getNode(x, y);
      if (node === current || !node.walkable) continue;
      const isDiagonal = x !== current.x && y !== current.y;
      // Going from (2,2) to (3,3) needs both (2,3) and (3,2) walkable.
      if (isDiagonal && !(grid.getNode(current.x, y).walkable && grid.getNode(x, current.y).walkable))
        continue;

      const g = current.g + (isDiagonal ? Math.SQRT2 : 1) * node.costMultiplier;
      const isKnown = node.search === grid.searches;
      // Closed nodes are never reopened, which relies on `estimate` not exceeding the real cost; a
      // `costMultiplier` below 1 would break that.
      if (isKnown && (node.place < 0 || node.g <= g)) continue;
      node.search = grid.searches;
      node.parent = current;
      node.g = g;
      node.h = estimate(node, grid.endNode);
      node.f = g + node.h;
      if (isKnown) open.raise(node);
      else open.add(node);
    }
  }
}

/** The cost over open ground. */
function estimate(from: AStarNode, to: AStarNode): number {
  const dx = Math.abs(from.x - to.x);
  const dy = Math.abs(from.y - to.y);
  // For dx 5 and dy 2: two diagonal steps and three straight ones, about 5.83.
  return Math.SQRT2 * Math.min(dx, dy) + Math.abs(dx - dy);
}

function pathTo(end: AStarNode): AStarNode[] {
  const path: AStarNode[] = [];
  for (let node: AStarNode | undefined = end; node; node = node.parent) path.push(node);
  return path.reverse();
}
