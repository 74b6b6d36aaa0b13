/*
 * Paints the city map and settles where one can walk on it. The function city lays the ground
 * first, from the horizon up to the paved ways, and then hands the same Land to eight quarters in
 * turn. The quarters add paint, standing props and open, blocked or reserved ground to that shared
 * Land, so their order matters: gardens comes last and fills in around the others. Coordinates are
 * pixels of the whole map, and much of the plan is mirrored about one vertical axis.
 */
import { boat, bridge } from '@content/art/land/furniture';
import { imperial } from '@content/art/land/roof';
import { foliage } from '@content/art/land/tree';
import { flowers, koi, lotus, pebbles, petals, reeds, tuft } from '@content/art/land/wild';
import { cinnabar, gold3 } from '@content/art/pen/colours';
import { lettering } from '@content/art/pen/letters';
import { linear } from '@content/art/pen/paint';
import { brushLine, d, ellipse, type Point, path, place, repeat } from '@content/art/pen/svg';
import type { MapSource } from '@content/art/picture';
import { type Land, mapOf } from './Land';
import { centreOf, cityPlaces, mapRes } from './places';
import { houses, type Prop, rock, street, thing, trees } from './props';
import { box, contains, oval, rounded, rugged, type Shape, trail } from './shape';
import { type Air, horizon, island, litter, pave, plant, pond, slabs, taiji, turf } from './terrain';

/** The line from the gate through the square to the halls. */
const axis = 1568;
const square: Point = [axis, 1580];
/**
 * The middle of the arena; gardens reads it too, to keep tall plants off the platform, so both
 * follow when it moves.
 */
const ring: Point = [2528, 930];

/**
 * One value goes to both the horizon and the island, which keeps the two in the same colours.
 */
const air: Air = { sky: '#6FA9A2', mist: '#EDEFDD', rock: '#4F908B' };

const plateau = rugged(
  [
    [330, 640],
    [900, 560],
    [2240, 560],
    [2780, 640],
    [2930, 1100],
    [2940, 2100],
    [2760, 2560],
    [2100, 2660],
    [1850, 2790],
    [1290, 2790],
    [1040, 2660],
    [400, 2580],
    [160, 2150],
    [150, 1100],
  ],
  70,
  4,
);
/** The plateau without its brink. */
const streets: Shape = plateau.map(([x, y]) => [axis + (x - axis) * 0.965, 1680 + (y - 1680) * 0.96]);

/**
 * Two basins joined by a waist between about x 690 and 890, from y 2010 to 2240. The bridge in
 * lakeside crosses that waist at y 2144, so the two have to move together.
 */
const lake = rounded([
  [520, 1760],
  [900, 1700],
  [1080, 1860],
  [900, 2010],
  [880, 2240],
  [1130, 2330],
  [1060, 2520],
  [700, 2520],
  [520, 2380],
  [690, 2240],
  [690, 2030],
  [430, 1960],
]);

/**
 * Overlapping shapes join into one network: the boxes around x 1000 and 2136 lead from the side
 * halls down into the cross street, which starts at y 1480. The list is used twice, as paving and
 * as ground that gardens keeps in sight.
 */
const ways: Shape[] = [
  oval(square, 470, 280),
  box(axis - 110, 1240, axis + 110, 2700),
  oval([axis, 2690], 220, 70),
  box(330, 1480, 2820, 1670),
  box(860, 1250, 2280, 1350),
  box(950, 1300, 1050, 1500),
  box(2086, 1300, 2186, 1500),
  box(550, 1080, 666, 1500),
  oval([608, 1090], 250, 120),
  box(1080, 2090, 2620, 2200),
  oval([2272, 2210], 240, 140),
  trail([1100, 2144], [800, 2144], [400, 2144], 104),
  oval([410, 2140], 150, 84),
  trail([2260, 1300], [2500, 1260], [2500, 1060], 104),
  trail([1180, 1260], [1130, 860], [1400, 850], 92),
  trail([1956, 1260], [2006, 860], [1736, 850], 92),
  box(1380, 790, 1756, 896),
];

/** Stands a prop and its mirror image on both sides of the axis. */
function flank(land: Land, prop: Prop, [out, y]: Point, size = 1): void {
  // The distance is counted from the axis, not from the map's edge: 140 gives x 1428 here and 1708
  // on the other side.
  land.stand(prop, [axis - out, y], size);
  // The negative size is what turns the prop round, so callers pass a positive one.
  land.stand(prop, [axis + out, y], -size);
}

