/** The sect war's islands in the sky. Its windows lay their signs on the sites named here. */
import { cloudBank, crane, scrollCloud, streak } from '../land/cloud';
import { burner, column, drum, flagPole, stoneLantern, tent } from '../land/furniture';
import { archway, cottage, hall, pagoda, pavilion } from '../land/house';
import { range, skyline } from '../land/mountain';
import { imperial, type Materials, timber } from '../land/roof';
import { bamboo, broadTree, type Foliage, foliage, pine, shrub, willow } from '../land/tree';
import { crystals, lotus } from '../land/wild';
import { gold2, gold3, ink9, mix } from '../pen/colours';
import { linear, linearBetween, radial } from '../pen/paint';
import { dice } from '../pen/random';
import {
  brushLine,
  circle,
  d,
  ellipse,
  faded,
  line,
  mirrored,
  type Point,
  path,
  place,
  rect,
  repeat,
  scaled,
  through,
} from '../pen/svg';

/**
 * Shared by the overview and the island view. Only the height differs between them, and heavens
 * takes it as an argument.
 */
const WIDTH = 656;
export const OVERVIEW_HEIGHT = 1100;
export const ISLAND_HEIGHT = 920;

/** Where the doors of the five cities stand on an island's picture, and that of the hall. */
export const CITY_SITES: Point[] = [
  [176, 764],
  [484, 716],
  [160, 536],
  [512, 492],
  [318, 400],
];
/**
 * Higher up than every city site. The city sites run from the lowest to the highest, paired by
 * index with CITIES, and islandView draws them in reverse so that a lower island overlaps the one
 * above. A new order has to be made in both lists.
 */
export const HALL_SITE: Point = [328, 152];

/**
 * Swaps the three tile colours and takes everything else from timber, so a change to timber
 * reaches all these roofs.
 */
const tiled = (tileLight: string, tile: string, tileShade: string) => ({
  ...timber,
  tileLight,
  tile,
  tileShade,
});
const azure = tiled('#A6D6EE', '#3E84B4', '#22477C');
const violet = tiled('#D9CCF6', '#7C68B8', '#43367A');
const crimson = tiled('#F6B49A', '#C0503C', '#74241E');

/**
 * Bodies are drawn around their own (0, 0), usually the foot or the door, so a change of size
 * keeps them standing on the same spot. A negative size is used where a piece should face the
 * other way.
 */
const at = (x: number, y: number, size: number, body: string) => place(x, y, body, scaled(size));

/** A lawn around (0, 0) on a rock that hangs in the air. */
function floatingRock(half: number, depth: number, seed: number, lawn = '#8FC79A'): string {
  // All the roughness below draws on this one sequence. The same seed gives the same rock, and an
  // added or moved roll changes everything rolled after it.
  const roll = dice(seed);
  // Twenty-two points around an ellipse 0.3 as high as it is wide, which makes the lawn look seen
  // from a low angle.
  const rim = Array.from({ length: 22 }, (_, i): Point => {
    // One reach serves both axes, so a point moves straight in or out along its own ray and the
    // points keep their order around the rim.
    const [angle, reach] = [(i / 22) * 2 * Math.PI, roll(0.94, 1.03)];
    return [half * reach * Math.cos(angle), half * 0.3 * reach * Math.sin(angle)];
  });
  const fang = (x: number, wide: number, long: number, dark: number) => {
    // The tip leans in to 0.86 of the fang's x, give or take 4, so the fangs gather toward the
    // middle as they go down.
    const tip: Point = [x * 0.86 + roll(-4, 4), long];
    // One side of the fang from the lawn downward; -1 is left and 1 is right. Between 0.36 and
    // 0.46 of the length the width drops from at least 0.8 to at most 0.62, which makes a ledge in
    // the rock.
    const flank = (side: number): Point[] => [
      [x + side * wide, 0],
      [x + side * wide * roll(0.8, 0.95), long * 0.36],
      [x * 0.95 + side * wide * roll(0.5, 0.62), long * 0.46],
      [x * 0.9 + side * wide * roll(0.34, 0.46), long * 0.74],
    ];
    // The right side is reversed so that the outline runs down the left, round the tip and back up
    // the right. Without that it would cross itself.
    const [left, right] = [flank(-1), flank(1).reverse()];
    // The gradient spans the depth of the whole rock and not the fang's own length, so fangs of
    // different lengths agree in colour at the same height.
    const face = linearBetween([0, 0], [0, depth], [mix('#8C8478', ink9, dark), mix('#4F6F80', ink9, dark)]);
    // The second shape darkens the part right of a slanting middle line. It shares the tip and the
    // right flank with the first, so the shade ends exactly at the outline.
    return (
      path(`${through([...left, tip, ...right])}Z`, face) +
      path(`${through([[x + wide * 0.1, 0], [x - wide * 0.1, long * 0.45], tip, ...right])}Z`, ink9, {
        opacity: 0.24,
      })
    );
  };
  // Listed from the outside in, because the middle fang must be painted last to stand in front.
  // Later ones are also wider and lighter. For half 150 and depth 140 the first is 31.5 to each
  // side and about 63 long before its roll, the last 51.3 and 140.
  const fangs = [-0.76, 0.76, -0.52, 0.5, -0.24, 0.26, 0].map((share, i) =>
    fang(
      share * half,
      half * (0.21 + i * 0.022),
      depth * (1 - Math.abs(share) * 0.72) * roll(0.86, 1),
      0.3 - i * 0.05,
    ),
  );
  const vine = (i: number) => {
    // Ten vines use rim points 1 to 10, which lie on the lower half of the ellipse where y is
    // positive, so they hang from the front edge only. With 22 points the index stays in range.
    const [x, y] = rim[1 + i]!;
    // Starts slightly inside the rim so that the turf covers the upper end. On a rock of half 150
    // a vine is between 6 and 29 long.
    return d`M${x * 0.97} ${y}v${roll(6, 8 + half * 0.14)}`;
  };
  const turf = `${through(rim)}Z`;
  // A stroke in the colour of the fill, with round joins, softens the corners between the rim
  // points.
  const soft = { join: 'round', width: 6 } as const;
  // The dark copy of the turf lies a little lower, 8 for a half of 150, and shows below the light
  // one as the thickness of the lawn. Both hide the flat tops of the fangs.
  return (
    fangs.join('') +
    brushLine(repeat(10, vine), mix(lawn, ink9, 0.38), 3 + half / 50) +
    place(0, 3 + half / 30, path(turf, mix(lawn, ink9, 0.38), { ...soft, stroke: mix(lawn, ink9, 0.38) })) +
    path(turf, linear([mix(lawn, '#FFF6D8', 0.4), lawn]), { ...soft, stroke: lawn })
  );
}

