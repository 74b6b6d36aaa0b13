import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readJson } from '../files';
import { inProject } from '../project';

interface Manifest {
  name: string;
  version: string;
  license?: string;
  dependencies?: Record<string, string>;
}

/** Packages that only the build uses, but whose letters and shapes end up in the game. */
const DRAWN_FROM = ['@fontsource/noto-sans-sc', '@fontsource/noto-serif-sc', '@fontsource/ma-shan-zheng'];

/** The collection doesn't say who drew which icon, so all who drew for it are named. */
const SILHOUETTES = `Silhouettes in icons and medals are adapted from game-icons.net, under CC BY 3.0
(https://creativecommons.org/licenses/by/3.0/). They were drawn by Lorc, Delapouite, John Colburn, Felbrigg,
John Redman, Carl Olsen, Sbed, PriorBlue, Willdabeast, Viscious Speed, Lord Berandas, Irongamer, HeavenlyDog, Lucas,
Faithtoken, Skoll, Andy Meneely, Cathelineau, Kier Heyl, Aussiesim, Sparker, Zeromancer, Rihlsul, Quoting, Guard13007,
DarkZaitzev, SpencerDub, GeneralAce135, Zajkonur, Catsu, Starseeker, Pepijn Poolman, Pierre Leducq and Caro Asercion.`;

const folderOf = (name: string) => inProject(`node_modules/${name}`);
const manifestIn = (folder: string) => readJson<Manifest>(join(folder, 'package.json'))!;
const needsOf = (folder: string) => Object.keys(manifestIn(folder).dependencies ?? {});

/** The notices that must go with a published game: of every package in it, of its fonts and of its icons. */
export function licences(): string {
  const shipped = new Set(needsOf(inProject('')));
  for (const name of shipped) {
    for (const needed of needsOf(folderOf(name))) shipped.add(needed);
  }
  const notices = [...shipped, ...DRAWN_FROM].filter(name => !name.startsWith('@types/')).map(noticeOf);
  return [SILHOUETTES, ...notices].join(`\n\n${'-'.repeat(80)}\n\n`);
}

function noticeOf(name: string): string {
  const folder = folderOf(name);
  const { version, license } = manifestIn(folder);
  const file = readdirSync(folder).find(file => /^licen[cs]e/i.test(file));
  return `${name} ${version} (${license})\n\n${file ? readFileSync(join(folder, file), 'utf8') : ''}`.trim();
}
