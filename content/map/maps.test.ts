/*
 * Checks the walk masks of the maps listed here, then the rules by which a `Land` turns shapes and
 * props into such a mask. City maps are held to the city's named places, all others to the field
 * clearings. A second check walks the round of each field along routes found by the game's own
 * `Terrain`. The last block builds bare meadows of 1024 pixels and tries one prop or shape on
 * each. Masks are read column first, as `mask[x][y]`.
 */
import { Ground } from '@content/art/picture';
import { describe, expect, it } from 'vitest';
import { cellUnder, centreOf, MapPathUtil } from '@/core/map/MapPathUtil';
import { Terrain } from '@/core/map/Terrain';
import { maps as cities } from './city.maps';
import { maps as copies } from './copies.maps';
import { maps as fields } from './fields.maps';
import { maps as islands } from './islands.maps';
import { Land } from './Land';
import { type Cell, cityPlaces, fieldPlaces } from './places';
import { houses, trees } from './props';
import { box } from './shape';
import { maps as towers } from './towers.maps';

const { spawn, npcs, scenery, captures, strolls } = cityPlaces;
const inCity = [spawn, ...Object.values(npcs), ...scenery, ...captures, ...strolls];
const inFields = [fieldPlaces.spawn, fieldPlaces.centre, ...fieldPlaces.round, ...fieldPlaces.posts];

/** The cells that straight steps lead to from a start. */
function reach(mask: number[][], start: Cell): Set<string> {
  const seen = new Set<string>();
  const waiting = [start];
  // The array grows while it is walked: `for...of` also visits what is pushed meanwhile, so the
  // flood ends once no new cell turns up.
  for (const { x, y } of waiting) {
    // A cell beyond the mask reads as undefined and counts as blocked, so the edges need no check
    // of their own. Several neighbours may queue the same cell; the text key catches the repeats,
    // which equal but separate objects in a `Set` would not.
    if ((mask[x]?.[y] ?? Ground.Blocked) === Ground.Blocked || seen.has(`${x},${y}`)) continue;
    seen.add(`${x},${y}`);
    waiting.push({ x: x + 1, y }, { x: x - 1, y }, { x, y: y + 1 }, { x, y: y - 1 });
  }
  return seen;
}

describe.each([
  ...cities.map(map => ({ map, places: inCity })),
  ...[...fields, ...copies, ...towers, ...islands].map(map => ({ map, places: inFields })),
])('map $map.id', ({ map, places }) => {
  const mask = map.cells();

  it('has its named places in the open', () => {
    // Stricter than walkable: a place behind a crown fails too. Comparing the filtered list with
    // an empty one makes a failure name the cells.
    expect(places.filter(({ x, y }) => mask[x]![y] !== Ground.Free)).toEqual([]);
  });

  it('is one piece of walkable ground, with a cell for every part of the picture', () => {
    expect([mask.length, mask[0]!.length]).toEqual([Math.ceil(map.width / 64), Math.ceil(map.height / 64)]);
    // Both lists begin with the spawn, so the flood starts where players do. Any pocket it can't
    // enter makes the two counts differ.
    expect(reach(mask, places[0]!).size).toBe(mask.flat().filter(cell => cell !== Ground.Blocked).length);
  });
});

it.each(fields)('field $id hides hardly anybody who walks its round', map => {
  const mask = map.cells();
  const terrain = new Terrain(mask);
  const { spawn, round } = fieldPlaces;
  const hiddenFrom = (start: Cell) => {
    const turns = [start, ...terrain.route(centreOf(start), MapPathUtil.getAIPathPos(start, round))].map(
      centreOf,
    );
    // Samples each leg at least every 8 pixels: 100 pixels give 13 samples. A leg's end is left to
    // the next leg, and a leg of no length gives no samples, so nothing is divided by zero.
    const steps = turns.slice(1).flatMap((to, leg) => {
      const from = turns[leg]!;
      const count = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / 8);
      const at = (step: number) => ({
        x: from.x + ((to.x - from.x) * step) / count,
        y: from.y + ((to.y - from.y) * step) / count,
      });
      return Array.from({ length: count }, (_, step) => cellUnder(at(step)));
    });
    return steps.filter(({ x, y }) => mask[x]![y] !== Ground.Free).length / steps.length;
  };
  expect(Math.max(...[spawn, ...round].map(hiddenFrom))).toBeLessThan(0.08);
});

describe('the mask of a land', () => {
  const meadow = () => {
    const land = new Land(1024, { x: 0, y: 15 });
    land.open(box(0, 0, 1024, 1024));
    return land;
  };

  it('stops walkers at a trunk between two cells and hides them behind its crown', () => {
    const land = meadow();
    // The trunk spans x 238 to 262, across the border at 256 between columns 3 and 4. Its foot at
    // y 500 lies in row 7, and the cover of 220 reaches up to y 280, in row 4.
    land.stand(trees.pine(), [250, 500]);
    expect(land.cells()[3]!.slice(3, 9)).toEqual([
      Ground.Free,
      Ground.Behind,
      Ground.Behind,
      Ground.Behind,
      Ground.Blocked,
      Ground.Free,
    ]);
  });

  it('lets nobody walk on the roof of a shop', () => {
    const land = meadow();
    land.stand(houses.shop('茶', '#2B6F6A'), [544, 640]);
    expect(land.cells().flat()).not.toContain(Ground.Behind);
  });

  it('lets walkers through a gate but not through its posts', () => {
    const land = meadow();
    // The posts stand at x 294, 424, 664 and 794, which are columns 4, 6, 10 and 12. Column 8 is
    // the middle of the gate.
    land.stand(houses.archway('门'), [544, 490]);
    const mask = land.cells();
    expect([mask[6]![7], mask[8]![7], mask[10]![7]]).toEqual([Ground.Blocked, Ground.Behind, Ground.Blocked]);
  });

  it('blocks the far bank of a river until a bridge leads there', () => {
    const land = meadow();
    // The river fills columns 7 and 8 from top to bottom. Column 12 stays open ground but is cut
    // off.
    land.block(box(448, 0, 576, 1024));
    expect(land.cells()[12]![3]).toBe(Ground.Blocked);
    // Opened after the block, the bridge wins over the water in row 3, and it overlaps both banks
    // a little.
    land.open(box(440, 192, 590, 256));
    expect(land.cells()[12]![3]).toBe(Ground.Free);
  });
});