/**
 * Flattened by 0.27, close to the lawn's 0.3, so paving and lawn seem to lie in one plane. The
 * half given here should stay below that of the rock.
 */
const court = (half: number) =>
  ellipse(0, 3, half, half * 0.27, '#9DAE9C') +
  ellipse(0, 0, half, half * 0.27, '#F1EBD8') +
  ellipse(0, 0, half * 0.88, half * 0.23, 'none', { stroke: gold3, width: 1.4 });

/**
 * x is the left edge of the water and not its middle, so a caller who wants it centred takes off
 * half the width, as serverIsland does with 8 for a width of 16. The water fades to nothing at its
 * lower end.
 */
const fall = (x: number, y: number, wide: number, long: number) =>
  ellipse(x + wide / 2, y - 4, wide * 1.3, wide * 0.4, '#8FD2D6') +
  rect(x, y - 2, wide, long, linear(['#DDF4F2', ['#FFFFFF', 0.85, 0.3], ['#FFFFFF', 0]])) +
  line(d`M${x + wide * 0.3} ${y}v${long * 0.6}M${x + wide * 0.7} ${y + 6}v${long * 0.45}`, '#8FC3C8', 1.2);

const wisp = (x: number, y: number, size: number) => at(x, y, size, scrollCloud('#FFFBEE', gold3, 2.4));

/** The Lingxiao hall on its rock, 400 wide; its door stands on (0, 0). */
export const lingxiaoHall = () =>
  place(
    0,
    4,
    floatingRock(176, 130, 7, '#CFE2C0') + court(156) + fall(-96, 46, 16, 96) + fall(84, 48, 12, 80),
  ) +
  mirrored(at(126, -8, 0.23, pagoda(4, imperial))) +
  at(0, 0, 0.66, hall({ half: 130, made: imperial })) +
  mirrored(at(74, 34, 0.26, column())) +
  wisp(-140, 52, 0.56) +
  wisp(146, 60, -0.5);

/**
 * Rows are picked by server index, from 0 to 3. An index past the end finds no row, and
 * serverIsland throws when it unpacks it.
 */
const SERVERS: [made: Materials, leaves: Foliage, lawn: string, banner: string][] = [
  [timber, foliage.peach, '#8FC79A', '#2F8C7D'],
  [azure, foliage.plum, '#A4CDB8', '#2F6FA8'],
  [crimson, foliage.maple, '#C2BE7E', '#B9402E'],
  [violet, foliage.wisteria, '#9CB4B0', '#6E459C'],
];

