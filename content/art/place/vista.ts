/*
 * Builds wide landscapes from layers of SVG markup, which a caller joins as strings and hands to
 * backdrop. Later markup paints over earlier, so the layers belong in order of depth: distance,
 * the built rocks, the near clouds, then whatever stands in front. An Hour runs through the far
 * and middle layers and tints their rock, cloud and timber toward one haze, while the lookout,
 * terrace and foreground keep fixed colours. The coordinates are absolute, so pieces that touch,
 * such as the waterfall and its rock, have to be moved together.
 */
import { cloudBank, crane, scrollCloud, streak } from '../land/cloud';
import { hall, pagoda, pavilion } from '../land/house';
import { type Peak, type RockTone, range, rockTones, skyline } from '../land/mountain';
import { hazy, timber } from '../land/roof';
import { traveller } from '../land/traveller';
import { broadTree, pine } from '../land/tree';
import { ink9, mix } from '../pen/colours';
import { linear, linearBetween, radial, type Stop } from '../pen/paint';
import { dice } from '../pen/random';
import {
  circle,
  d,
  ellipse,
  faded,
  line,
  type Point,
  path,
  place,
  rect,
  repeat,
  scaled,
  through,
} from '../pen/svg';
import { type Picture, picture } from '../picture';

/* The views behind the login road. They are composed on the phone's 720 x 1278 and go on to every side. */

const [width, height] = [2400, 1720];
/**
 * The picture is centred on the phone's frame, so its corner is at (-840, -221). Drawing code can
 * keep phone coordinates, because backdrop shifts the whole body by (840, 221) at the end.
 */
const [left, top] = [(720 - width) / 2, (1278 - height) / 2];
/**
 * These come to 1560 and 1499. Whatever should fill the picture has to run between these edges and
 * not between 0 and 720.
 */
const [right, bottom] = [left + width, top + height];

/** A backdrop that covers every screen when it is centred at its own size. */
export const backdrop = (name: string, density: number, body: () => string): Picture => ({
  ...picture(`texture/bigImage/${name}.jpg`, [width, height], () => place(-left, -top, body())),
  density,
});

/** The hour of the day: its sky, its sun or moon, and the haze it lays on everything. */
export interface Hour {
  sky: Stop[];
  /**
   * Placed in phone coordinates. Its x also serves as the sun position for every range of
   * mountains, so moving the orb changes their lighting too.
   */
  orb: { x: number; y: number; r: number; colours: Stop[]; glow: string };
  haze: string;
  /**
   * The share of haze mixed into a colour, from 0 for none upward. At 0 the haze colour has no
   * effect on rock and cloud, though it still reaches the timber.
   */
  hazeShare: number;
  stars?: boolean;
}

/**
 * Using satisfies checks each entry against Hour but keeps the exact keys, so a misspelt hour is a
 * type error where it is used.
 */
export const hours = {
  sunrise: {
    sky: [
      '#173C49',
      ['#2F6A72', 1, 0.13],
      ['#6FA9A2', 1, 0.28],
      ['#C8D7B8', 1, 0.4],
      ['#F6E3B8', 1, 0.48],
      ['#F9E2BC', 1, 0.56],
      ['#DCE6D2', 1, 0.66],
      '#C4DCCD',
    ],
    orb: { x: 532, y: 640, r: 150, colours: ['#EA6A48', '#F2925F', '#FBCB8E'], glow: '#FFE7B4' },
    haze: '#8DBDB0',
    hazeShare: 0,
  },
  night: {
    sky: ['#0C1E30', ['#16394E', 1, 0.2], ['#2F6577', 1, 0.42], ['#6FA3A6', 1, 0.6], '#6C9EA2'],
    orb: { x: 400, y: 440, r: 190, colours: ['#FFFBE8', '#F6ECC4', '#D5E2C8'], glow: '#BFE0D6' },
    haze: '#1C5C8C',
    hazeShare: 0.42,
    stars: true,
  },
  morning: {
    sky: ['#1F4C58', ['#4F8C8C', 1, 0.14], ['#B4D6C4', 1, 0.34], ['#F3ECD6', 1, 0.52], '#CFE3D5'],
    orb: { x: 360, y: 470, r: 230, colours: ['#FFFBE8', '#FCEDC4', ['#F6E3B8', 0.3]], glow: '#FFF3CF' },
    haze: '#8DBDB0',
    hazeShare: 0,
  },
} satisfies Record<string, Hour>;

