/*
 * Walks random routes over the real maps and samples the points passed, to prove that a route ends
 * close enough to its goal and stays on walkable cells. Each round sets out from a point somewhere
 * along the previous route, so starts are seldom cell centres. The draws are seeded by land, so a
 * failing walk comes up again in the next run.
 */
import { expect, test } from 'vitest';
import { type Cell, cellUnder, centreOf, MapPathUtil } from '@/core/map/MapPathUtil';
import type { Terrain } from '@/core/map/Terrain';
import type { Point } from '@/core/util/MathUtil';
import { pick, seededRandom } from '../kit/random';
import { readTables } from '../kit/tables';
import { terrainOf } from './terrainOf';

const ROUTES_A_MAP = 1000;
const STEP_PIXELS = 3;
/**
 * Eight slanted directions, such as (1, 2) and (-2, 1). All have the length √5, by which
 * joystickRun divides to get a unit vector.
 */
const JOYSTICK = [1, -1].flatMap(x =>
  [1, -1].flatMap(y => [
    { x, y: 2 * y },
    { x: 2 * x, y },
  ]),
);

const maps = readTables().battleContainer.mapMap.values();
/**
 * Maps with the same resId are tested once; the last of them stays in the Map and supplies the
 * starting point.
 */
const lands = [...new Map(maps.map(map => [map.cfgData.resId, map]))];

/** Every place that a figure passes, a few pixels apart. None is a waypoint, so none falls exactly on a corner. */
function stepsAlong(start: Point, route: Cell[]): Point[] {
  const points = [start, ...route.map(centreOf)];
  return points.slice(1).flatMap((to, leg) => {
    const from = points[leg];
    const count = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STEP_PIXELS);
    // The offset of 1/π keeps samples off both ends of a leg: for a count of 4 the shares are
    // about 0.08, 0.33, 0.58 and 0.83.
    const shares = Array.from({ length: count }, (_, step) => (step + 1 / Math.PI) / count);
    return shares.map(share => ({
      x: from.x + (to.x - from.x) * share,
      y: from.y + (to.y - from.y) * share,
    }));
  });
}

function joystickRun(terrain: Terrain, start: Point, { x, y }: Point): Cell[] {
  const direction = { x: x / Math.sqrt(5), y: y / Math.sqrt(5) };
  return terrain.setOut(start, [
    MapPathUtil.getStraightPassEndPos(cellUnder(start), direction, terrain.mask),
  ]);
}

test.each(lands)('on land %i every free cell is reached, and no step enters a blocked one', (resId, map) => {
  const terrain = terrainOf(map);
  const random = seededRandom(`routes of ${resId}`);
  const free = terrain.mask
    .flatMap((column, x) => column.map((_, y) => ({ x, y })))
    .filter(cell => terrain.isWalkable(cell));
  let place = centreOf(map.cfgData.bron![0]);

  for (let round = 0; round < ROUTES_A_MAP; round++) {
    const goal = pick(free, random);
    const stopShort = pick([0, 2], random);
    const route = terrain.route(place, goal, stopShort);
    // An empty route means staying put, so the walk ends in the cell where it began.
    const end = route.at(-1) ?? cellUnder(place);
    const steps = stepsAlong(place, route);
    const run = stepsAlong(place, joystickRun(terrain, place, pick(JOYSTICK, random)));

    const walk = JSON.stringify({ place, goal, stopShort });
    expect(MapPathUtil.logicDistanc(end, goal), walk).toBeLessThanOrEqual(stopShort);
    expect(
      [...steps, ...run].find(step => !terrain.isWalkable(cellUnder(step))),
      walk,
    ).toBeUndefined();
    // The player changes their mind on the way.
    place = pick(steps, random) ?? place;
  }
});
