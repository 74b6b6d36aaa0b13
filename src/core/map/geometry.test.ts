/*
 * Checks the walking geometry on small maps drawn as rows of text: straight passes, path
 * reduction, patrols, the draw of a random cell, the path finder and the routes of Terrain. Cells
 * are read from "x,y" texts and paths written back the same way, so that a whole path is expected
 * as one string, with "none" for a missing cell. The finder is also measured against a slower
 * exhaustive search on random maps.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { MapCellType } from '../const/adventure/map';
import { AStar } from './AStar';
import { AStarGrid } from './AStarGrid';
import { type Cell, centreOf, MapPathUtil, type Mask } from './MapPathUtil';
import { Terrain } from './Terrain';

/** From rows in which "#" is blocked. */
const maskOf = (...rows: string[]): Mask =>
  [...rows[0]].map((_, x) => rows.map(row => (row[x] === '#' ? MapCellType.Block : MapCellType.Nomal)));

const cell = (text: string): Cell => {
  const [x, y] = text.split(',').map(Number);
  return { x, y };
};
const cells = (text: string) => text.split(' ').map(cell);
const written = (path: readonly (Cell | undefined)[]) =>
  path.map(at => (at ? `${at.x},${at.y}` : 'none')).join(' ');

/**
 * The mask is indexed by column first, mask[x][y], so its own length is the width of the map. Grid
 * and finder are new for each call and carry nothing over from an earlier search.
 */
function search(mask: Mask, from: Cell, to: Cell): Cell[] | undefined {
  const grid = new AStarGrid(mask.length, mask[0].length);
  for (const [x, column] of mask.entries()) {
    for (const [y, type] of column.entries()) grid.setWalkable(x, y, type !== MapCellType.Block);
  }
  grid.setStartNode(from.x, from.y);
  grid.setEndNode(to.x, to.y);
  const finder = new AStar();
  return finder.findPath(grid) ? finder.path : undefined;
}

describe('a straight pass', () => {
  test.each([
    ['over open ground', ['......'], '0,0', '5,0', 0, '5,0'],
    ['stopping short', ['......'], '0,0', '5,0', 2, '3,0'],
    ['no longer than its stop', ['......'], '0,0', '2,0', 2, 'none'],
    ['to where one stands', ['......'], '1,0', '1,0', 0, 'none'],
    ['through a wall to the right', ['..#...'], '0,0', '5,0', 0, 'none'],
    ['through a wall to the left', ['..#...'], '5,0', '0,0', 0, 'none'],
    ['through a wall up to the left', ['......', '...#..'], '5,1', '0,0', 0, 'none'],
    ['touching a corner', ['.#', '..'], '0,0', '1,1', 0, '1,1'],
  ])('%s', (_, rows, from, to, stopShort, end) => {
    expect(written([MapPathUtil.straightPass(cell(from), cell(to), stopShort, maskOf(...rows))])).toBe(end);
  });
});

test.each([
  ['the edge of the map', ['...', '...', '...'], '2,2', [-2, -1], '0,1'],
  ['a wall', ['...#.', '...#.', '...#.'], '0,0', [2, 1], '2,1'],
  ['a wall right ahead', ['.#', '##'], '0,0', [2, 1], '0,0'],
])('a straight run ends before %s', (_, rows, from, [x, y], end) => {
  // Dividing by √5, the length of (2, 1), gives a unit vector. From 2,2 along (-2, -1) the line
  // meets the centre of 0,1, and the same stretch again would leave the map.
  const direction = { x: x / Math.sqrt(5), y: y / Math.sqrt(5) };
  expect(MapPathUtil.getStraightPassEndPos(cell(from), direction, maskOf(...rows))).toEqual(cell(end));
});

test('a path is reduced to its corners and its end', () => {
  // The way turns from level to diagonal at 2,0, so that cell stays; the start is dropped.
  expect(written(MapPathUtil.processPath(cells('0,0 1,0 2,0 3,1 4,2')))).toBe('2,0 4,2');
  expect(written(MapPathUtil.processPath(cells('0,0 1,0')))).toBe('1,0');
});

test('a patrol goes on after its nearest point, and round again', () => {
  const patrol = cells('0,0 10,0 10,10');
  // 5,0 is equally far from 0,0 and 10,0. The earlier point counts as the nearest, so the patrol
  // goes on to 10,0.
  const next = cells('0,0 9,1 10,10 5,0').map(from => MapPathUtil.getAIPathPos(from, patrol));
  expect(written(next)).toBe('10,0 10,10 0,0 10,0');
});

