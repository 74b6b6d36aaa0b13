import { seededRandom } from '@server/kit/random';
import EasyStar from 'easystarjs';
import { AStar } from '@/core/map/AStar';
import { AStarGrid } from '@/core/map/AStarGrid';
import type { BenchCase } from './bench';

const SIZE = 300;
const [FREE, WALL] = [0, 1];
const GOAL = SIZE - 2;

/** Rows of a maze whose corridors join all cells with even coordinates, and here and there form a loop. */
function maze(): number[][] {
  const random = seededRandom('maze');
  const rows = Array.from({ length: SIZE }, () => Array<number>(SIZE).fill(WALL));
  const trail = [[0, 0]];
  rows[0][0] = FREE;
  while (trail.length > 0) {
    const [x, y] = trail.at(-1)!;
    const ways = [
      [2, 0],
      [-2, 0],
      [0, 2],
      [0, -2],
    ].filter(([dx, dy]) => rows[y + dy]?.[x + dx] === WALL);
    if (ways.length === 0) {
      trail.pop();
      if (x < GOAL && random() < 0.02) rows[y][x + 1] = FREE;
      continue;
    }
    const [dx, dy] = ways[Math.floor(random() * ways.length)];
    rows[y + dy / 2][x + dx / 2] = FREE;
    rows[y + dy][x + dx] = FREE;
    trail.push([x + dx, y + dy]);
  }
  return rows;
}

function ourSearch(rows: number[][]): () => number {
  const grid = new AStarGrid(SIZE, SIZE);
  for (const [y, row] of rows.entries()) {
    for (const [x, cell] of row.entries()) grid.setWalkable(x, y, cell === FREE);
  }
  grid.setEndNode(GOAL, GOAL);
  const finder = new AStar();
  return () => (finder.findPath(grid) ? finder.path.length : 0);
}

function referenceSearch(rows: number[][]): () => number {
  const finder = new EasyStar.js();
  finder.setGrid(rows);
  finder.setAcceptableTiles([FREE]);
  finder.enableDiagonals();
  finder.disableCornerCutting();
  finder.enableSync();
  return () => {
    let length = 0;
    finder.findPath(0, 0, GOAL, GOAL, path => {
      length = path.length;
    });
    finder.calculate();
    return length;
  };
}

export default [
  {
    name: 'path: corner to corner of a 300 × 300 maze',
    goal: 1,
    prepare() {
      const rows = maze();
      const [ours, reference] = [ourSearch(rows), referenceSearch(rows)];
      const [length, referenceLength] = [ours(), reference()];
      if (length === 0 || length > referenceLength)
        throw new Error(`our path has ${length} cells, theirs ${referenceLength}`);
      return { ours, reference };
    },
  },
] satisfies BenchCase[];
