/*
 * Turns markup into a flat list of pieces, each with its complete look, so that typesetting needs
 * to know nothing of nesting. The parser walks over the known tags, emits the text between them
 * and keeps a stack of open tags with the look each one gives. Attributes and style entries end up
 * in one record, from which a new look is derived on top of the surrounding one. Entities are
 * decoded last, in text and in values, so what they spell is never read as a tag.
 */
import type { Align } from './align';
import { textDefaults } from './textDefaults';

/** How a stretch of rich text looks. */
export interface Look {
  color: string;
  size: number;
  font: string;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  /**
   * How far the rim reaches beyond the letters, in pixels.
   */
  stroke: number;
  strokeColor: string;
  /**
   * A line takes this from the piece that opens it; later pieces in the same line don't change it.
   */
  align: Align;
  /** Least height of the lines it stands in. */
  lineHeight?: number;
  letterSpacing?: number;
  href?: string;
}

/** The look of a text that says nothing of its own. */
export function plainLook(): Look {
  // A new object each time, since callers change theirs. Defaults altered later don't reach looks
  // already made.
  return {
    color: textDefaults.colour,
    size: textDefaults.size,
    font: '',
    bold: false,
    italic: false,
    underline: false,
    stroke: 0,
    strokeColor: '#000000',
    align: 'left',
  };
}

/** A "break" always ends the line; the "edge" of a paragraph only one that has begun. */
export type Piece =
  | { kind: 'text'; text: string; look: Look }
  | { kind: 'picture'; src: string; width: number; height: number; look: Look }
  | { kind: 'break' | 'edge'; look: Look };

type Attributes = Record<string, string | undefined>;

/** Only these are tags; anything else in angle brackets is text. */
const TAG =
  /<(\/?)(p|div|span|font|a|b|i|u|br|img)((?:\s+[\w-]+\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>]+))*)\s*\/?>/gi;
const ATTRIBUTE = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'<>]+))/g;
const NAMED: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' };
/**
 * The upper bound of every measure in markup, so `font-size:900px` gives 200.
 */
const LARGEST = 200;

/** Reads markup into pieces. It never fails: stray closing tags and senseless values are passed over. */
export function parseMarkup(markup: string, base: Look): Piece[] {
  const pieces: Piece[] = [];
  // Every entry holds a complete look, so closing a tag only has to shorten the stack.
  const open: { tag: string; look: Look }[] = [];
  const current = () => open.at(-1)?.look ?? base;
  let read = 0;
  for (const match of markup.matchAll(TAG)) {
    pieces.push(...textPieces(markup.slice(read, match.index), current()));
    read = match.index + match[0].length;
    const tag = match[2].toLowerCase();
    const attributes = attributesOf(match[3]);
    // Opening and closing tags both give an edge. Between `b</p><p>c` there are two, but the
    // second finds no line begun, so no empty line appears.
    if (tag === 'p' || tag === 'div') pieces.push({ kind: 'edge', look: current() });
    if (tag === 'br') pieces.push({ kind: 'break', look: current() });
    else if (match[1]) {
      // Closes the innermost tag of that name with all that was opened inside it: after
      // `<b><i>x</b>` neither bold nor italic is left. Without a match the stack stays as it is.
      const index = open.findLastIndex(entry => entry.tag === tag);
      if (index >= 0) open.length = index;
    } else if (tag === 'img') pieces.push(picturePiece(attributes, current()));
    else if (!match[0].endsWith('/>')) open.push({ tag, look: lookOf(tag, attributes, current()) });
  }
  return [...pieces, ...textPieces(markup.slice(read), current())];
}

function textPieces(text: string, look: Look): Piece[] {
  // Empty lines give a break alone: a, two newlines and b become text, break, break, text.
  // Splitting comes before decoding, so an entity can't add a break here.
  return text.split(/\r?\n/).flatMap((line, index) => {
    const pieces: Piece[] = index > 0 ? [{ kind: 'break', look }] : [];
    if (line) pieces.push({ kind: 'text', text: decode(line), look });
    return pieces;
  });
}

function picturePiece(attributes: Attributes, look: Look): Piece {
  // Without a width a picture is as wide as the font size; without a height it is square.
  const width = measure(attributes.width) ?? look.size;
  return {
    kind: 'picture',
    src: attributes.src ?? '',
    width,
    height: measure(attributes.height) ?? width,
    look,
  };
}

/** The attributes of a tag, with the entries of its style among them. */
function attributesOf(text: string): Attributes {
  const attributes: Attributes = {};
  for (const [, name, double, single, bare] of text.matchAll(ATTRIBUTE)) {
    attributes[name.toLowerCase()] = decode(double ?? single ?? bare);
  }
  // Style entries are written after the attributes, so on the same name the style wins:
  // `color='#f00' style='color:#00f'` gives `#00f`.
  for (const entry of attributes.style?.split(';') ?? []) {
    const [key, value] = entry.split(':').map(part => part.trim());
    if (key !== 'href' && key !== 'src') attributes[key.toLowerCase()] = value;
  }
  return attributes;
}

function lookOf(tag: string, attributes: Attributes, outer: Look): Look {
  const align = attributes.align ?? attributes['text-align'];
  // Tags inside a link inherit its `href`, so a bold word in it can be clicked too. Whatever a tag
  // leaves unsaid or says senselessly comes from the outer look; a size of 0 counts as unsaid.
  const href = attributes.href ?? outer.href;
  return {
    color: colour(attributes.color) ?? outer.color,
    size: measure(attributes['font-size'] ?? attributes.size) || outer.size,
    font: attributes['font-family'] ?? outer.font,
    bold: flag(attributes.bold) ?? (tag === 'b' || attributes['font-weight'] === 'bold' || outer.bold),
    italic: flag(attributes.italic) ?? (tag === 'i' || outer.italic),
    underline: flag(attributes.underline) ?? (tag === 'u' || Boolean(attributes.href) || outer.underline),
    stroke: measure(attributes.stroke) ?? outer.stroke,
    strokeColor: colour(attributes.strokecolor) ?? outer.strokeColor,
    align: align === 'left' || align === 'center' || align === 'right' ? align : outer.align,
    lineHeight: measure(attributes['line-height']) ?? outer.lineHeight,
    href,
  };
}

function colour(value = ''): string | undefined {
  // Takes hex colours of 3, 6 or 8 digits only; a name such as `red` falls back to the outer
  // colour.
  return /^#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.test(value) ? value : undefined;
}

function measure(value = ''): number | undefined {
  // Reads the leading number and ignores the unit: `40px` gives 40. For `x` it yields NaN, which
  // fails the comparison below just as a negative number does.
  const number = Number.parseFloat(value);
  return number >= 0 ? Math.min(number, LARGEST) : undefined;
}

function flag(value: string | undefined): boolean | undefined {
  // Undefined leaves the choice to the tag and the outer look, while `bold='false'` switches bold
  // off even on a `<b>`.
  return value === undefined ? undefined : value === 'true';
}

function decode(text: string): string {
  // A single pass, so `&amp;lt;` becomes `&lt;` and stays that way. Six digits at most keep the
  // number below 1114112, from where on `fromCodePoint` would throw.
  return text.replace(/&(?:#(\d{1,6})|(amp|lt|gt|quot|apos|nbsp));/g, (_, code, name) =>
    code ? String.fromCodePoint(Number(code)) : NAMED[name],
  );
}
