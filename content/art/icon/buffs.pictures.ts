/*
 * Gives two pictures for each state in the table: a small framed sign and the state's name as a
 * brushed word. A state's place in the table is its number in both file names, so a new row in the
 * middle would renumber all that follow.
 */
import { ink9, mix, type Stuff, stuffs } from '../pen/colours';
import { linear } from '../pen/paint';
import { path, rect } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { sign } from '../ui/medal';
import { inks, word } from '../ui/word';

export const about =
  'States of fighters: a small sign over the life bar, and the word that rises when it begins';

/** From number 1 on; `helps` tells a blessing from a curse. */
const states: [name: string, glyph: string, stuff: Stuff, helps: boolean][] = [
  ['攻击提升', 'broadsword', 'fire', true],
  ['攻击降低', 'broadsword', 'night', false],
  ['防御提升', 'shield', 'gold', true],
  ['防御降低', 'cracked-shield', 'night', false],
  ['速度提升', 'wingfoot', 'jade', true],
  ['速度降低', 'wingfoot', 'night', false],
  ['暴击提升', 'punch-blast', 'fire', true],
  ['护盾', 'bell-shield', 'gold', true],
  ['回春', 'sprout', 'leaf', true],
  ['眩晕', 'star-swirl', 'gold', false],
  ['冰冻', 'snowflake-2', 'water', false],
  ['灼烧', 'small-fire', 'ruby', false],
  ['中毒', 'poison-gas', 'amethyst', false],
  ['沉默', 'silenced', 'ink', false],
  ['流血', 'drop', 'ruby', false],
  ['无敌', 'sun', 'gold', true],
  ['连击', 'claw-slashes', 'fire', true],
  ['反击', 'return-arrow', 'fire', true],
  ['吸血', 'fangs', 'ruby', true],
  ['复活', 'lotus', 'jade', true],
  ['闪避', 'dodging', 'water', true],
];

export const pictures: Picture[] = states.flatMap(([name, glyph, stuff, helps], i) => {
  const [light, body, shade] = stuffs[stuff];
  // The arrow tells good from bad, not more from less: it is green and points up for a shield,
  // too, and red and points down for poison. It is added last to lie over the glyph.
  const trend = path(helps ? 'M22 17L27 26H17Z' : 'M22 27L27 18H17Z', helps ? '#7FE08F' : '#FF8A70', {
    stroke: ink9,
    width: 1.4,
  });
  const draw = () =>
    rect(1, 1, 26, 26, linear([mix(body, shade, 0.6), mix(shade, ink9, 0.4)]), {
      radius: 5,
      stroke: ink9,
      width: 2,
    }) +
    sign(glyph, 14, 14, 21, light) +
    trend;
  // Both names count from 1, so the first row gives bf_1 and wz_bf1.
  return [
    picture(`atlas/battle/bf_${i + 1}.png`, [28, 28], draw),
    word(`atlas/battle/wz_bf${i + 1}.png`, name, {
      size: 32,
      face: 'brush',
      ink: helps ? inks.heal : inks.hurt,
    }),
  ];
});
