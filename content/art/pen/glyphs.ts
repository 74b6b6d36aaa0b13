import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { ownGlyphs } from './ownGlyphs';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

let iconSet: IconSet | undefined;

function readIconSet(): IconSet {
  const file = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json');
  return JSON.parse(readFileSync(file, 'utf8')) as IconSet;
}

/** A silhouette as path data in a box of 512: one of ours, or of the game-icons collection. */
export function glyph(name: string): string {
  const own = ownGlyphs[name];
  if (own) return own;
  iconSet ??= readIconSet();
  const icon = iconSet.icons[name] ?? iconSet.icons[iconSet.aliases?.[name]?.parent ?? ''];
  if (!icon) throw new Error(`There is no silhouette "${name}"`);
  return [...icon.body.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join('');
}