test('the draw of a cell to wander to gives up where there is none', () => {
  // 1,0 to 4,0 are free, yet none of them will do: only 5,0 is accepted here, and it is blocked.
  expect(MapPathUtil.getRandomMovePos(cell('0,0'), 5, maskOf('.....#'))).toBeUndefined();
  expect(MapPathUtil.getRandomMovePos(cell('0,0'), 5, maskOf('......'))).toEqual(cell('5,0'));
});

// A diagonal step needs both cells beside it free, while a straight pass may touch a corner. In
// the last case both sides are equally long, and the opening order in OpenList settles the tie.
describe('the path finder', () => {
  test.each([
    ['goes through a gap and cuts no corner', ['.#.', '...'], '0,0', '2,0', '0,0 0,1 1,1 2,1 2,0'],
    ['finds none through a closed wall', ['.#.', '.#.'], '0,0', '2,0', 'none'],
    ['finds none between two corners', ['.#', '#.'], '0,0', '1,1', 'none'],
    ['answers at once on its goal', ['..'], '1,0', '1,0', '1,0'],
    [
      'takes the side it opened first among equals',
      ['...', '.#.', '...'],
      '0,1',
      '2,1',
      '0,1 0,0 1,0 2,0 2,1',
    ],
  ])('%s', (_, rows, from, to, path) => {
    expect(written(search(maskOf(...rows), cell(from), cell(to)) ?? [undefined])).toBe(path);
  });

  test('finds the shortest path, as trying all ways does', () => {
    const log = vi.spyOn(console, 'log').mockImplementation(() => {});
    onTestFinished(() => log.mockRestore());
    for (let round = 0; round < 150; round++) {
      const row = () => Array.from({ length: 12 }, () => (Math.random() < 0.25 ? '#' : '.')).join('');
      // The extra dots keep 0,0 and 12,10 free on a map of 13 by 11 cells, whatever is drawn.
      const rows = [`.${row()}`, ...Array.from({ length: 10 }, () => `${row()}.`)];
      const path = search(maskOf(...rows), cell('0,0'), cell('12,10'));
      const steps = path?.slice(1).map(({ x, y }, index) => Math.hypot(x - path[index].x, y - path[index].y));
      const length = steps?.reduce((sum, step) => sum + step) ?? Number.POSITIVE_INFINITY;
      // Lengths are compared, not cells, as several paths may be equally short. Without a way both
      // sides are infinite, which counts as close.
      expect(length, rows.join('\n')).toBeCloseTo(costsFromCorner(rows)[10][12]);
    }
  });
});

/** Improves every cell's cost from its neighbours' until none changes. */
function costsFromCorner(rows: string[]): number[][] {
  // Indexed by row first, unlike a mask, so the cost of 12,10 is at [10][12].
  const costs = rows.map(row => [...row].map(() => Number.POSITIVE_INFINITY));
  const isFree = (x: number, y: number) => rows[y]?.[x] === '.';
  const steps = cells('-1,-1 0,-1 1,-1 -1,0 1,0 -1,1 0,1 1,1');
  const queue = [{ x: 0, y: 0, cost: 0 }];
  // The loop also visits what is pushed while it runs, and ends once no cost improves.
  for (const { x, y, cost } of queue) {
    // The margin keeps rounding differences between sums of the same steps from passing as
    // improvements.
    if (cost >= costs[y][x] - 1e-9) continue;
    costs[y][x] = cost;
    for (const step of steps) {
      const next = { x: x + step.x, y: y + step.y, cost: cost + Math.hypot(step.x, step.y) };
      // For a level or upright step the last two checks repeat the cell itself and the next one;
      // they matter for diagonals only.
      if (isFree(next.x, next.y) && isFree(x, next.y) && isFree(next.x, y)) queue.push(next);
    }
  }
  return costs;
}

test('a route around a wall stops short too, and begins at the centre where the role would graze the wall', () => {
  const terrain = new Terrain(maskOf('.#...', '.....'));
  // The full path has six cells. Without the last two it is 0,0 0,1 1,1 2,1, which reduces to its
  // corner and its end.
  expect(written(terrain.route(centreOf(cell('0,0')), cell('4,0'), 2))).toBe('0,1 2,1');
  expect(written(terrain.route(centreOf(cell('0,0')), cell('1,1')))).toBe('1,1');
  expect(written(terrain.route({ x: 60, y: 10 }, cell('1,1')))).toBe('0,0 1,1');
});
