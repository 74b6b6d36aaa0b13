import { readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import type { AtlasMap } from '@/engine/formats';
import { fingerprint } from '../content/fingerprint';
import { readJson, writeWhole } from '../files';
import { filesBelow } from '../gather';
import { ASSETS } from '../project';
import { licences } from './licences';

/** Made for development only. */
const UNPUBLISHED = ['gallery.json', 'version.json'];

/** The version map: from the path that the game asks for to the name of the published file. */
export type Versions = Record<string, string>;

export const publishDate = () => new Date().toISOString().slice(0, 10);

export const readAsset = <Content>(path: string) => readJson<Content>(join(ASSETS, path))!;

/** The path of the atlas that holds a picture; none for a picture that is a file of its own. */
export function atlasOf(picture: string): string | undefined {
  const { atlases } = readAsset<AtlasMap>('fileconfig.json');
  return Object.keys(atlases).find(atlas => atlases[atlas].includes(picture));
}

/** A file's name changes with its content, so browsers and runtimes may keep each for ever. */
export function publishFile(folder: string, path: string, content: Uint8Array): string {
  const name = path.replace(/\.\w+$/, `-${fingerprint(content).slice(0, 10)}$&`);
  writeWhole(join(folder, name), content);
  return name;
}

/** Copies the built content into a folder. */
export function publishResources(folder: string): Versions {
  const versions: Versions = {};
  for (const file of filesBelow(ASSETS, '')) {
    const path = relative(ASSETS, file).replaceAll('\\', '/');
    if (UNPUBLISHED.includes(path) || path.endsWith('.draft')) continue;
    versions[path] = publishFile(folder, path, readFileSync(file));
    // An app shell asks for its sounds as ".ogg". Decoders go by a file's content, not by its name.
    if (path.endsWith('.mp3')) versions[path.replace(/\.mp3$/, '.ogg')] = versions[path];
  }
  return versions;
}

/** What lies beside the code of every published game. */
export function writeIndexes(folder: string, versions: Versions, env?: object): void {
  writeWhole(join(folder, 'version.json'), JSON.stringify(versions));
  writeWhole(join(folder, 'licences.txt'), licences());
  if (env) writeWhole(join(folder, 'env.json'), JSON.stringify(env));
}
