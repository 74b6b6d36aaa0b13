/*
 * Paints the banner of the field battles and one pennant for each row of DIFFICULTIES. A row
 * carries its name and colour through pennant, while its position in the list gives the number in
 * the file name.
 */
import { flagPole } from '../../land/furniture';
import { gold2, ink9 } from '../../pen/colours';
import { path, place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner } from '../../place/scenery';
import { words } from '../../ui/word';

export const about = 'The head of the field battles, and a pennant for each difficulty';

/**
 * The order fixes the files: the first row becomes wz_yezhan1.png and the fourth wz_yezhan4.png.
 * Insert a row in the middle and the later ones change their numbers.
 */
const DIFFICULTIES = [
  ['简单', '#2F8C7D'],
  ['普通', '#2C6C94'],
  ['困难', '#7C48A8'],
  ['极难', '#B8322A'],
];

const duel = () =>
  actor(hero(2008), { x: 84, y: -4, size: 0.9, turned: true }) +
  actor(hero(2003), { x: -84, y: 4, size: 0.96, does: 'threatens' });
const flags = () =>
  place(-130, 0, flagPole('战'), scaled(1.1)) + place(110, 0, flagPole('武', '#2C6C94'), scaled(1.1));

/**
 * The letters run downwards, 34 apart: the first sits at y = 30, the second at 64. A third would
 * land at 98, below the tip of the inner notch at 89, so names should stay at two characters. The
 * inner outline follows the outer one about 5 further in.
 */
const pennant = ([name, colour]: string[]) =>
  path('M3 3H53V112L28 96L3 112Z', colour, { stroke: ink9, width: 3 }) +
  path('M8 8H48V102L28 89L8 102Z', 'none', { stroke: gold2, width: 1.3 }) +
  [...name].map((letter, index) => words(28, 30 + 34 * index, letter, { size: 28 })).join('');

export const pictures: Picture[] = [
  banner('bg_yezhan.jpg', 'ember', duel, 280, { afar: flags }),
  ...DIFFICULTIES.map((look, index) =>
    picture(`atlas/yezhan/wz_yezhan${index + 1}.png`, [56, 116], () => pennant(look)),
  ),
];
