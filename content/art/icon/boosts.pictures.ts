/*
 * Makes one skill icon for each entry of BOOST_SIGNS, named by its icon and painted from its glyph
 * and stuff.
 */
import { BOOST_SIGNS } from '@content/table/battle/boostSigns';
import { type Picture, picture } from '../picture';
import { iconSize, of, skillIcon } from './paint';

export const about = 'Passive skills, by what they raise';

export const pictures: Picture[] = BOOST_SIGNS.map(({ icon, glyph, stuff }) =>
  picture(`texture/icon/skill/Icon_${icon}.png`, iconSize, () => skillIcon(of(glyph, stuff))),
);