/** A server from afar, 320 wide around (0, 0); the first is the player's own. */
export function serverIsland(index: number): string {
  const [made, leaves, lawn, banner] = SERVERS[index]!;
  // Odd islands swap left and right: the pagoda is on the left of island 0 and on the right of
  // island 1.
  const side = index % 2 ? -1 : 1;
  // Painted from the back forward, so the hall covers the court and the flags stand before the
  // hall. Seeds shift with the index to keep rocks and trees from repeating. The pagodas are given
  // 5, 4, 3 and 4, the largest number going to the first island.
  return (
    floatingRock(146, 128, 11 + index, lawn) +
    fall(side * 62 - 8, 40, 16, 90) +
    at(side * -88, -12, 0.22, pagoda(index === 0 ? 5 : 3 + (index % 2), made)) +
    at(side * 84, -14, 0.62, broadTree(leaves, index + 2)) +
    place(0, 8, court(78)) +
    at(0, 2, 0.5, hall({ half: 120, made })) +
    at(side * 116, 14, 0.42, pine()) +
    at(side * -112, 22, 0.4, broadTree(leaves, index + 7)) +
    mirrored(at(58, 28, 0.3, flagPole('', banner))) +
    wisp(side * -92, 70, side * 0.5)
  );
}

/** Night above, a golden evening around the hall, and a sea of clouds far below. */
function heavens(height: number, sunY: number): string {
  const roll = dice(3);
  // Sixteen wedges at 22.5 degrees make a full turn. The added 11 degrees is about half a step, so
  // a gap and not a ray points straight up.
  const ray = (i: number) => place(0, 0, path('M0 0L-34-620H34Z', '#FFF1C9'), `rotate(${i * 22.5 + 11})`);
  // One share sets place, thickness and seed. At 0.5 in a picture 1100 high the bank lies at 550,
  // is 75 thick and takes seed 50. Lower banks come out thicker and so look nearer.
  const sea = (share: number, colour: string) =>
    cloudBank(-90, height * share, WIDTH + 180, {
      colour,
      height: 60 + 30 * share,
      seed: share * 100,
      shade: '#7FA9B4',
    });
  // Summits lie between share and share + 0.1 of the height, and the feet at share + 0.24. For
  // 0.36 of 1100 that is 396 to 506 with feet at 660.
  const peaks = (share: number, rock: string, seed: number) =>
    range({
      peaks: skyline({
        from: 0,
        to: WIDTH + 40,
        tops: [height * share, height * (share + 0.1)],
        seed,
        width: 110,
      }),
      foot: height * (share + 0.24),
      tone: { rock, mist: '#DCE6DC', shade: 0.08, sunlit: 0.06, scrub: 8 },
      sun: WIDTH / 2,
    });
  // Ranges and seas alternate so that each sea hides the feet of the range before it: those at 0.6
  // lie behind the bank at 0.5, those at 0.84 behind the one at 0.74. The stars keep to the top
  // 0.15, where the sky is still dark. The sun's radius follows its height, 130 at y 210 and about
  // 64 at 104.
  return (
    rect(
      0,
      0,
      WIDTH,
      height,
      linear(['#14284A', ['#35628A', 1, 0.14], ['#E9C9A0', 1, 0.34], ['#BBD6D0', 1, 0.56], '#6FA6AE']),
    ) +
    repeat(70, () =>
      circle(roll(0, WIDTH), roll(0, height * 0.15), roll(0.7, 1.8), '#FFF6D8', { opacity: roll(0.3, 0.9) }),
    ) +
    place(
      WIDTH / 2,
      sunY,
      faded(0.1, repeat(16, ray)) +
        circle(
          0,
          0,
          290,
          radial([
            ['#FFE7A8', 0.95],
            ['#FFD98C', 0.4, 0.45],
            ['#FFD98C', 0],
          ]),
        ) +
        circle(0, 0, sunY * 0.62, linear(['#FFFBE8', '#FBD58E'])) +
        circle(0, 0, sunY * 0.62 + 9, 'none', { stroke: gold2, width: 2, strokeOpacity: 0.7 }),
    ) +
    streak(-40, sunY + 10, 300) +
    streak(420, sunY - 30, 280) +
    peaks(0.36, '#9DB4BC', 4) +
    sea(0.5, '#F6EFDB') +
    peaks(0.6, '#7FAAB0', 9) +
    sea(0.74, '#E9F0E2') +
    sea(0.84, '#CFE3DA') +
    sea(0.93, '#A9CCC8')
  );
}

const cranes = (x: number, y: number) => at(x, y, 0.6, crane()) + at(x + 48, y + 24, 0.4, crane());

