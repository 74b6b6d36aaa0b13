/*
 * Builds a whole field map from a Landscape and a seed, and does so for each of the plain
 * landscapes. Its fieldMap serves other map modules too. The plan is common to all fields: a great
 * clearing in the middle, a round of stops, and ways between them; the seed decides which
 * stretches are missing and how the trails bend. The work goes from the ground to ways, landmarks
 * and ponds, and then to plants, because each later step asks the shared Land what is still free.
 */
import { pebbles, tuft } from '@content/art/land/wild';
import { ink9, mix } from '@content/art/pen/colours';
import { stencil } from '@content/art/pen/paint';
import { dice, oneOf } from '@content/art/pen/random';
import { ellipse, type Point, path } from '@content/art/pen/svg';
import type { MapSource } from '@content/art/picture';
import { MapPathUtil } from '@/core/map/MapPathUtil';
import { Terrain } from '@/core/map/Terrain';
import { type Land, mapOf } from './Land';
import { type Landscape, landscapes } from './landscapes';
import { centreOf, fieldPlaces, mapRes } from './places';
import { between, blob, contains, moved, outline, oval, rounded, rugged, type Shape, trail } from './shape';
import { horizon, island, litter, pave, plant, pond, slabs, spots, taiji, turf } from './terrain';

const size = 2560;
const centre = centreOf(fieldPlaces.centre);
/**
 * The stops are in walking order, and there must be six: gapsOf counts modulo 6, and field reads
 * the one at index 3.
 */
const stops = fieldPlaces.round.map(centreOf);

const vale = rounded(
  [
    [500, 520],
    [2060, 520],
    [2400, 800],
    [2400, 2080],
    [2000, 2370],
    [560, 2370],
    [170, 2080],
    [170, 800],
  ],
  1,
);
/**
 * The vale enlarged by a twentieth about its middle, so x 170 becomes 114.5. Only the vale is
 * opened, which leaves a strip of ground before the edge.
 */
const brink = vale.map(([x, y]): Point => [1280 + (x - 1280) * 1.05, 1440 + (y - 1440) * 1.05]);
/**
 * Reaches 80 past the left, right and lower edges of the map, so only its upper rim at y 440 lies
 * within the picture.
 */
const plain: Shape = [
  [-80, 440],
  [size + 80, 440],
  [size + 80, size + 80],
  [-80, size + 80],
];

/** Two stretches of the round walk are left out, other ones in each field; ponds lie there. */
const gapsOf = (seed: number) => [seed % 6, (seed + 2 + (seed % 2)) % 6];

/**
 * The ways that everybody walks by himself, around ponds and houses: from the spawn to the round, and along it. Nothing may
 * hide him there, since it is the first that a new player sees.
 */
function walks(land: Land): Shape[] {
  const { spawn, round } = fieldPlaces;
  // Takes the cells as they are at this moment, so ponds and landmarks have to be in place before;
  // otherwise the routes would run straight through them.
  const terrain = new Terrain(land.cells());
  return [spawn, ...round].flatMap((from, i) => {
    // Spawn (i = 0) and the first stop (i = 1) both head for round[1]; after that each stop heads
    // for the next, and i = 6 wraps to round[0], which closes the loop.
    const to = round[Math.max(i, 1) % round.length]!;
    const turns = [from, ...terrain.route(MapPathUtil.logic2Pixel(from.x, from.y), to)].map(centreOf);
    // Because of the slice, leg is the index of the point before turn. An empty route leaves a
    // single point and so gives no trail.
    return turns.slice(1).map((turn, leg) => trail(turns[leg]!, between(turns[leg]!, turn, 0.5), turn, 180));
  });
}

const nextStop = (i: number) => stops[(i + 1) % stops.length]!;

/** The clearings, what is left of the round walk, and spokes that join its parts to the middle. */
function trails(look: Landscape, seed: number): Shape[] {
  const roll = dice(seed);
  // For seed 7 the gaps are 1 and 4. The two are 2 or 3 apart, so they don't touch, and the round
  // falls into two parts.
  const gaps = gapsOf(seed);
  // An unpaved way is bent by moving its middle sideways: 400 long with a swing of 0.2 bends by
  // 80. Paved ways stay straight and use up no rolls.
  const way = (from: Point, to: Point) => {
    const [x, y] = between(from, to, 0.5);
    const swing = look.paved ? 0 : roll(0.12, 0.22) * (roll() < 0.5 ? -1 : 1);
    return trail(from, [x + (to[1] - from[1]) * swing, y + (from[0] - to[0]) * swing], to, 104);
  };
  const clearing = (point: Point, rx: number, ry: number) =>
    look.paved ? oval(point, rx, ry) : blob(point, rx, ry, roll(1, 999));
  // One spoke for each part of the round: gaps 1 and 4 give spokes from stops 3 and 0, so both
  // parts stay joined to the middle.
  return [
    clearing(centre, 360, 250),
    ...stops.map(stop => clearing(stop, 160, 100)),
    ...stops.flatMap((stop, i) => (gaps.includes(i) ? [] : [way(stop, nextStop(i))])),
    ...gaps.map(gap => way(nextStop(gap + 1), centre)),
  ];
}