function palace(land: Land): void {
  land.paint(taiji(square, 300));
  land.stand(houses.hall({ half: 240, name: '凌云殿' }), [axis, 1270]);
  land.stand(houses.hall({ half: 190, made: imperial }), [axis, 790]);
  // This hall and the next stand 568 to either side of the axis, but flank can't place them, since
  // each bears its own name.
  land.stand(houses.hall({ half: 140, eaves: 1, bays: 3, name: '藏经阁' }), [1000, 1250]);
  land.stand(houses.hall({ half: 140, eaves: 1, bays: 3, name: '炼丹房' }), [2136, 1250]);
  land.stand(street.burner(), [axis, 1386], 0.85);
  land.stand(street.furnace(), [2300, 1440], 0.6);
  flank(land, houses.wall(190), [440, 730]);
  flank(land, trees.broad(foliage.peach), [350, 1316], 0.9);
  flank(land, street.lamp(), [128, 1330]);
  flank(land, street.column(), [448, 1440]);
  flank(land, street.stoneLantern(), [384, 1790]);
  flank(land, trees.shrub(foliage.peach), [290, 1880]);
}

function avenue(land: Land): void {
  flank(land, street.lamp(), [140, 1960]);
  flank(land, street.stoneLantern(), [140, 2060]);
  flank(land, trees.broad(foliage.peach, 7), [310, 2070], 0.9);
  flank(land, trees.broad(foliage.plum, 2), [330, 2420], 0.9);
  land.stand(houses.archway('栖云城'), [axis, 2570]);
  flank(land, houses.wall(110), [396, 2570]);
  flank(land, street.stoneLantern(), [196, 2716]);
}

function towerGarden(land: Land): void {
  land.stand(houses.pagoda(5), [608, 1030]);
  // Lanterns and flags are set evenly about the pagoda's x of 608: 208 to each side here, 108 for
  // the flags below.
  for (const x of [400, 816]) land.stand(street.stoneLantern(), [x, 1130]);
  for (const x of [500, 716]) land.stand(street.flag('问道', '#2B6F6A'), [x, 1400], 1);
  // Each bamboo gets its own x as its argument, so the three calls differ without a separate list
  // of numbers.
  for (const point of [
    [320, 1420],
    [250, 1330],
    [400, 1350],
  ] as const)
    land.stand(trees.bamboo(point[0]), point);
}

function arena(land: Land): void {
  const [x, y] = ring;
  // The strings are joined from the bottom up: the darker ellipse sits 22 lower and shows as the
  // platform's side, and the sign is squeezed to 0.6 of its height to lie flat on the floor.
  land.paint(
    ellipse(x, y + 22, 290, 156, '#8E9E8A') +
      ellipse(x, y, 290, 156, '#EDEBD8') +
      ellipse(x, y, 250, 132, linear(['#B9573F', '#9A3F2C']), { stroke: gold3, width: 5 }) +
      ellipse(x, y, 214, 112, 'none', { stroke: gold3, width: 8, dash: '26 12', strokeOpacity: 0.6 }) +
      place(x, y + 34, lettering(0, 0, '武', { size: 190, face: 'brush', fill: gold3 }), 'scale(1 .6)'),
  );
  // Somewhat wider than the painted 290 by 156, which leaves a margin around the rim.
  land.reserve(oval(ring, 310, 190));
  // Both sides are stood without a negative size, unlike in flank, so the writing on the flags
  // isn't mirrored.
  for (const side of [-1, 1]) {
    land.stand(street.drum(), [x + side * 110, y - 150]);
    land.stand(street.flag('比武'), [x + side * 250, y - 90]);
    land.stand(street.flag('论剑'), [x + side * 290, y + 100]);
  }
}

function market(land: Land): void {
  land.stand(houses.shop('珍宝阁', '#2B6F6A'), [2530, 1462], 0.95);
  land.stand(houses.shop('酒仙居', cinnabar), [2080, 2070], 0.95);
  land.stand(houses.shop('茶香楼', '#3F6F9A'), [2470, 2070], 0.95);
  land.stand(street.stall('#C8503A', ['#F2A08C', '#F2CF68', '#93C486']), [2790, 1462], 0.9);
  land.stand(street.stall('#2F8C7D', ['#C3ABE6', '#F6C6C0', '#F3E7CB']), [2280, 1770]);
  land.stand(street.stall('#D29A41', ['#E2603E', '#93C486', '#F2CF68']), [2690, 1770]);
  land.stand(street.lanternRope(190), [2486, 1690]);
  for (const point of [
    [2110, 1740],
    [2276, 2050],
    [2830, 1740],
  ] as const)
    land.stand(street.jars(), point);
}

function homes(land: Land): void {
  land.stand(street.well(), [2272, 2230]);
  land.stand(trees.broad(foliage.ginkgo), [2740, 2130], 1.3);
  land.stand(houses.cottage(), [2560, 2460]);
  land.stand(houses.cottage(), [2200, 2560], 0.95);
}

