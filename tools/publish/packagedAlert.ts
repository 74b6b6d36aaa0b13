import { readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import type { ViewFile } from '@/engine/description';
import type { AtlasFile, AtlasMap } from '@/engine/formats';
import { ALERT_FILES } from '@/framework/adapter/minigame/packagedFiles';
import { BLEED } from '../content/atlas';
import { ASSETS } from '../project';
import { atlasOf, readAsset } from './resources';

/** Apart from the originals, which the rest of the game takes from their atlas. */
const copyName = (picture: string) => `packaged/${picture}`;

/**
 * The start scene's alert with a small atlas of its own, and the atlas map that knows of it, by path. The alert must
 * show without a network, and the atlas that its pictures come from would fill a third of the package.
 */
export async function packagedAlert(): Promise<Record<string, Buffer>> {
  const view = readAsset<ViewFile>(ALERT_FILES.view);
  const pictures = view.requires.filter(atlasOf);
  const { atlas, sheet } = await cutOut(pictures);
  const map = readAsset<AtlasMap>('fileconfig.json');
  map.atlases[ALERT_FILES.atlas] = pictures.map(copyName);
  const toCopies = (_key: string, value: string) => (pictures.includes(value) ? copyName(value) : value);
  return {
    [ALERT_FILES.view]: Buffer.from(JSON.stringify(view, toCopies)),
    [ALERT_FILES.atlas]: Buffer.from(JSON.stringify(atlas)),
    [ALERT_FILES.sheet]: sheet,
    'fileconfig.json': Buffer.from(JSON.stringify(map)),
  };
}

/** Stacks the pictures, each with the rim that it has in its atlas. */
async function cutOut(pictures: string[]): Promise<{ atlas: AtlasFile; sheet: Buffer }> {
  const atlas: AtlasFile = { picture: posix.basename(ALERT_FILES.sheet), density: 1, frames: {} };
  const pieces: OverlayOptions[] = [];
  const size = { width: 0, height: 0 };
  for (const picture of pictures) {
    const path = atlasOf(picture)!;
    const source = readAsset<AtlasFile>(path);
    const [x, y, width, height] = source.frames[picture].at;
    const cut = {
      left: x - BLEED,
      top: y - BLEED,
      width: Math.ceil(width) + 2 * BLEED,
      height: Math.ceil(height) + 2 * BLEED,
    };
    const sheet = readFileSync(join(ASSETS, posix.dirname(path), source.picture));
    pieces.push({ input: await sharp(sheet).extract(cut).toBuffer(), left: 0, top: size.height });
    atlas.density = source.density;
    atlas.frames[copyName(picture)] = {
      ...source.frames[picture],
      at: [BLEED, size.height + BLEED, width, height],
    };
    size.width = Math.max(size.width, cut.width);
    size.height += cut.height;
  }
  const blank = sharp({ create: { ...size, channels: 4, background: '#0000' } });
  return { atlas, sheet: await blank.composite(pieces).png().toBuffer() };
}
