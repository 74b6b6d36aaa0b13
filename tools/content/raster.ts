import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { isMade, readNote, writeWhole } from '../files';
import { CACHE } from '../project';
import { fingerprint } from './fingerprint';

/** Picture pixels for one design pixel: one to one on a phone 1080 wide, and still smooth on a desktop. */
export const DENSITY = 1.5;

/** A drawing turned into pixels and kept in the cache until an atlas wants it. */
export interface Raster {
  id: string;
  width: number;
  height: number;
  /** The empty rim that was cut off. */
  left: number;
  top: number;
}

const SVG_DOTS_PER_INCH = 72;

export function render(svg: string, density: number): Sharp {
  return sharp(Buffer.from(svg), { density: SVG_DOTS_PER_INCH * density, unlimited: true });
}

/** The bytes of a picture file of the kind that its path names. */
export function encode(image: Sharp, path: string): Promise<Buffer> {
  if (path.endsWith('.jpg')) return image.jpeg({ quality: 86, chromaSubsampling: '4:4:4' }).toBuffer();
  return image.png({ compressionLevel: 7 }).toBuffer();
}

const fileOf = (id: string) => join(CACHE, 'rasters', id);
const underWay = new Map<string, Promise<Raster>>();

/** Draws a picture unless an earlier build has; `trim` cuts its empty rim off. */
export function rasterize(svg: string, density: number, trim: boolean): Promise<Raster> {
  const id = fingerprint(svg, density, trim);
  const raster = underWay.get(id) ?? recall(id) ?? draw(id, render(svg, density), trim);
  underWay.set(id, raster);
  return raster;
}

function recall(id: string): Promise<Raster> | undefined {
  const raster = readNote<Raster>(`${fileOf(id)}.json`);
  return raster && isMade(`${fileOf(id)}.png`) ? Promise.resolve(raster) : undefined;
}

async function draw(id: string, image: Sharp, trim: boolean): Promise<Raster> {
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const area = trim ? paintedArea(data, width, height) : { left: 0, top: 0, width, height };
  const pixels = sharp(data, { raw: { width, height, channels: 4 } }).extract(area);
  writeWhole(`${fileOf(id)}.png`, await pixels.png({ compressionLevel: 1 }).toBuffer());
  const raster = { id, ...area };
  writeWhole(`${fileOf(id)}.json`, JSON.stringify(raster));
  return raster;
}

/** The box around all that is painted, with one empty pixel around it so that turned edges stay smooth. */
function paintedArea(rgba: Uint8Array, width: number, height: number): Omit<Raster, 'id'> {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (rgba[(y * width + x) * 4 + 3] === 0) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  }
  if (right < 0) return { left: 0, top: 0, width: 1, height: 1 };
  left = Math.max(left - 1, 0);
  top = Math.max(top - 1, 0);
  return { left, top, width: Math.min(right + 2, width) - left, height: Math.min(bottom + 2, height) - top };
}

export function pixelsOf(raster: Raster): Promise<Buffer> {
  return sharp(`${fileOf(raster.id)}.png`)
    .raw()
    .toBuffer();
}
