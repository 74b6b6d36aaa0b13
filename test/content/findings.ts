import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Finding, Known } from '@tools/check/findings';
import type { ContentIndex } from '@tools/content/contentIndex';
import { shippedPath } from '@tools/content/steps/descriptions';
import { ASSETS } from '@tools/project';

/** What a whole path of a picture, skeleton, sound or description looks like. */
export const ASSET_PATH =
  /^(atlas|texture|dragonbone|sound|prefab|view|scene)\/[\w/.-]+\.(png|jpg|sk|mp3|prefab|scene)$/;

export function knownIn({ pictures, texts }: ContentIndex): Known {
  const packed = new Set(Object.values(pictures.atlases).flat());
  const keys = new Set([...texts.table, ...texts.pack].map(({ key }) => key));
  return {
    has: path => packed.has(path) || existsSync(join(ASSETS, shippedPath(path))),
    text: key => keys.has(key),
  };
}

export const asLines = (findings: Finding[]) =>
  findings.map(({ file, field, message }) => `${file}: ${field}: ${message}`);