/** Behind the four servers and the hall, to which their roads of light lead. */
export const overviewSky = () =>
  heavens(OVERVIEW_HEIGHT, 210) +
  brushLine('M112 470Q120 370 230 330M544 470Q536 370 426 330M328 560V380', gold2, 5, {
    dash: '1 13',
  }) +
  cranes(48, 250) +
  cranes(540, 760);

/** Steps that hang in the air between two terraces. */
function stairs([x1, y1]: Point, [x2, y2]: Point, count: number): string {
  return repeat(count, i => {
    // Runs from 1 down to 0, so the far end is drawn first and nearer steps overlap it. Callers
    // give the lower end first. The count must be at least 2, as a single step would divide zero
    // by zero.
    const share = 1 - i / (count - 1);
    const step =
      ellipse(0, 4, 19, 7, '#6F8A8C') + ellipse(0, 0, 19, 7, '#FBF4E3', { stroke: gold3, width: 1.2 });
    // The sine lifts the middle of the flight by 12 and leaves both ends in place. Step 3 of 5
    // from (350, 672) to (282, 576) has share 0.5 and lands on (316, 612) instead of 624.
    return place(x1 + (x2 - x1) * share, y1 + (y2 - y1) * share - 12 * Math.sin(share * Math.PI), step);
  });
}

/** Each around its door, in the order in which they are taken. */
const CITIES = [
  () =>
    floatingRock(150, 140, 21) +
    at(-104, -10, 0.6, bamboo(2)) +
    at(96, -14, 0.55, willow()) +
    place(0, 6, court(92)) +
    at(-4, -6, 0.52, cottage()) +
    at(-94, 18, 0.3, tent('#2F8C7D')) +
    at(84, 26, 0.4, flagPole('马')) +
    at(122, 14, 0.6, shrub()),
  () =>
    floatingRock(144, 150, 22, '#A4D09A') +
    fall(56, 40, 20, 130) +
    at(-74, -16, 0.78, broadTree(foliage.peach, 3)) +
    at(78, -18, 0.84, broadTree(foliage.peach, 8)) +
    place(0, 4, court(66)) +
    at(0, 0, 0.44, pavilion(crimson)) +
    at(-112, 14, 0.5, broadTree(foliage.plum, 5)) +
    at(116, 12, 0.5, broadTree(foliage.peach, 6)) +
    at(64, 33, 0.3, lotus(true)),
  () =>
    floatingRock(132, 120, 23, '#A0B4C0') +
    at(-84, -6, 0.22, pagoda(4, violet)) +
    at(94, -6, 0.56, broadTree(foliage.wisteria, 3)) +
    place(0, 6, court(84)) +
    at(6, 0, 0.48, hall({ half: 120, made: violet })) +
    at(-106, 18, 0.4, crystals('#C3A0F2')) +
    at(84, 26, 0.3, drum()),
  () =>
    floatingRock(124, 124, 24, '#DCE9E6') +
    fall(-74, 30, 14, 100) +
    mirrored(at(70, -8, 0.36, hall({ half: 90, eaves: 1, bays: 3, made: azure }))) +
    place(0, 6, court(72)) +
    at(0, 0, 0.25, pagoda(4, azure)) +
    at(102, 14, 0.46, pine(foliage.snow)) +
    at(-102, 14, -0.4, pine(foliage.snow)) +
    at(52, 26, 0.24, burner()),
  () =>
    floatingRock(128, 110, 25, '#C2CE94') +
    mirrored(at(96, -6, 0.52, broadTree(foliage.ginkgo))) +
    place(0, 6, court(96)) +
    at(0, 0, 0.52, hall({ half: 130, made: crimson })) +
    mirrored(at(92, 22, 0.34, flagPole('天')) + at(62, 28, 0.3, stoneLantern())),
];

/** One server from near by: five terraces that climb to the hall. */
export const islandView = () =>
  heavens(ISLAND_HEIGHT, 104) +
  cranes(70, 250) +
  at(...HALL_SITE, 0.74, lingxiaoHall()) +
  at(560, 300, 1, floatingRock(46, 50, 31) + at(0, 2, 0.15, archway('南天门', imperial))) +
  at(52, 372, 1, floatingRock(30, 40, 32) + at(0, 0, 0.4, pine())) +
  stairs([504, 286], [452, 208], 4) +
  stairs([452, 374], [516, 330], 3) +
  CITIES.map((draw, index) => place(...CITY_SITES[index]!, draw()))
    .reverse()
    .join('') +
  stairs([322, 752], [348, 732], 2) +
  stairs([350, 672], [282, 576], 5) +
  stairs([316, 534], [372, 512], 2) +
  wisp(60, 640, 0.6) +
  wisp(600, 590, -0.55) +
  wisp(350, 850, 0.8);