/** Old flagstones in rings, half sunk into the earth. */
function stoneCircle(colour: string): string {
  // The seed is fixed, so the stones lie alike in every unpaved field and only their colour
  // differs.
  const roll = dice(2);
  const stones = (count: number, reach: number) =>
    oval(centre, reach, reach * 0.56, count)
      .filter(() => roll() < 0.86)
      .map(point => blob(point, roll(30, 38), roll(16, 20), roll(1, 999)));
  // The middle stone can't drop out, unlike those in the rings. Each stone is drawn over a darker
  // copy 4 lower, which gives it thickness.
  return [blob(centre, 56, 30, 4), ...stones(8, 112), ...stones(15, 200)]
    .map(
      stone =>
        path(outline(moved(stone, 0, 4)), mix(colour, ink9, 0.2)) +
        path(outline(stone), mix(colour, '#EEF0E6', roll(0.3, 0.6))),
    )
    .join('');
}

function lay(land: Land, ways: Shape[], { paved, trail: colour, ground }: Landscape): void {
  if (paved) {
    pave(land, ways, {
      fill: slabs(colour),
      kerb: mix(colour, '#FFFFFF', 0.4),
      edge: mix(ground, ink9, 0.2),
    });
    land.paint(taiji(centre, 280, mix(ground, ink9, 0.15)));
    return;
  }
  // Outlines of 40 points or more keep every fourth before being roughened and smoothed, so 48
  // become 12; shorter ones keep all their points.
  const worn = ways.map((way, i) =>
    rounded(
      rugged(
        way.filter((_, n) => way.length < 40 || n % 4 === 0),
        60,
        i,
      ),
      1,
    ),
  );
  pave(land, worn, { fill: colour, kerb: mix(colour, ground, 0.5), edge: mix(colour, ground, 0.8) });
  const marks = [
    pebbles(mix(colour, ground, 0.3)),
    ellipse(0, 0, 30, 8, mix(colour, '#FFFFFF', 0.14)),
    tuft(mix(colour, ground, 0.8)),
  ].map(stencil);
  const roll = dice(5);
  for (const point of spots(land, 90, 4)) {
    // All four rim points must lie in the same way, so no mark hangs over an edge.
    if (worn.some(way => oval(point, 36, 12, 4).every(rim => contains(way, rim))))
      land.paint(oneOf(roll, marks)(...point));
  }
  land.paint(stoneCircle(colour));
}

/** The greatest pond that fits near a gap of the round walk. */
function pondAt(land: Land, gap: number): Shape | undefined {
  const wish = between(between(stops[gap]!, nextStop(gap), 0.5), centre, 0.1);
  const away = ([x, y]: Point) => Math.hypot(x - wish[0], y - wish[1]);
  // Nearest first, since find below takes the first shape that fits.
  const near = spots(land, 60, gap + 1)
    .filter(point => away(point) < 300)
    .sort((a, b) => away(a) - away(b));
  // Tests every fourth rim point only: any other index is truthy and passes at once.
  const fits = (shape: Shape) =>
    shape.every((rim, i) => i % 4 || (contains(vale, rim) && land.isVacant(rim, 50)));
  // The size is the outer loop, so 270 is tried at every spot before 220. If nothing fits, the
  // result is undefined and field leaves the pond out.
  return [270, 220, 170]
    .flatMap(reach => near.map(point => blob(point, reach, reach * 0.7, gap + 3)))
    .find(fits);
}

function field(land: Land, look: Landscape, seed: number): void {
  const ground = rugged(look.aloft ? brink : plain, 80, seed);
  horizon(land, look.air, 460);
  if (look.aloft) island(land, ground, look.air);
  turf(land, ground, look.ground);
  land.open(vale);

  const ways = trails(look, seed);
  lay(land, ways, look);
  const sites: Point[] = [
    [stops[3]![0], 540],
    [340, 900],
    [2270, 900],
  ];
  // Wraps round a short list: with two landmarks the third site gets the first again.
  sites.forEach((site, i) => {
    land.stand(look.landmarks[i % look.landmarks.length]!, site);
  });
  for (const [x, y] of [
    [-256, -250],
    [256, -250],
    [-256, 260],
    [256, 260],
  ] as const)
    land.stand(look.marker, [centre[0] + x, centre[1] + y]);
  // Set 80 above the foot of each landmark, where the building itself is seen, so that tall plants
  // don't cover it.
  const built = sites.map(([x, y]) => oval([x, y - 80], 130, 100, 8));
  const ponds = gapsOf(seed).flatMap(gap => {
    const shape = pondAt(land, gap);
    if (shape) pond(land, shape, look.water);
    return shape ? [shape] : [];
  });
  litter(land, ground, look.litter);
  const walked = walks(land);
  for (const walk of walked) land.reserve(walk);

  // Much taller than the clearing, 440 against 250, to keep the view of the middle open above and
  // below.
  const glade = oval(centre, 380, 440);
  land.reserve(glade);
  const inSight = [...walked, ...ways, ...built, ...ponds, glade];
  const inside = (point: Point) => contains(vale, point);
  if (!look.aloft)
    plant(
      land,
      { props: look.tall, step: 135, seed, where: point => point[1] > 470 && !inside(point) },
      inSight,
    );
  // Each scattering gets its own offset to the seed, so the patterns don't repeat. Tall props go
  // before low ones, which take the room that is left.
  plant(land, { props: look.tall, step: 190, seed: seed + 20, where: inside }, inSight);
  plant(land, { props: look.low, step: 150, seed: seed + 40, where: inside });
}

/** The field of a landscape; its id is also the seed of its trails. */
export const fieldMap = (id: number, look: () => Landscape): MapSource =>
  mapOf(id, size, fieldPlaces.spawn, land => field(land, look(), id));

export const maps: MapSource[] = Object.entries(landscapes).map(([name, look]) =>
  fieldMap(mapRes[name as keyof typeof landscapes], look),
);
