import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { allFilesBelow } from '../../gather';
import { inProject } from '../../project';
import type { Build } from '../Build';
import { LOGIN_VIEWS, neededBy } from '../needs';
import { type Face, fileOf, rareFont } from '../typefaces';
import { type Description, nodesIn, textsIn } from './descriptions';
import type { Texts } from './texts';

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 32 + index));
const PUNCTUATION = '，。、；：？！“”‘’（）《》【】「」…—·～×÷％＋－';
/** Titles and captions are this short; only they are ever set in the serif or with the brush. */
const LONGEST_CAPTION = 6;

/** Where the words of the account form's tips and alerts stand. */
const LOGIN_SOURCES = ['src/game/login', 'src/services/login', 'src/core/const/entryErrors.ts'];

const SANS: Face = { name: 'noto-sans-sc', weight: 400 };
const SERIF: Face = { name: 'noto-serif-sc', weight: 900 };
const BRUSH: Face = { name: 'ma-shan-zheng', weight: 400 };

/** Cuts the shipped fonts down to the characters that the game and most players use. */
export async function buildFonts(
  build: Build,
  descriptions: Description[],
  texts: Texts,
  titles: string[],
): Promise<void> {
  const everything = wordsIn(['src', 'content', 'server']);
  const ofLogin = neededBy(LOGIN_VIEWS, descriptions);
  const loginViews = descriptions.filter(({ url }) => ofLogin.has(url));
  const captions = [...texts.table, ...texts.pack].map(({ text }) => text).filter(isCaption);
  const setIn = (font: string, among = descriptions) =>
    among
      .flatMap(({ view }) => nodesIn(view.root))
      .map(node => textsIn(node.props))
      .filter(values => values.includes(font))
      .flat();

  const cut = (
    family: string,
    face: Face,
    characters: string,
    font = (): Buffer => readFileSync(fileOf(face)),
  ) =>
    build.writeOnce(`font/${family}.woff2`, [face, characters], () =>
      subsetFont(font(), characters, { targetFormat: 'woff2' }),
    );
  const read = charactersOf([commonCharacters(), ...everything]);

  await Promise.all([
    cut('Game', SANS, read),
    cut('Rare', SANS, read, () => rareFont(SANS, read)),
    cut('Serif', SERIF, charactersOf([...setIn('Serif'), ...captions])),
    cut('Brush', BRUSH, charactersOf([...setIn('Brush'), ...captions, ...titles])),
    cut(
      'Game-login',
      SANS,
      charactersOf([...wordsIn(LOGIN_SOURCES), ...textsIn(loginViews), ...textsIn(texts.pack)]),
    ),
    cut('Serif-login', SERIF, charactersOf(setIn('Serif', loginViews))),
    cut('Brush-login', BRUSH, charactersOf(setIn('Brush', loginViews))),
  ]);
}

/** All but the ASCII of the sources in some folders, or of single ones. */
function wordsIn(places: string[]): string[] {
  const sourcesOf = (place: string) =>
    place.endsWith('.ts') ? [inProject(place)] : allFilesBelow(inProject(place));
  return places
    .flatMap(sourcesOf)
    .filter(file => /(?<!\.test)\.(tsx?|txt)$/.test(file))
    .map(file => readFileSync(file, 'utf8').replace(/[\0-\x7f]+/g, ''));
}

const isCaption = (text: string) => text.replace(/[A-Z]+/g, 'A').length <= LONGEST_CAPTION;

const charactersOf = (texts: string[]) =>
  [...new Set([ASCII, PUNCTUATION, ...texts].join(''))].sort().join('');

/** The 3,755 characters of everyday writing (level 1 of GB 2312), from which players take their names. */
function commonCharacters(): string {
  const codes: number[] = [];
  for (let row = 0xb0; row <= 0xd7; row++) {
    for (let cell = 0xa1; cell <= (row === 0xd7 ? 0xf9 : 0xfe); cell++) codes.push(row, cell);
  }
  return new TextDecoder('gbk').decode(Uint8Array.from(codes));
}
