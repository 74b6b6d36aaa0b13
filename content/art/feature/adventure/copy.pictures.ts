/*
 * Two scenes of buildings and heroes become the banners, and a plan of nine rooms, a marker and a
 * badge serve the tabs. The icons of the blessings are not listed here: they are made from the
 * blessing table, one for each row, so a new row there brings its icon along. Their numbers count
 * up from the first blessing icon.
 */
import { BLESSINGS, FIRST_BLESSING_ICON } from '@content/table/adventure/palaceBlessings';
import { item, of } from '../../icon/paint';
import { hall, pagoda } from '../../land/house';
import { imperial, timber } from '../../land/roof';
import { clam, coral } from '../../land/wild';
import { gold2, gold4, ink9 } from '../../pen/colours';
import { brushLine, path, place, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner } from '../../place/scenery';
import { badge, mark, medal } from '../../ui/medal';

export const about = 'The copies: the heads of their tabs, the plan of the dragon palace and its blessings';

/**
 * Copies the timber look and replaces four colours. The spread has to stay first, or timber's own
 * colours would win.
 */
const glazed = { ...timber, tileLight: '#A6E6E6', tile: '#3E94B4', tileShade: '#22557C', wood: '#C8584A' };

/**
 * The clam and the hero follow the hall because they stand in front of it.
 */
const dragonPalace = () =>
  place(0, 0, hall({ half: 130, name: '龙宫', made: glazed }), scaled(0.62)) +
  place(100, 14, clam(), scaled(0.7)) +
  actor(hero(2016), { x: -72, y: 16, size: 0.8 }) +
  place(-136, 14, coral('#F08C84'), scaled(0.7));

/**
 * The two outer stupas come first, so the taller middle one is painted over their edges; the
 * heroes stand in front of all three.
 */
const stupas = () =>
  [-76, 76].map(x => place(x, -4, pagoda(3, imperial), scaled(0.26))).join('') +
  place(0, 4, pagoda(5, imperial), scaled(0.36)) +
  actor(hero(2022), { x: 58, y: 16, size: 0.66 }) +
  actor(hero(2001), { x: -52, y: 18, size: 0.66 });

/** The walk winds through three rows of three rooms. */
const plan = () =>
  brushLine('M44 48H176V114H44V180H176', gold4, 4) +
  repeat(9, room => {
    // The remainder gives the column and the quotient the row: room 5 is column 2 of row 1, at
    // (176, 114). These numbers match the corners of the walk's line above, so a change to the
    // spacing of 66 must be made in both.
    const [x, y] = [44 + 66 * (room % 3), 48 + 66 * Math.floor(room / 3)];
    // The medal hides the line under the room, and the mark has to come after it to be seen.
    return medal(x, y, 23) + mark('pagoda', x, y, 28);
  });

/**
 * In the last entry the first value of a blessing's row is skipped; only glyph and stuff are used.
 * The icon number is the first number plus the row's index, so moving rows gives blessings each
 * other's icons.
 */
export const pictures: Picture[] = [
  banner('bg_fb_longgong.jpg', 'azure', dragonPalace, 300, { focus: 520 }),
  banner('bg_fb_xitian.jpg', 'dawn', stupas, 300),
  badge('atlas/fuben/tb_layer.png', 'pagoda'),
  picture('atlas/fuben/pic_plan.png', [220, 220], plan),
  picture('atlas/fuben/tb_here.png', [32, 32], () =>
    path('M4 6H28L16 28Z', gold2, { stroke: ink9, width: 2.5 }),
  ),
  ...BLESSINGS.map(([, glyph, stuff], kind) => item(FIRST_BLESSING_ICON + kind, of(glyph, stuff), 1)),
];
