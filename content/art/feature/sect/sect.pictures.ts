/*
 * Gathers the pictures of the sect window: stages, banners, houses on rocks, beast portraits,
 * peaches, boxes and small marks. Motifs are functions that return a group of figures, and the
 * final list hands them to the helpers that set them in a scene. Several families of files are
 * made by mapping over a table, where the position in the table becomes the number in the file
 * name.
 */
import type { Beast } from '../../figure/beast/Beast';
import { QUADRUPED_ACTIONS, quadruped } from '../../figure/beast/quadruped';
import { PET_FIGURES } from '../../figure/looks/beasts';
import { halfFigure, squareHead } from '../../figure/portrait';
import { Figure } from '../../figure/skeleton/Figure';
import { of, solid, sparkle } from '../../icon/paint';
import { chest } from '../../land/chest';
import { scrollCloud } from '../../land/cloud';
import { boat, flagPole, tent } from '../../land/furniture';
import { archway, hall, pagoda, pavilion, shop } from '../../land/house';
import { broadTree } from '../../land/tree';
import { boulder } from '../../land/wild';
import { gold2, ink9, type Stuff } from '../../pen/colours';
import { linear } from '../../pen/paint';
import { ellipse, path, place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, monster, pet, townsman } from '../../place/actors';
import {
  type Air,
  banner,
  framed,
  type Motif,
  nothing,
  pedestal,
  scenery,
  sized,
  stage,
} from '../../place/scenery';
import { badge } from '../../ui/medal';
import { stamped } from '../../ui/sign';

export const about = 'The grounds of a sect with their six houses, its beasts, peaches, boxes and errands';

/**
 * The escort pictures are written to the same folder, so a name used here must not be used there,
 * or two pictures would share one path.
 */
const sect = (name: string) => `atlas/zongmen/${name}.png`;

/** A house on a floating rock. */
const island = (name: string, size: number, draw: () => string) =>
  picture(sect(`pic_${name}`), [190, 184], () =>
    place(
      95,
      138,
      path('M-84 0L-60 24L-34 28L-8 46L22 30L56 26L84 0Z', linear(['#7E9C92', '#3F625F'])) +
        ellipse(0, 0, 84, 17, '#B9D6A4', { stroke: '#6F978B', width: 2 }) +
        place(0, 2, draw(), scaled(size)) +
        place(-58, 22, scrollCloud('#FBF4E3', '#9DBDB2'), scaled(0.4)),
    ),
  );

/**
 * Coats for the two beasts that are drawn only here. Their order counts, because it fixes their
 * file numbers through the table of beasts below.
 */
const COATS: Beast[] = [
  {
    kind: 'tiger',
    coat: '#d9573c',
    belly: '#ffe6c4',
    iris: '#f0c23c',
    mood: 'wild',
    pattern: 'stripes',
    mark: '#5a1f22',
    manyTails: true,
  },
  {
    kind: 'qilin',
    coat: '#eebb55',
    belly: '#fff3d6',
    iris: '#b8432e',
    mood: 'keen',
    mane: '#2f8f86',
    horn: '#fff0c0',
    sock: '#fff3d6',
  },
];
const JADE_DRAGON = 20010;
/**
 * The order gives the file numbers: the tiger is 1, the qilin 2 and the dragon 3. A new beast
 * belongs at the end, since one put in between would shift the numbers after it. The first two are
 * built from a coat, with a separate plan for the front and the rear; the dragon reuses the figure
 * it already has as a pet.
 */
const BEASTS = [
  ...COATS.map(coat => new Figure(rear => quadruped(coat, rear), QUADRUPED_ACTIONS, 1)),
  PET_FIGURES[JADE_DRAGON],
];

/**
 * The hero comes last and stands lowest, so he is painted in front of the two at his sides.
 */
const defenders: Motif = () =>
  actor(monster(4001), { x: 100, y: -10, size: 0.86, turned: true }) +
  actor(townsman(3006), { x: -122, y: -10, size: 0.88 }) +
  actor(hero(2013), { x: -8, y: 6 });

/**
 * Used alone for one banner and, with a chest added, for another; moving a figure changes both.
 */
const disciples: Motif = () =>
  actor(hero(2007), { x: -104, y: -6, size: 0.92 }) + actor(hero(2022), { x: 100, y: -8, size: 0.92 });
/** The gate of a sect to be, whose founder writes its name and hangs its flag. */
const GATE_HEIGHT = 380;
/**
 * Everything but the sky hangs on the point 328, 354, the middle of the width and 26 above the
 * lower edge. The pedestal is squashed to about a third of its height to lie flat as ground. The
 * founders stand at -184 and 180, on either side of the gate, and are painted after it.
 */
const foundersGate = () =>
  scenery('jade', GATE_HEIGHT, 328, 7) +
  place(
    328,
    GATE_HEIGHT - 26,
    place(0, 2, pedestal(300), 'scale(1 .32)') +
      place(0, 0, archway(''), scaled(0.86)) +
      actor(hero(2007), { x: -184, y: 8, size: 0.8 }) +
      actor(hero(2022), { x: 180, y: 8, size: 0.8 }),
  );
/**
 * The chest is painted last and a little lower, so that it stands in front of the disciples.
 */
const sharing: Motif = () => disciples() + place(0, 8, chest('#1F6B62'), scaled(0.86));