const inHaze = (colour: string, hour: Hour) => mix(colour, hour.haze, hour.hazeShare);
/**
 * Only rock and mist take the haze. The other settings of the tone pass through unchanged.
 */
const toned = (tone: RockTone, hour: Hour): RockTone => ({
  ...tone,
  rock: inHaze(tone.rock, hour),
  mist: inHaze(tone.mist, hour),
});

/**
 * Painted from back to front: sky, stars, glow, orb, its thin ring, then the streaks, which
 * therefore cross the face of the sun or moon.
 */
function sky({ sky: colours, orb, stars }: Hour): string {
  // A fixed seed gives the same stars on every drawing. An added roll would shift all the stars
  // after it.
  const roll = dice(5);
  const star = () =>
    circle(roll(left, right), roll(top, 480), roll(0.8, 2.2), '#FFF6D8', { opacity: roll(0.25, 0.9) });
  // The rectangle covers the whole picture, but the colour stops are measured from 0 to 1278. A
  // stop at 0.5 therefore falls at y 639, the middle of the phone and not of the picture.
  return (
    rect(left, top, width, height, linearBetween([0, 0], [0, 1278], colours)) +
    (stars ? repeat(260, star) : '') +
    circle(
      orb.x,
      orb.y,
      orb.r + 240,
      radial([
        [orb.glow, 0.95],
        [orb.glow, 0.5, 0.45],
        [orb.glow, 0],
      ]),
    ) +
    circle(orb.x, orb.y, orb.r, linear(orb.colours)) +
    circle(orb.x, orb.y, orb.r + 8, 'none', { stroke: '#FBE3B4', strokeOpacity: 0.55, width: 2 }) +
    streak(-60, 400, 820) +
    streak(300, 452, 620) +
    streak(-760, 330, 640) +
    streak(940, 350, 560)
  );
}

const peaksAt = (...list: [x: number, y: number, width: number][]): Peak[] =>
  list.map(([x, y, wide]) => ({ x, y, width: wide }));

/** A bank of cloud across the whole picture. */
const cloudSea = (y: number, colour: string, hour: Hour) =>
  cloudBank(left - 150, y, width + 300, {
    colour: inHaze(colour, hour),
    seed: y,
    shade: inHaze('#8FBFB2', hour),
  });

/** Sky, sun and the two farthest ranges, which leave the middle open. */
export function distance(hour: Hour): string {
  // Fills only the flanks, up to x -120 and from x 880, so the phone's view holds just the peaks
  // listed by hand. The right side takes seed + 1 so that it does not repeat the left.
  const beside = (seed: number, tops: [number, number]) => [
    ...skyline({ from: left, to: -120, tops, seed, width: 210 }),
    ...skyline({ from: 880, to: right + 60, tops, seed: seed + 1, width: 210 }),
  ];
  // The outer peaks come from a seed, the four in the middle are set one by one. A change here
  // shows on phones, a change to beside mainly on wide screens.
  const far = [
    ...beside(3, [430, 600]),
    ...peaksAt([36, 520, 190], [352, 600, 150], [420, 650, 120], [700, 500, 170]),
  ];
  const middle = [...beside(8, [400, 620]), ...peaksAt([4, 430, 170], [92, 590, 120], [722, 430, 150])];
  // Each range is drawn after the one behind it, and the cloud comes last because its bank at 704
  // lies over the feet of both, at 840 and 890.
  return (
    sky(hour) +
    range({ peaks: far, foot: 840, tone: toned(rockTones.far, hour), sun: hour.orb.x }) +
    range({ peaks: middle, foot: 890, tone: toned(rockTones.middle, hour), sun: hour.orb.x }) +
    cloudSea(704, '#F6EFDB', hour)
  );
}

