/*
 * Composes the chat's faces from a shared head, a pair of eyes and a mouth, and follows them with
 * signs painted from glyphs. The files are numbered by position in the joined list, so the order
 * of moods, of the mouths in each mood and of things decides which picture a number shows.
 */
import { cinnabar, gold6, type Stuff } from '../pen/colours';
import { linear } from '../pen/paint';
import { brushLine, circle, ellipse, mirrored, path, place } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { solid } from './paint';

export const about = 'The faces and signs of the chat';

const stroke = (data: string) => brushLine(data, gold6, 2.4);
/**
 * The dot lies at x 7 for the right eye; the wink moves it by -14, to -7, to have an open eye on
 * the left.
 */
const dot = circle(7, -1, 2.6, gold6);

/* Faces are drawn around (0, 0); eyes give their right half only. */
const eyes = {
  open: mirrored(dot),
  glad: mirrored(stroke('M4 0q3.5-6 7 0')),
  shut: mirrored(stroke('M4-1q3.5 4 7 0')),
  wink: place(-14, 0, dot) + stroke('M11-4L4-1L11 1'),
  cross: mirrored(dot + stroke('M3-4L12-9')),
  sad: mirrored(dot + stroke('M4-9L12-6')),
  wide: mirrored(circle(7.5, -2, 5, '#FFFFFF', { stroke: gold6, width: 1.4 }) + circle(7.5, -2, 1.8, gold6)),
  tight: mirrored(stroke('M11-5L4-1L11 2')),
  love: mirrored(path('M8 3C-2-4 4-10 8-5C12-10 18-4 8 3Z', cinnabar)),
  tears: mirrored(path('M5 0h6v17h-6Z', '#7CC8F2') + stroke('M4-1h8')),
};
/**
 * Unlike the eyes, mouths are drawn whole and are not mirrored.
 */
const mouths = {
  smile: stroke('M-6 8q6 6 12 0'),
  laugh: path('M-9 6H9Q8 16 0 16T-9 6Z', '#8E2F24') + ellipse(0, 13.5, 4.5, 2.2, '#F2907E'),
  frown: stroke('M-5 12q5-6 10 0'),
  flat: stroke('M-5 10h10'),
  round: ellipse(0, 11, 3.6, 4.6, '#8E2F24'),
  tongue: path('M0 9h7v4a3.5 3.5 0 0 1-7 0Z', '#EE6E66') + stroke('M-7 7q7 4 14 0'),
};

/**
 * Each pair of eyes with the mouths that go with it, 28 faces in all. A mouth added here shifts
 * the numbers of all later pictures.
 */
const moods: Record<keyof typeof eyes, (keyof typeof mouths)[]> = {
  open: ['smile', 'laugh', 'flat', 'tongue'],
  glad: ['smile', 'laugh', 'tongue'],
  shut: ['smile', 'round', 'flat'],
  wink: ['smile', 'tongue', 'laugh'],
  cross: ['frown', 'smile', 'round'],
  sad: ['frown', 'flat', 'smile'],
  wide: ['round', 'flat'],
  tight: ['laugh', 'frown', 'tongue'],
  love: ['laugh', 'smile'],
  tears: ['frown', 'laugh'],
};

/**
 * The knot of hair comes first, so that the face covers its lower part.
 */
const head = () =>
  circle(0, -21, 5, '#1B2A30') +
  circle(0, 0, 20, linear(['#FFF0B4', '#F7C85C']), { stroke: gold6, width: 1.8 }) +
  mirrored(ellipse(13.5, 6, 3.6, 2.2, '#F2907E', { opacity: 0.7 }));

/**
 * The head reaches from -26, the top of the knot, to 20; moved down by 26.5 it lies between 0.5
 * and 46.5 in a picture 48 high.
 */
const faces = Object.entries(moods).flatMap(([look, list]) =>
  list.map(mouth => () => place(24, 26.5, head() + eyes[look as keyof typeof eyes] + mouths[mouth])),
);

const things: [glyph: string, stuff: Stuff][] = [
  ['hearts', 'ruby'],
  ['thumb-up', 'gold'],
  ['rose', 'plum'],
  ['ingot', 'gold'],
  ['crossed-swords', 'steel'],
  ['gourd', 'bronze'],
  ['peach', 'plum'],
  ['teapot', 'jade'],
  ['moon', 'gold'],
  ['present', 'ruby'],
];

/**
 * With 28 faces before them, the signs begin at number 29 with the hearts.
 */
export const pictures: Picture[] = [
  ...faces,
  ...things.map(
    ([glyph, stuff]) =>
      () =>
        solid({ glyph, stuff }, 24, 23, 42),
  ),
].map((draw, i) => picture(`atlas/chat/IconBuffStatus_${i + 1}.png`, [48, 48], draw));
