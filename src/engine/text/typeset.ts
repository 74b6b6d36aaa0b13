import { CanvasTextMetrics } from 'pixi.js';
import { host } from '../host';
import type { Align } from './align';
import { cssFont, knownWidths } from './fonts';
import type { Look, Piece } from './markup';
import { LINE_HEIGHT } from './textDefaults';

/** A stretch of one look, or a picture, at its place in a line. */
export interface Run {
  piece: Exclude<Piece, { kind: 'break' | 'edge' }>;
  text: string;
  x: number;
  width: number;
}

export interface Line {
  runs: Run[];
  width: number;
  height: number;
  align: Align;
}

const OPENING = '（《「『“‘【(';
const CLOSING = '，。、；：？！）》」』”’】…,;:?!)';

/** What melts into the character before it: accents, skin tones, the tags of a flag, the next of a joined emoji. */
const MELTING = String.raw`(?:[\p{M}\p{Emoji_Modifier}\u{E0020}-\u{E007F}]|\u200D.)*`;
/** What is drawn as one sign, and so has to be measured as one. */
const SIGN = new RegExp(`\\p{Regional_Indicator}{2}|.${MELTING}`, 'gsu');
/** What is kept on one line: a Latin word, number or stretch of time, or else one sign, with the marks that cling to it. */
const WORD = new RegExp(
  `[${OPENING}]*(?:[\\w.%+'-]+(?:[:~]\\d+)*${MELTING}|${SIGN.source})[${CLOSING}]*`,
  'gsu',
);

// The renderer counts the signs of each text that it measures, and its own way takes as long as the measuring.
CanvasTextMetrics.graphemeSegmenter = text => text.match(SIGN) ?? [];
// A spaced text is drawn in one go where the canvas can do so. Else each letter is, and all behind it measured.
CanvasTextMetrics.experimentalLetterSpacing = true;

const MOST_WIDTHS = 5000;
/** All Chinese characters of a font are equally wide. */
const HAN = /\p{Script=Han}/gu;

let ruler: CanvasRenderingContext2D | null | undefined;

function widthOf(text: string, look: Look): number {
  const word = text.replace(HAN, '国');
  const key = `${look.font}|${look.size}|${look.bold}|${look.italic}|${word}`;
  const width = knownWidths.get(key) ?? measure(word, look);
  if (knownWidths.size >= MOST_WIDTHS) knownWidths.clear();
  knownWidths.set(key, width);
  return width + (look.letterSpacing ?? 0) * [...text].length;
}

function measure(text: string, look: Look): number {
  ruler ??= host.createCanvas(1, 1).getContext('2d');
  if (!ruler) return 0;
  const font = cssFont(look);
  if (ruler.font !== font) ruler.font = font;
  return ruler.measureText(text).width;
}

function heightOf(look: Look): number {
  return Math.max(look.size * LINE_HEIGHT, look.lineHeight ?? 0);
}

/** Sets pieces into lines no wider than `limit`. */
export function typeset(pieces: Piece[], limit: number): Line[] {
  const setter = new Typesetter(limit);
  for (const piece of pieces) setter.add(piece);
  return setter.lines;
}

/**
 * A plain text with a line break wherever it would grow wider than `limit`. The renderer's own wrapping takes all
 * between two blanks for a word, so it breaks Chinese at every blank and drops an indent.
 */
export function breakLines(text: string, look: Look, limit: number): string {
  const textOf = (line: Line) => line.runs[0].text.trimEnd();
  const linesOf = (paragraph: string) => typeset([{ kind: 'text', text: paragraph, look }], limit);
  return text
    .split(/\r?\n/)
    .map(paragraph => linesOf(paragraph).map(textOf).join('\n'))
    .join('\n');
}

class Typesetter {
  readonly lines: Line[] = [];
  /** The line that still takes more. */
  #open: Line | undefined;

  constructor(readonly limit: number) {}

  add(piece: Piece): void {
    if (piece.kind === 'text') {
      for (const [word] of piece.text.matchAll(WORD)) this.#addWord(piece, word);
    } else if (piece.kind === 'picture') this.#place(piece, '', piece.width);
    else {
      if (piece.kind === 'break') this.#open ??= this.#newLine(piece.look);
      this.#open = undefined;
    }
  }

  #addWord(piece: Run['piece'], word: string): void {
    const width = widthOf(word, piece.look);
    const signs = width > this.limit ? word.match(SIGN)! : [word];
    if (signs.length === 1) this.#place(piece, word, width);
    else for (const sign of signs) this.#addWord(piece, sign);
  }

  #place(piece: Run['piece'], text: string, width: number): void {
    if (this.#open && this.#open.width + width > this.limit + 0.01) {
      this.#open = undefined;
      if (text === ' ') return;
    }
    this.#open ??= this.#newLine(piece.look);
    const line = this.#open;
    const last = line.runs.at(-1);
    if (last?.piece === piece) {
      last.text += text;
      last.width += width;
    } else line.runs.push({ piece, text, x: line.width, width });
    line.width += width;
    line.height = Math.max(line.height, piece.kind === 'picture' ? piece.height : heightOf(piece.look));
  }

  #newLine(look: Look): Line {
    const line: Line = { runs: [], width: 0, height: heightOf(look), align: look.align };
    this.lines.push(line);
    return line;
  }
}