function lakeside(land: Land): void {
  pond(land, lake, {
    colour: '#62B0A8',
    bank: '#E5E4CF',
    afloat: [lotus(true), lotus(true), lotus(false), koi('#E2603E')],
  });
  // Painted after the pond, as boat and bridge have to lie over the water.
  land.paint(place(760, 1850, boat()) + place(788, 2144, bridge(170)));
  // Must follow the pond: it opens a strip 64 high across the waist, centred on the bridge's y of
  // 2144. Without it the lake would cut the western way in two.
  land.open(box(600, 2112, 980, 2176));
  land.block(box(620, 2176, 960, 2240));
  land.stand(houses.pavilion(), [370, 2090]);
  for (const point of [
    [1130, 1990],
    [420, 1830],
    [480, 2490],
  ] as const)
    land.stand(trees.willow(), point, 1.1);
  for (const point of [
    [960, 1740],
    [560, 2310],
    [1120, 2440],
    [520, 2000],
  ] as const)
    land.stand(thing(reeds()), point);
  // The waterfall starts 88 wide at y 2500, just inside the lake's southern shore, spreads to 112
  // by y 2650 and drops on to y 2950.
  const fall = d`M826 2500h88q8 100 12 150v300h-112v-300q4-50 12-150Z`;
  // Five threads, 18 apart from x 834 to 906; the odd ones start 50 lower, so their ends don't
  // line up.
  const threads = repeat(5, i => d`M${834 + i * 18} ${2560 + (i % 2) * 50}v${260}`);
  land.paint(
    path(fall, linear(['#79BCB4', ['#79BCB4', 1, 0.26], ['#F2FBF4', 1, 0.36], ['#FFFFFF', 0.4]])) +
      brushLine(threads, '#B5DDD2', 3, { dash: '60 24' }),
  );
  land.block(box(800, 2480, 940, 2760));
}

function gardens(land: Land): void {
  const { spawn, npcs, scenery, captures, strolls } = cityPlaces;
  // Every place where somebody or something is put by cell becomes an oval of radius 50. These are
  // reserved before the scattering below, and tall plants also get them as shapes to keep in
  // sight.
  const named = [spawn, ...Object.values(npcs), ...scenery, ...captures, ...strolls].map(cell =>
    oval(centreOf(cell), 50, 50, 8),
  );
  for (const shape of named) land.reserve(shape);
  litter(land, streets, [
    tuft('#5D9580'),
    tuft('#6BA383'),
    tuft('#A9D0A0'),
    flowers('#FBF4E3', '#5D9580'),
    flowers('#F6B4B4', '#5D9580'),
    petals('#F9DAD4'),
    pebbles('#C9D2BE'),
  ]);
  // Handed over with the tall plants only. Besides ways and places it holds the ground between the
  // two great halls, the market, the strip behind the pagoda and the upper avenue.
  const inSight = [
    ...ways,
    ...named,
    lake,
    oval(ring, 290, 156),
    box(1280, 900, 1860, 1270),
    box(1900, 1740, 2660, 2070),
    box(460, 380, 760, 900),
    box(1200, 1780, 1940, 2090),
  ];
  const where = (point: Point) => contains(streets, point);
  const tall = [
    trees.pine(),
    trees.pine(),
    trees.broad(foliage.peach, 9),
    trees.broad(foliage.green),
    trees.broad(foliage.maple, 5),
  ];
  const low = [
    trees.shrub(foliage.green),
    trees.shrub(foliage.green),
    trees.shrub(foliage.peach),
    trees.shrub(foliage.wisteria),
    rock('#93A8A0', '#7FB58E', 3),
  ];
  plant(land, { props: tall, step: 170, seed: 3, where }, inSight);
  // Low plants come second, with a closer step and another seed, and may stand near the ways
  // because they hide little.
  plant(land, { props: low, step: 150, seed: 12, where });
}

function city(land: Land): void {
  horizon(land, air, 600);
  island(land, plateau, air);
  turf(land, plateau, '#80B294');
  // Only the shrunken outline is opened, so one stops short of the brink: a rim point at x 150 is
  // drawn in to about 200.
  land.open(streets);
  pave(land, ways, { fill: slabs('#DADDC8'), kerb: '#F0EEDC', edge: '#7F9884' });
  // The order counts: lakeside reopens ground that its own pond has taken, and gardens needs the
  // claims of the seven before it.
  for (const quarter of [palace, avenue, towerGarden, arena, market, homes, lakeside, gardens]) quarter(land);
}

export const maps: MapSource[] = [mapOf(mapRes.city, 3072, cityPlaces.spawn, city)];
