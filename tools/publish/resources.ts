import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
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

/** The path under which the game asks for a built file. */
export const pathInGame = (file: string) => relative(ASSETS, file).replaceAll('\\', '/');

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

/** Gives a file another format, and with that another name. */
type Convert = (path: string, content: Buffer) => Promise<[name: string, content: Buffer]>;

/** Copies the built content into a folder. */
export async function publishResources(folder: string, convert?: Convert): Promise<Versions> {
  const versions: Versions = {};
  const files = filesBelow(ASSETS, '');
  await Promise.all(
    Array.from({ length: availableParallelism() }, () => publishEach(files, folder, versions, convert)),
  );
  return Object.fromEntries(Object.entries(versions).sort());
}

/** Takes file after file off a list that several share. */
async function publishEach(
  files: string[],
  folder: string,
  versions: Versions,
  convert?: Convert,
): Promise<void> {
  for (let file = files.pop(); file; file = files.pop()) {
    const path = pathInGame(file);
    if (UNPUBLISHED.includes(path) || path.endsWith('.draft')) continue;
    const bytes = readFileSync(file);
    const [name, content] = (await convert?.(path, bytes)) ?? [path, bytes];
    versions[path] = publishFile(folder, name, content);
    // An app shell asks for its sounds as ".ogg". Decoders go by a file's content, not by its name.
    if (path.endsWith('.mp3')) versions[path.replace(/\.mp3$/, '.ogg')] = versions[path];
  }
}

/** What lies beside the code of every published game. */
export function writeIndexes(folder: string, versions: Versions, env?: object): void {
  writeWhole(join(folder, 'version.json'), JSON.stringify(versions));
  writeWhole(join(folder, 'licences.txt'), licences());
  if (env) writeWhole(join(folder, 'env.json'), JSON.stringify(env));
}