/** Each errand is named after an old story. */
const ERRANDS: [Air, Motif][] = [
  ['azure', () => actor(townsman(3008), { x: 34 }) + actor(pet(20019), { x: -72, y: 6, size: 0.76 })],
  ['ember', () => place(74, 0, flagPole('周'), scaled(0.9)) + actor(townsman(3012), { x: -34, size: 0.94 })],
  ['dawn', () => actor(hero(2022), { x: 66, y: -4, size: 0.94 }) + actor(hero(2001), { x: -60, size: 0.94 })],
  [
    'jade',
    () =>
      place(-96, 0, boulder('#7E9C92', '#7DB5A2', 3), scaled(1.5)) +
      actor(monster(4002), { x: 16, size: 0.9 }),
  ],
  ['dusk', () => actor(monster(4003), { x: 70, y: -6, turned: true }) + actor(hero(2003), { x: -60 })],
  [
    'azure',
    () =>
      actor(hero(2012), { x: -78, y: -16, size: 0.74 }) +
      actor(hero(2005), { x: 62, y: -16, size: 0.74 }) +
      actor(hero(2027), { x: -8, y: -16, size: 0.8 }) +
      place(0, 8, boat(), scaled(2)),
  ],
];

/** By dish. */
const PEACHES: Stuff[] = ['plum', 'gold', 'ruby'];
/**
 * The material colours the closed boxes only. The opened ones are drawn in ink whatever the row,
 * so their three files show the same picture.
 */
const BOXES: Stuff[] = ['bronze', 'jade', 'gold'];

/**
 * Errands, peaches and boxes are numbered from 1 by their position, so the first errand is
 * Icon_zmrw1.jpg. Swapping rows would put a picture under another's name. The first peach dish has
 * no sparkle; the later ones have.
 */
export const pictures: Picture[] = [
  stage(
    'bg_zongmen.jpg',
    'jade',
    sized(0.62, () => hall({ half: 170 })),
    640,
  ),
  stage('bg_shensou.jpg', 'dusk', nothing, 440),
  banner(
    'bg_zmlb.jpg',
    'jade',
    sized(0.5, () => archway('山门')),
  ),
  banner('bg_swzm.jpg', 'ember', defenders, 280, { afar: sized(0.7, () => archway('山门')) }),
  banner('bg_pantaoyan.png', 'dawn', sized(1.4, broadTree), 280),
  banner('bg_zmbk.jpg', 'azure', sharing, 220, { afar: () => hall({ half: 130 }) }),
  banner('bg_zmlh.jpg', 'dawn', disciples, 280),
  framed('bg_cjzm.jpg', GATE_HEIGHT, foundersGate),
  ...ERRANDS.map(([air, scene], index) =>
    banner(`Icon_zmrw${index + 1}.jpg`, air, scene, 220, { focus: 430 }),
  ),

  island('party', 0.92, broadTree),
  island('beast', 0.33, () => pagoda(3)),
  island('shop', 0.4, () => shop('商', '#B9402E')),
  island('treasury', 0.46, () => hall({ half: 120, bays: 3 })),
  island('escort', 0.52, () => place(-20, 0, tent('#C9A45A')) + place(84, 0, flagPole('镖'), scaled(0.75))),
  island('task', 0.5, pavilion),

  ...BEASTS.flatMap((figure, index) => {
    // One record serves both portraits of a beast. The head is asked for at the size of its frame,
    // 88. The half figure is asked for at 468 in a frame of 360 and moved by -54, half of the
    // surplus of 108, so it is cut equally left and right; moving it up by 96 takes most of the
    // cut from the top.
    const sitting = { id: index + 1, figure, sky: '' };
    return [
      picture(sect(`pic_sshead${sitting.id}`), [88, 88], () => squareHead(sitting, 88)),
      picture(`texture/bigImage/shensou_${sitting.id}.png`, [360, 360], () =>
        place(-54, -96, halfFigure(sitting, 468)),
      ),
    ];
  }),
  picture(sect('pic_pointer'), [28, 16], () => path('M2 2H26L14 14Z', gold2, { stroke: ink9, width: 2 })),

  ...PEACHES.map((stuff, index) =>
    picture(
      sect(`pic_pantao${index + 1}`),
      [140, 130],
      () =>
        ellipse(70, 112, 62, 14, '#86BFAE', { stroke: '#3F7F74', width: 2 }) +
        solid(of('peach', stuff), 70, 60, 104) +
        (index > 0 ? sparkle(118, 22, 14) : ''),
    ),
  ),
  ...BOXES.flatMap((stuff, index) => [
    picture(sect(`pic_boxoff_${index + 1}`), [72, 72], () => solid(of('locked-chest', stuff), 36, 35, 66)),
    picture(sect(`pic_boxon_${index + 1}`), [72, 72], () => solid(of('open-chest', 'ink'), 36, 35, 66)),
  ]),
  picture(sect('pic_gift'), [150, 150], () => place(75, 126, chest(), scaled(0.66))),
  picture(sect('pic_clock'), [32, 32], () => solid(of('sands-of-time', 'gold'), 16, 15, 28)),
  stamped(sect('pic_yidacheng'), '已达成'),
  badge(sect('btn-notice'), 'quill-ink'),
  badge(sect('btn-search'), 'magnifying-glass'),
  badge(sect('medal-guard'), 'bordered-shield'),
];
