/*
 * Works out which files the account form needs and makes a preload tag for each. The paths come
 * from a fixed list, the login views' needs and the fonts; pictures are replaced by their atlases,
 * and the sheets of these are added. The renderer's code is found in the bundle instead. The
 * assets must be built before, since atlases and the file map are read from them.
 */
import { posix } from 'node:path';
import type { HtmlTagDescriptor, Rolldown } from 'vite';
import { ResPath } from '@/core/const/ResPath';
import { type AtlasFile, type AtlasMap, UPRIGHT } from '@/engine/formats';
import { readContentIndex } from '../content/contentIndex';
import { LOGIN_VIEWS, neededBy } from '../content/needs';
import { shippedPath } from '../content/steps/descriptions';
import { filesBeyond } from '../vite/codeFiles';
import { atlasOf, readAsset, type Versions } from './resources';

/** What the start road asks for by name. */
const NAMED = ['fileconfig.json', 'env.json', 'lang/lang_cn.json', `${ResPath.Atlas}login.atlas`];
const LOGIN_FONT = /^font\/.*-login\./;
/** The renderer fetches this part of itself only once it has found WebGL. */
const RENDERER = 'WebGLRenderer';

/** Has the browser fetch all that the account form needs at once, rather than each file when the one before has come. */
export function preloadTags(versions: Versions, bundle: Rolldown.OutputBundle): HtmlTagDescriptor[] {
  const { backdrops = {} } = readAsset<AtlasMap>('fileconfig.json');
  // A path without a version is asked for under its own name.
  const file = (path: string, media = 'all') =>
    link({ rel: 'preload', as: 'fetch', href: versions[path] ?? path, media });
  // A backdrop gets two tags with opposite media, so that the browser fetches just the one that
  // fits the window.
  return [
    ...rendererFiles(bundle).map(href => link({ rel: 'modulepreload', href })),
    ...loginFiles(versions).flatMap(path =>
      backdrops[path]
        ? [file(UPRIGHT.fileOf(path), UPRIGHT.media), file(path, `not all and ${UPRIGHT.media}`)]
        : file(path),
    ),
  ];
}

/**
 * Without `crossorigin` the browser would not use the preloaded file for the later request, and
 * would fetch it twice.
 */
const link = (attrs: HtmlTagDescriptor['attrs']): HtmlTagDescriptor => ({
  tag: 'link',
  injectTo: 'head',
  attrs: { ...attrs, crossorigin: true },
});

function loginFiles(versions: Versions): string[] {
  const needed = [...NAMED, ...neededBy(LOGIN_VIEWS, readContentIndex().descriptions)];
  const files = needed.map(path => atlasOf(path) ?? shippedPath(path));
  const sheets = files
    .filter(path => path.endsWith('.atlas'))
    .map(atlas => posix.join(posix.dirname(atlas), readAsset<AtlasFile>(atlas).picture));
  // Many pictures share one atlas, and the set leaves one tag for it.
  return [...new Set([...Object.keys(versions).filter(path => LOGIN_FONT.test(path)), ...files, ...sheets])];
}

function rendererFiles(bundle: Rolldown.OutputBundle): string[] {
  const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
  const entry = chunks.find(chunk => chunk.isEntry)!;
  // If no chunk has that name, the next line throws and the build stops.
  const renderer = chunks.find(chunk => chunk.name === RENDERER)!;
  return filesBeyond(entry.fileName, renderer.fileName, bundle);
}