/** A flat-topped rock with something built on it. */
function eyrie({ x, y, width: wide }: Peak, building: string, hour: Hour): string {
  // The lawn takes 0.36 of the rock's width to each side. A rock 250 wide gets 90 each way, so a
  // building has about 180 to stand on.
  const half = wide * 0.36;
  const lawn = d`M${x - half} ${y + 4}l10-7H${x + half - 10}l10 8l-12 6H${x - half + 16}Z`;
  // The seed follows from x, so rocks at different places differ in shape. Moving a rock sideways
  // therefore also reshapes it.
  const rock = range({
    peaks: [{ x, y, width: wide, cap: 0.62, seed: 58 + x }],
    foot: 940,
    tone: { ...toned(rockTones.near, hour), scrub: 0 },
    sun: hour.orb.x,
  });
  // The building comes last and stands 5 below the peak, which sets its base within the lawn and
  // not on the lawn's far edge.
  return rock + path(lawn, inHaze('#7DB5A2', hour)) + place(x, y + 5, building);
}

/**
 * Drawn in absolute coordinates to fit the palace's middle rock at (222, 594). It does not follow
 * if that rock is moved.
 */
const waterfall = () =>
  path(
    'M252 602C262 620 258 690 250 830H286C276 700 282 640 270 602Z',
    linear([
      ['#FFFFFF', 0.95],
      ['#F5FAF1', 0.25],
    ]),
  ) +
  line('M259 612C266 660 262 740 260 820M268 612C272 660 270 740 274 820', '#8FC3B8', 1.5, {
    strokeOpacity: 0.5,
  });

/**
 * Timber takes a quarter of the hour's haze on top of a base of 0.12: at night 0.12 + 0.42 / 4 =
 * 0.225, in the clear hours 0.12.
 */
const materialsAt = (hour: Hour) => hazy(timber, hour.haze, 0.12 + hour.hazeShare / 4);

/** What only wide screens see: a tower to the left, a pavilion and a hall to the right. */
export function outposts(hour: Hour): string {
  const made = materialsAt(hour);
  return (
    eyrie(
      { x: -400, y: 610, width: 250 },
      place(-62, 0, pine(), 'scale(-.5 .5)') + place(10, 0, pagoda(5, made), 'scale(.36)'),
      hour,
    ) +
    eyrie({ x: -640, y: 700, width: 130 }, hall({ half: 28, eaves: 1, bays: 3, made }), hour) +
    eyrie(
      { x: 1230, y: 640, width: 260 },
      place(52, 0, broadTree(), 'scale(.62)') + place(-22, 0, pavilion(made), 'scale(.4)'),
      hour,
    )
  );
}

/** The palace on its rock, between two shrines. */
export function palace(hour: Hour): string {
  const made = materialsAt(hour);
  // Built once and used on both side rocks, since eyrie does the placing.
  const shrine = hall({ half: 25, eaves: 1, bays: 3, made });
  const court =
    place(-82, -4, pine(), 'scale(-.56 .56)') + place(84, -2, pine(), 'scale(.5)') + hall({ half: 62, made });
  // The large rock follows the shrines so that it may overlap them, and the water follows the rock
  // it runs down.
  return (
    eyrie({ x: 82, y: 664, width: 96 }, shrine, hour) +
    eyrie({ x: 372, y: 700, width: 104 }, shrine, hour) +
    eyrie({ x: 222, y: 594, width: 290 }, court, hour) +
    waterfall()
  );
}

export const cranes = (x: number, y: number) =>
  place(
    x,
    y,
    place(0, 0, crane(), 'scale(1.1)') +
      place(74, 44, crane(), 'scale(.62)') +
      place(-138, 40, crane(), 'scale(.55)'),
  );

/**
 * The height also seeds each bank, so the three differ in outline. They run from the highest to
 * the lowest, and each covers the foot of the one before.
 */
export const nearClouds = (hour: Hour) =>
  cloudSea(780, '#F6F4E4', hour) + cloudSea(858, '#DDEADB', hour) + cloudSea(930, '#BBD8CA', hour);

