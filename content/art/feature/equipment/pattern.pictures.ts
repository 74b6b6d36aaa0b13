/*
 * Paints the stage, medal and gifts of the patterns, then a full set of icons for each suit. A
 * suit lends its stuff to its slots, while the glyph of a slot comes from the property it raises,
 * so colour tells the suit and shape the property.
 */
import { PATTERN_SLOTS, patternIcon } from '../../../table/equipment/patternIds';
import { iconSize, item, of, skillIcon } from '../../icon/paint';
import { properties } from '../../icon/properties.pictures';
import { type Picture, picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'Patterns: their stage and medal, and the signs of their suits and properties';

/**
 * The position is the suit index used by patternIcon and by the skill icon, so new suits belong at
 * the end.
 */
const SUITS = [
  of('crossed-swords', 'fire'),
  of('scythe', 'ruby'),
  of('turtle', 'water'),
  of('lotus', 'jade'),
  of('wolf-head', 'amethyst'),
  of('star-swirl', 'gold'),
];

/**
 * Each suit yields its slot items and then one skill icon: the third suit, at index 2, gets its
 * items in water and Icon_3503. The lookup in properties runs as soon as the module loads, so a
 * slot key without an entry there throws at once and no picture of the list is made.
 */
export const pictures: Picture[] = [
  stage('bg_zhanwen.jpg', 'dusk', nothing, 460),
  badge('atlas/general/tb_zhanwen.png', 'rune-stone'),
  item(3500, of('locked-chest', 'amethyst')),
  item(3510, of('locked-chest', 'ruby'), 1),
  ...SUITS.flatMap((sign, index) => [
    ...PATTERN_SLOTS.map(([, key], slot) =>
      item(patternIcon(index, slot), of(properties[key]![0], sign.stuff)),
    ),
    picture(`texture/icon/skill/Icon_${3501 + index}.png`, iconSize, () => skillIcon(sign)),
  ]),
];
