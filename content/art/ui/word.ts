/*
 * Sets short texts in a vertical gradient with a dark rim, either as SVG to join into a drawing or
 * as a picture cut to their size. `word` measures the text, then lets `words` draw it in the
 * middle; both read the same look.
 */
import { gold1, gold2, gold4, ink9 } from '../pen/colours';
import { type Face, lettering, textWidth } from '../pen/letters';
import { linear, type Stop } from '../pen/paint';
import { type Picture, picture } from '../picture';

/** What words and digits are written in: colours from top to foot, and their rim. */
export interface Ink {
  fill: Stop[];
  rim: string;
}

/**
 * `satisfies` checks every entry against `Ink` yet keeps the exact keys, so a misspelt ink name
 * fails to compile.
 */
export const inks = {
  gold: { fill: [gold1, [gold2, 1, 0.45], gold4], rim: '#3A1E0C' },
  cream: { fill: ['#FFFFFF', '#FFF3CF', '#F2CB7E'], rim: ink9 },
  hit: { fill: ['#FFFFFF', '#FFF6DC', '#D9C79A'], rim: '#2A1A12' },
  crit: { fill: ['#FFF7B0', '#FFB13B', '#E2432E'], rim: '#4A0F08' },
  fatal: { fill: ['#FFE9FF', '#E08CF0', '#9A2C9C'], rim: '#2E0A33' },
  heal: { fill: ['#F1FFE4', '#8FE6B4', '#2F9C7A'], rim: '#0C3328' },
  hurt: { fill: ['#FFE3D8', '#F2775E', '#A8281C'], rim: '#2E0A08' },
  mist: { fill: ['#FFFFFF', '#CFEAE4', '#7FB8B4'], rim: ink9 },
  ash: { fill: ['#F2F4F3', '#B4BDBD', '#76848A'], rim: '#1B2226' },
} satisfies Record<string, Ink>;

export interface WordLook {
  size?: number;
  face?: Face;
  ink?: Ink;
}

/** Rimmed words centred on (x, y). */
export const words = (
  x: number,
  y: number,
  text: string,
  { size = 26, face = 'serif', ink = inks.cream }: WordLook = {},
) =>
  lettering(x, y + size * (face === 'brush' ? 0.33 : 0.37), text, {
    size,
    face,
    fill: linear(ink.fill),
    rim: ink.rim,
    rimWidth: 3 + size / 10,
  });

/** A picture of a few words, just as large as they are. */
export function word(path: string, text: string, look: WordLook = {}): Picture {
  // These defaults must equal those in `words`, which gets `look` unchanged; otherwise the box is
  // measured for another size or face than is drawn.
  const { size = 26, face = 'serif' } = look;
  // The extra room is for the rim, which also grows with size. Text 52 wide at size 26 gives 64.5,
  // rounded up to 65, and a height of 38.
  const width = Math.ceil(textWidth(text, size, face) + 6 + size / 4);
  const height = Math.ceil(size * 1.2 + 6);
  return picture(path, [width, height], () => words(width / 2, height / 2, text, look));
}
