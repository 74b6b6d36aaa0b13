import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import { type AtlasFile, type AtlasFrame, type AtlasMap, UPRIGHT } from './formats';
import { host } from './host';
import { defineFileKind, parseJson } from './loader/kinds';
import { loader } from './loader/Loader';

export interface Atlas {
  frames: AtlasFile['frames'];
  textures: Map<string, Texture>;
  sheet: Texture;
}

/** Which atlas holds a picture: "atlas/common/dot.png" to "res/atlas/atlas/common.atlas". */
let atlasOf = new Map<string, string>();
let densities: AtlasMap['densities'] = {};
/** The backdrops of which only the middle is loaded. */
let cutBackdrops: Record<string, number> = {};

/** A stage that `staysUpright` never shows the sides of a backdrop. */
export function setAtlasMap(map: AtlasMap, { staysUpright = false } = {}): void {
  cutBackdrops = (staysUpright && map.backdrops) || {};
  densities = map.densities;
  atlasOf = new Map(
    Object.entries(map.atlases).flatMap(([atlas, pictures]) => pictures.map(path => [path, atlas] as const)),
  );
  loader.fileOf = fileOfPicture;
}

/** Where pictures are drawn from; the stage fills in its renderer's. */
export const graphicsMemory = { take(_picture: TextureSource): void {} };

async function decode(bytes: ArrayBuffer, resolution: number): Promise<Texture> {
  const resource = await host.decodePicture(bytes);
  const source = new ImageSource({ resource, resolution, alphaMode: host.pictureAlpha });
  // Each as it arrives: the first frame of a window would hold the page for as long as all of its pictures take.
  graphicsMemory.take(source);
  return new Texture({ source });
}

/** Makes the middle of a backdrop measure as the whole. */
function widen(middle: Texture, width: number): Texture {
  const { source, height } = middle;
  const trim = new Rectangle((width - middle.width) / 2, 0, middle.width, height);
  middle.destroy();
  return new Texture({ source, orig: new Rectangle(0, 0, width, height), trim });
}

const bytesOf = ({ source }: Texture) => source.pixelWidth * source.pixelHeight * 4;

/**
 * A decoded picture would keep its memory until the collector came by. Giving it back takes its time too, and a map that
 * closes has dozens, so each has a turn of its own.
 */
function discard(texture: Texture): void {
  const { resource } = texture.source;
  texture.destroy(true);
  if (resource?.close) void host.pause().then(() => resource.close());
}

defineFileKind<Texture>({
  name: 'picture',
  endings: ['.png', '.jpg', '.webp'],
  file: path => (cutBackdrops[path] ? UPRIGHT.fileOf(path) : path),
  async open(bytes, path) {
    const texture = await decode(bytes, densities[path] ?? 1);
    return cutBackdrops[path] ? widen(texture, cutBackdrops[path]) : texture;
  },
  close: discard,
  perishes: () => true,
  weight: bytesOf,
});

defineFileKind<Atlas>({
  name: 'atlas',
  endings: ['.atlas'],
  async open(bytes, path, { priority }) {
    const { picture, density, frames } = parseJson<AtlasFile>(bytes);
    const sheetPath = path.slice(0, path.lastIndexOf('/') + 1) + picture;
    const sheetBytes = await loader.read(sheetPath, priority);
    if (!sheetBytes) throw new Error(`its picture ${sheetPath} is missing`);
    const sheet = await decode(sheetBytes, density);
    const textures = new Map(
      Object.entries(frames).map(([name, frame]) => [name, cut(sheet, frame, density)]),
    );
    return { frames, textures, sheet };
  },
  close({ textures, sheet }) {
    for (const texture of textures.values()) texture.destroy();
    discard(sheet);
  },
  perishes: () => true,
  weight: ({ sheet }) => bytesOf(sheet),
});

function cut(sheet: Texture, { at, trim, slice }: AtlasFrame, density: number): Texture {
  const [x, y, width, height] = at.map(value => value / density);
  const [left, top, fullWidth, fullHeight] = (trim ?? [0, 0, at[2], at[3]]).map(value => value / density);
  return new Texture({
    source: sheet.source,
    frame: new Rectangle(x, y, width, height),
    orig: new Rectangle(0, 0, fullWidth, fullHeight),
    trim: trim && new Rectangle(left, top, width, height),
    defaultBorders: slice && { top: slice[0], right: slice[1], bottom: slice[2], left: slice[3] },
  });
}

/** The file that must be loaded to show a picture. */
function fileOfPicture(path: string): string {
  return atlasOf.get(path) ?? path;
}

/** A picture that can be shown at once. */
export function pictureNow(path: string): Texture | undefined {
  const file = fileOfPicture(path);
  const resource = loader.get<Texture | Atlas>(file);
  return resource instanceof Texture ? resource : resource?.textures.get(path);
}

/** Loads a picture with whatever file it lies in. */
export async function loadPicture(path: string, group?: string): Promise<Texture | undefined> {
  await loader.load(path, { group });
  return pictureNow(path);
}

/** What its atlas tells of a picture that is there. */
export function frameOf(path: string): AtlasFrame | undefined {
  return atlasOf.has(path) ? loader.get<Atlas>(fileOfPicture(path))?.frames[path] : undefined;
}
