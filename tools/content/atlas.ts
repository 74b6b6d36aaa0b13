import { basename } from 'node:path';
import { MaxRectsPacker } from 'maxrects-packer';
import sharp from 'sharp';
import type { AtlasFile } from '@/engine/formats';
import type { Output } from './Build';
import { encode, pixelsOf, type Raster } from './raster';

type Frame = AtlasFile['frames'][string];

/** A picture on its way into an atlas. */
export interface Member {
  name: string;
  raster: Raster;
  /** Size in picture pixels before the empty rim was cut off; none where nothing was cut. */
  fullSize?: [number, number];
  /** Size in picture pixels where it isn't a whole number of them. */
  exactSize?: [number, number];
  details?: Omit<Frame, 'at' | 'trim'>;
}

interface Placed {
  x: number;
  y: number;
  raster: Raster;
}

export interface Page {
  width: number;
  height: number;
  placed: Placed[];
}

/** Every picture's outermost pixels are repeated this far, so that stretching never smears a neighbour in. */
export const BLEED = 1;

/** Lays pictures out on as few pages as hold them; equal pictures share a place. */
export function layOut(members: Member[], side: number): Page[] {
  const rasters = new Map(members.map(({ raster }) => [raster.id, raster]));
  const tallestFirst = [...rasters.values()].sort((a, b) => b.height - a.height || b.width - a.width);
  const packer = new MaxRectsPacker(side, side, 0, { smart: true, pot: false, square: false });
  for (const raster of tallestFirst) packer.add(raster.width + 2 * BLEED, raster.height + 2 * BLEED, raster);
  return packer.bins.map(({ width, height, rects }) => ({
    width,
    height,
    placed: rects.map(({ x, y, data }) => ({ x: x + BLEED, y: y + BLEED, raster: data as Raster })),
  }));
}

/** Writes one page as "x.atlas" and "x.png"; answers with the names of the members that lie on it. */
export async function writePage(
  output: Output,
  path: string,
  content: { page: Page; members: Member[]; density: number },
): Promise<string[]> {
  const { page, members, density } = content;
  const picture = path.replace(/\.atlas$/, '.png');
  const places = new Map(page.placed.map(placed => [placed.raster.id, placed]));
  const file: AtlasFile = { picture: basename(picture), density, frames: {} };
  for (const member of members) {
    const placed = places.get(member.raster.id);
    if (placed) file.frames[member.name] = frameOf(member, placed);
  }
  await output.writeOnce(picture, page, () => paint(page, picture));
  output.write(path, JSON.stringify(file));
  return Object.keys(file.frames);
}

function frameOf({ raster, fullSize, exactSize, details }: Member, { x, y }: Placed): Frame {
  return {
    at: [x, y, ...(exactSize ?? [raster.width, raster.height])],
    ...(fullSize && { trim: [raster.left, raster.top, ...fullSize] }),
    ...details,
  };
}

async function paint({ width, height, placed }: Page, path: string): Promise<Buffer> {
  const sheet = Buffer.alloc(width * height * 4);
  await Promise.all(placed.map(async place => stamp(sheet, width, place, await pixelsOf(place.raster))));
  return encode(sharp(sheet, { raw: { width, height, channels: 4 } }), path);
}

function stamp(sheet: Buffer, sheetWidth: number, { x, y, raster }: Placed, pixels: Buffer): void {
  const rowBytes = raster.width * 4;
  for (let row = -BLEED; row < raster.height + BLEED; row++) {
    const from = Math.min(Math.max(row, 0), raster.height - 1) * rowBytes;
    const to = ((y + row) * sheetWidth + x) * 4;
    pixels.copy(sheet, to, from, from + rowBytes);
    for (let step = 1; step <= BLEED; step++) {
      pixels.copy(sheet, to - step * 4, from, from + 4);
      pixels.copy(sheet, to + rowBytes + (step - 1) * 4, from + rowBytes - 4, from + rowBytes);
    }
  }
}