/** The ledge from which the wanderer looks out. */
export const lookout = () =>
  place(724, 826, pine(), 'scale(-1.7 1.7)') +
  place(900, 830, pine(), 'scale(1.1)') +
  path(
    'M426 830L448 846L474 852L486 880L504 888L510 920L540 940L560 1060H1100L1070 940L1030 910L1020 866L980 832Z',
    linear(['#2C5C60', '#12303A']),
  ) +
  path(
    'M486 880L524 858L560 872L604 848L650 878L740 856L820 884L900 858L1020 866L1030 910L1070 940L1100 1060H560L540 940L510 920L504 888Z',
    '#0E2A31',
    { opacity: 0.5 },
  ) +
  path(
    'M426 830L452 820L500 812L560 818L622 812L660 818L690 812L800 818L930 814L980 832L860 838L740 830L660 834L600 830L540 836L470 834Z',
    '#6FAE9F',
  ) +
  place(536, 824, traveller(), 'scale(1.06)');

/** The round terrace on which a new role is shown; its middle is (360, 800). */
export const terrace = () =>
  path('M110 806L150 900L210 930L250 1040H470L510 930L570 896L610 806Z', linear(['#2C5C60', '#12303A'])) +
  ellipse(360, 816, 256, 62, '#7C948A') +
  ellipse(360, 800, 256, 62, '#E9E9D6', { stroke: '#8FAF9F', width: 2 }) +
  ellipse(360, 800, 216, 50, '#D5DEC9', { stroke: '#C08A38', width: 2, strokeOpacity: 0.7 }) +
  ellipse(360, 800, 188, 42, 'none', { stroke: '#8FAF9F', width: 7, dash: '22 9' }) +
  ellipse(360, 800, 156, 34, '#F3F2E2', { stroke: '#8FAF9F', width: 1.6 });

/** The dark hills in front, on which buttons and text stand. */
export function foreground(): string {
  // The base is both the height of the hill and the seed of its crest, so raising a hill also
  // changes its bumps.
  const hill = (base: number, colours: Stop[], rim: string) => {
    const roll = dice(base);
    const crest: Point[] = [];
    // Steps are at most 60 and the loop runs to 60 past the right edge, so the last point lies at
    // or beyond that edge and the hill leaves no gap there.
    for (let x = left; x < right + 60; x += roll(28, 60)) {
      // The cosine makes a valley: y grows downward, so the crest sinks by 36 at x 340 and rises
      // by 36 at x -40 and 720. For a base of 996 that is 1032 in the middle and 960 at the sides,
      // before the small roll.
      crest.push([x, base + 36 * Math.cos(((x - 340) / 380) * Math.PI) + roll(-7, 7)]);
    }
    // The rim is a line of its own along the crest. A stroke on the filled shape would also run
    // down the sides and along the bottom.
    return (
      path(d`${through(crest)}V${bottom}H${left}Z`, linearBetween([0, base - 40], [0, 1278], colours)) +
      line(through(crest), rim, 2.5, { join: 'round' })
    );
  };
  const ornament = scrollCloud('none', '#8FD3BC', 2);
  // Only the spots with x between 0 and 720 fall in the phone's frame; the others are for wider or
  // taller screens.
  const spots: Point[] = [
    [96, 1150],
    [640, 1196],
    [-300, 1190],
    [-620, 1130],
    [1000, 1140],
    [1320, 1200],
    [240, 1400],
  ];
  // The pines come first because their feet, at 984, must vanish behind the first hill, whose
  // crest is near 965 at those three places. The second hill then covers the lower part of the
  // first.
  return (
    place(44, 984, pine(), 'scale(.85)') +
    place(-740, 984, pine(), 'scale(1.9)') +
    place(1480, 984, pine(), 'scale(-1.7 1.7)') +
    hill(996, ['#1F4C53', ['#15353D', 1, 0.3], '#0F262D'], '#4C8C86') +
    hill(1070, ['#13323A', ['#0E242B', 1, 0.3], ink9], '#2A5A5E') +
    faded(0.13, spots.map(([x, y], i) => place(x, y, ornament, scaled(i % 2 ? -1 : 1))).join(''))
  );
}
