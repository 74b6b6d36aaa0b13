/*
 * Builds a mini-game in two parts: the code and the first pictures in a package, and the assets as
 * files for a server. One version map ties the steps together: copying the assets fills it, the
 * alert and the fonts then change entries, and the index files store it last. The code is split
 * into an entry and the subpackages, whose sizes can be left out when the entry is measured.
 */
import { readFileSync, rmSync, statSync } from 'node:fs';
import { basename, dirname, join, posix, relative } from 'node:path';
import subsetFont from 'subset-font';
import { build } from 'vite';
import type { ViewFile } from '@/engine/description';
import { type AtlasFile, type AtlasMap, UPRIGHT } from '@/engine/formats';
import { PACKAGED_FILES } from '@/framework/adapter/minigame/packagedFiles';
import { writeWhole } from '../files';
import { filesBelow } from '../gather';
import { ASSETS, inProject, ROOT } from '../project';
import { type Deployment, isAddress } from './deployment';
import { packagedAlert } from './packagedAlert';
import {
  atlasOf,
  publishDate,
  publishFile,
  publishResources,
  readAsset,
  type Versions,
  writeIndexes,
} from './resources';

const SUBPACKAGES = ['plugins', 'bundle'];
/** Shown before the game knows where its other files are. */
const START_SCENE = 'scene/StartScene.json';
const EVERY_CHARACTER = Array.from({ length: 0xffff }, (_, code) => String.fromCharCode(code))
  .join('')
  .replace(/[\ud800-\udfff]/g, '');

/** Writes game/, the package to upload, and resources/, to be served at `basePath`. */
export async function publishMiniGame(folder: string, deployment: Deployment): Promise<void> {
  // Comes before the folder is cleared, so a refused deployment leaves the last output in place.
  if (deployment.sdkScripts.some(isAddress)) throw new Error('A mini-game takes sdkScripts as files only');
  const game = join(folder, 'game');
  const resources = join(folder, 'resources');
  rmSync(folder, { recursive: true, force: true });
  await buildCode(game);
  writeStarters(game, deployment);

  const versions = await publishResources(resources);
  for (const path of packagedPaths()) {
    // The copy keeps the versioned name, so one map serves both places. A path that the map lacks
    // makes join throw.
    writeWhole(join(game, versions[path]), readFileSync(join(resources, versions[path])));
  }
  // These files go into the package alone, and their names replace what the map held for the same
  // paths.
  for (const [path, content] of Object.entries(await packagedAlert())) {
    versions[path] = publishFile(game, path, content);
  }
  // Changes the map in place, so it must be done before the map is written.
  await convertFonts(resources, versions);
  writeIndexes(game, versions, deployment.env);
}

/** The bytes of the package that a player must download before anything shows. */
export function entrySize(folder: string): number {
  const game = join(folder, 'game');
  return filesBelow(game, '')
    .filter(file => !SUBPACKAGES.includes(relative(game, file).split(/[\\/]/)[0]))
    .reduce((sum, file) => sum + statSync(file).size, 0);
}

/** The runtimes read CommonJS. What two packages share goes to js/ in the entry package, which all may require. */
async function buildCode(game: string): Promise<void> {
  const source = (name: string) => inProject(`src/minigame/${name}.ts`);
  // The keys are output paths: "bundle/game" becomes bundle/game.js and so is itself the starter
  // of its package, while plugins/game.js is written by writeStarters.
  const entry = {
    'js/globals': source('globals'),
    'js/entry': source('entry'),
    'plugins/plugins': source('plugins'),
    'bundle/game': inProject('src/bundle.ts'),
  };
  await build({
    root: ROOT,
    mode: 'production',
    logLevel: 'warn',
    build: {
      outDir: game,
      emptyOutDir: false,
      target: 'es2020',
      lib: { entry, formats: ['cjs'] },
      rolldownOptions: {
        output: { entryFileNames: '[name].js', chunkFileNames: 'js/[hash].js', dynamicImportInCjs: false },
      },
    },
  });
}

/** The files that the runtime looks for: a game.js in each package, and game.json. */
function writeStarters(game: string, { sdkScripts }: Deployment): void {
  const requiring = (files: string[]) =>
    files.map(file => `require(${JSON.stringify(`./${file}`)});\n`).join('');
  // In a folder of their own, where none can take the place of ours.
  const placeOf = (script: string) => `sdk/${basename(script)}`;
  for (const script of sdkScripts) writeWhole(join(game, 'plugins', placeOf(script)), readFileSync(script));

  // Set ahead of the first require, so that all modules find it while they load.
  const date = `globalThis.gDate = '${publishDate()}';\n`;
  writeWhole(join(game, 'game.js'), date + requiring(['js/globals.js', 'js/entry.js']));
  writeWhole(join(game, 'plugins/game.js'), requiring(['plugins.js', ...sdkScripts.map(placeOf)]));
  const subpackages = SUBPACKAGES.map(name => ({ name, root: `${name}/` }));
  writeWhole(join(game, 'game.json'), JSON.stringify({ deviceOrientation: 'portrait', subpackages }));
}

function packagedPaths(): string[] {
  const { backdrops = {} } = readAsset<AtlasMap>('fileconfig.json');
  const filesOf = (picture: string) => {
    const atlas = atlasOf(picture);
    // An atlas names its picture relative to itself: "ui/a.json" with the picture "a.png" gives
    // "ui/a.json" and "ui/a.png". Two pictures of one atlas give the same pair twice, which only
    // repeats a copy.
    if (atlas) return [atlas, posix.join(dirname(atlas), readAsset<AtlasFile>(atlas).picture)];
    return [backdrops[picture] ? UPRIGHT.fileOf(picture) : picture];
  };
  return [...PACKAGED_FILES, ...readAsset<ViewFile>(START_SCENE).requires.flatMap(filesOf)];
}

/** The runtimes load TrueType files only. */
async function convertFonts(resources: string, versions: Versions): Promise<void> {
  for (const path of Object.keys(versions).filter(path => path.endsWith('.woff2'))) {
    const font = await subsetFont(readFileSync(join(ASSETS, path)), EVERY_CHARACTER, {
      targetFormat: 'sfnt',
    });
    // Must precede the next line, which overwrites the old name. The key stays ".woff2", so the
    // game asks as before and gets the ".ttf".
    rmSync(join(resources, versions[path]));
    versions[path] = publishFile(resources, path.replace(/\.woff2$/, '.ttf'), font);
  }
}
