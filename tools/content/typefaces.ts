/*
 * Finds the files of a font package and builds a supplementary font from them. Characters missing
 * from the everyday file are looked up in the package's table of slices and ranges, and their
 * outlines are copied from the slices that have them into one new font.
 */
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { readJson } from '../files';
import { inProject } from '../project';

/** One weight of a font package. */
export interface Face {
  name: string;
  weight: number;
}

/** The package's file of everyday Chinese, or another of its slices. */
export function fileOf({ name, weight }: Face, slice = 'chinese-simplified'): string {
  return inProject(`node_modules/@fontsource/${name}/files/${name}-${slice}-${weight}-normal.woff`);
}

/**
 * A Buffer may be a view into a larger pool; copying it gives an ArrayBuffer with the file's bytes
 * alone.
 */
const open = (file: string) => opentype.parse(new Uint8Array(readFileSync(file)).buffer);

/** A small font of those characters that the file of everyday Chinese lacks, gathered from the package's slices. */
export function rareFont(face: Face, characters: string): Buffer {
  const everyday = open(fileOf(face));
  const lacking = [...characters].filter(character => !everyday.hasChar(character));
  const ranges = readJson<Record<string, string>>(
    inProject(`node_modules/@fontsource/${face.name}/unicode.json`),
  )!;
  // A font's first glyph must be .notdef, the one shown for characters it lacks.
  const glyphs = [new opentype.Glyph({ name: '.notdef', advanceWidth: 0, path: new opentype.Path() })];

  for (const [slice, range] of Object.entries(ranges)) {
    const wanted = lacking.filter(character => covers(range, character.codePointAt(0)!));
    if (wanted.length === 0) continue;
    const font = open(fileOf(face, slice.replace(/[[\]]/g, '')));
    for (const character of wanted.filter(character => font.hasChar(character))) {
      const { path, advanceWidth } = font.charToGlyph(character);
      const unicode = character.codePointAt(0)!;
      glyphs.push(new opentype.Glyph({ name: `u${unicode.toString(16)}`, unicode, advanceWidth, path }));
      // Once found, a character is no longer wanted from later slices, so it gets one glyph only.
      // What remains at the end was in none of them.
      lacking.splice(lacking.indexOf(character), 1);
    }
  }
  if (lacking.length > 0) console.warn(`Left to the device's own fonts: ${lacking.join(' ')}`);

  // Taking the everyday font's metrics keeps both on the same scale and baseline.
  const { unitsPerEm, ascender, descender } = everyday;
  const font = new opentype.Font({
    familyName: 'Rare',
    styleName: 'Regular',
    unitsPerEm,
    ascender,
    descender,
    glyphs,
  });
  return Buffer.from(font.toArrayBuffer());
}

/** `ranges` as style sheets write them: "U+4e00-4e03,U+4e07". */
function covers(ranges: string, code: number): boolean {
  return ranges.split(',').some(range => {
    // A single code has no dash and is its own end: "U+4e07" covers just 4e07.
    const [first, last = first] = range.replace('U+', '').split('-');
    return Number.parseInt(first, 16) <= code && code <= Number.parseInt(last, 16);
  });
}
