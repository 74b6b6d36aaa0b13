import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { fingerprint } from '../content/fingerprint';
import { isMade, writeWhole } from '../files';
import { CACHE } from '../project';

const PICTURE = /\.(png|jpg)$/;

/** Figures lose their hair lines sooner than the rest, but have no glow in which steps of opacity would show. */
const FIGURE = /^dragonbone\/(atlas\/(figure|show)|show\/|avatar\/)/;
const qualityOf = (path: string) =>
  FIGURE.test(path) ? { quality: 84, alphaQuality: 70 } : { quality: 80, alphaQuality: 85 };

/** A picture as WebP, unless that is no smaller; any other file as it is. */
export async function toWebp(path: string, content: Buffer): Promise<[name: string, content: Buffer]> {
  if (!PICTURE.test(path)) return [path, content];
  const options = { ...qualityOf(path), smartSubsample: true };
  const known = join(CACHE, 'webp', fingerprint(content, options));
  if (!isMade(known)) writeWhole(known, await sharp(content).webp(options).toBuffer());
  const webp = readFileSync(known);
  return webp.length < content.length ? [path.replace(PICTURE, '.webp'), webp] : [path, content];
}
