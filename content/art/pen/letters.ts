import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import { path, place, tenth } from './svg';

/** brush: titles and battle words. serif: figures, seals and captions. */
export type Face = 'brush' | 'serif';

interface FontFile {
  package: string;
  weight: number;
}

const files: Record<Face, FontFile> = {
  brush: { package: 'ma-shan-zheng', weight: 400 },
  serif: { package: 'noto-serif-sc', weight: 900 },
};

const locate = createRequire(import.meta.url).resolve;
const opened = new Map<string, opentype.Font>();

/** Chinese and Latin letters come in files of their own; each is read when a letter first needs it. */
function fontFor(face: Face, letter: string): opentype.Font {
  const { package: name, weight } = files[face];
  const script = letter.charCodeAt(0) < 0x2000 ? 'latin' : 'chinese-simplified';
  const file = `@fontsource/${name}/files/${name}-${script}-${weight}-normal.woff`;
  let font = opened.get(file);
  if (!font) {
    const bytes = readFileSync(locate(file));
    font = opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
    opened.set(file, font);
  }
  return font;
}

/** Chinese letters are as wide as high, so measuring them opens no file. */
const letterWidth = (letter: string, size: number, face: Face) => {
  if (letter.charCodeAt(0) >= 0x2000) return size;
  const font = fontFor(face, letter);
  return ((font.charToGlyph(letter).advanceWidth ?? 0) / font.unitsPerEm) * size;
};

export function textWidth(text: string, size: number, face: Face, gap = 0): number {
  return [...text].reduce((width, letter) => width + letterWidth(letter, size, face) + gap, -gap);
}

/** The letters of a text as one outline that starts at (0, 0) on its base line. */
function outline(text: string, size: number, face: Face, gap: number): string {
  let x = 0;
  let data = '';
  for (const letter of text) {
    const glyph = fontFor(face, letter).charToGlyph(letter);
    if (letter !== ' ' && glyph.index === 0) throw new Error(`The ${face} font has no letter "${letter}"`);
    data += commandsToData(glyph.getPath(x, 0, size).commands);
    x += letterWidth(letter, size, face) + gap;
  }
  return data;
}

function commandsToData(commands: opentype.PathCommand[]): string {
  let data = '';
  for (const command of commands) {
    const points: number[] = [];
    if ('x1' in command) points.push(command.x1, command.y1);
    if ('x2' in command) points.push(command.x2, command.y2);
    if ('x' in command) points.push(command.x, command.y);
    data += command.type + points.map(tenth).join(' ');
  }
  return data;
}

export interface Lettering {
  size: number;
  fill: string;
  face?: Face;
  align?: 'start' | 'middle' | 'end';
  /** Space between letters. */
  gap?: number;
  /** Colour and width of the rim around the letters. */
  rim?: string;
  rimWidth?: number;
  /** Degrees that the letters lean to the right. */
  lean?: number;
}

/** A few letters as a drawing, with the base line at y. */
export function lettering(x: number, y: number, text: string, look: Lettering): string {
  const { size, fill, face = 'serif', align = 'middle', gap = 0, rim, rimWidth = 4, lean = 0 } = look;
  const data = outline(text, size, face, gap);
  const shift = { start: 0, middle: 0.5, end: 1 }[align] * textWidth(text, size, face, gap);
  const letters = path(data, fill);
  const rimmed = rim ? path(data, rim, { stroke: rim, width: rimWidth, join: 'round' }) + letters : letters;
  return place(x, y, rimmed, `${lean ? `skewX(${-lean}) ` : ''}translate(${tenth(-shift)} 0)`);
}
