/*
 * Draws rows of digits as single pictures and records where each character stands. sheet() first
 * walks through the letters to fix the places and the total width, then hands picture() a drawing
 * that uses those places. Sheets that serve several paths are built once and aliased.
 */
import { gold1, gold2, gold4, ink9 } from '../pen/colours';
import { lettering, textWidth } from '../pen/letters';
import { linear } from '../pen/paint';
import { alias, type Picture, picture, type Sheet } from '../picture';
import { type Ink, inks } from './word';

export const about = 'Sheets of digits: power, blows, healing, rounds';

interface SheetLook {
  ink: Ink;
  size?: number;
  lean?: number;
  /**
   * Characters in the order in which they stand on the sheet. Each should occur once: a repeat
   * would replace the earlier place and leave its space blank.
   */
  letters?: string;
}

export function sheet(
  path: string,
  { ink, size = 48, lean = 8, letters = '0123456789+-' }: SheetLook,
): Sheet {
  // Grows with the letters: 8 at the usual size of 48.
  const rimWidth = size / 6;
  // Extra width in each cell for rim and slant, 14 at size 48. It is returned with the sheet
  // because the recorded widths include it.
  const overlap = Math.round(size * 0.29);
  const glyphs: Sheet['glyphs'] = {};
  let width = 0;
  for (const letter of letters) {
    // A character 24.3 wide at size 48 gets 25 + 14 = 39.
    const own = Math.ceil(textWidth(letter, size, 'serif')) + overlap;
    glyphs[letter] = [width, own];
    // Two empty units part the neighbours, so that one cell does not show the next one's edge.
    width += own + 2;
  }
  // The centre moves left to make up for the slant: a lean of 8 at size 48 shifts it by 2.4.
  const draw = ([letter, [x, own]]: [string, [number, number]]) =>
    lettering(x + own / 2 - (lean * size) / 160, size * 0.96, letter, {
      size,
      fill: linear(ink.fill),
      rim: ink.rim,
      rimWidth,
      lean,
    });
  // Object.entries puts the digit keys first, whatever the order of `letters`. That does no harm,
  // as each entry carries its own x.
  const drawn = picture(path, [width, Math.ceil(size * 1.25)], () =>
    Object.entries(glyphs).map(draw).join(''),
  );
  return { ...drawn, glyphs, overlap };
}

const counting = '0123456789+-./%:万亿';
const power = sheet('atlas/common/digits-power.png', { ink: inks.gold, lean: 0, letters: counting });
/**
 * The four constants take their sheets by position, so their order must match the names in the
 * array.
 */
const [hit, crit, heal, hurt] = (['hit', 'crit', 'heal', 'hurt'] as const).map(name =>
  sheet(`atlas/common/digits-${name}.png`, { ink: inks[name] }),
) as [Sheet, Sheet, Sheet, Sheet];

export const pictures: Picture[] = [
  power,
  hit,
  crit,
  heal,
  hurt,
  sheet('atlas/font/font_02.png', { ink: inks.fatal, size: 54 }),
  alias('atlas/font/font_03.png', crit),
  sheet('atlas/font/font_04.png', {
    ink: { fill: [gold1, gold2, gold4], rim: ink9 },
    size: 34,
    lean: 0,
    letters: counting,
  }),
  alias('atlas/font/font_05.png', heal),
  alias('atlas/font/font_07.png', crit),
  alias('atlas/font/font_08.png', power),
  sheet('atlas/font/font_09.png', { ink: inks.heal, size: 36, lean: 0 }),
  sheet('atlas/font/font_10.png', { ink: inks.hurt, size: 36, lean: 0 }),
  sheet('atlas/font/font_11.png', { ink: inks.gold, size: 26, lean: 0 }),
  sheet('atlas/font/font_12.png', { ink: inks.mist, size: 26, lean: 0 }),
  alias('atlas/font/font_14.png', power),
  alias('atlas/font/font_16.png', hit),
  sheet('atlas/main/digits-small.png', { ink: inks.gold, size: 24, lean: 0, letters: counting }),
  sheet('atlas/main/digits-middle.png', { ink: inks.gold, size: 34, lean: 0, letters: counting }),
];
