import { CanvasTextMetrics } from 'pixi.js';
import { host } from '../host';
import { loader } from '../loader/Loader';
import { textDefaults } from './textDefaults';

/** The families that come with the game; behind them stands "Rare", with the few characters that "Game" lacks. */
const SHIPPED = ['Game', 'Serif', 'Brush'];
/** Of every loaded family. A mini-game runtime names the fonts itself. */
const givenNames = new Map<string, string>();

/**
 * The family list handed to the renderer. A device's own font stands behind ours, for what players type:
 * in front it would make the same window wrap differently from one phone to the next.
 */
export function fontFamily(font: string): string[] {
  const names = [SHIPPED.includes(font) ? font : '', 'Game', 'Rare', font, textDefaults.font, 'sans-serif'];
  return [...new Set(names.filter(Boolean).map(name => givenNames.get(name) ?? name))];
}

/** A font in the notation of style sheets. */
export function cssFont(look: { font: string; size: number; bold: boolean; italic?: boolean }): string {
  const families = fontFamily(look.font).map(name => (name === 'sans-serif' ? name : JSON.stringify(name)));
  return `${look.italic ? 'italic ' : ''}${look.bold ? 'bold ' : ''}${look.size}px ${families.join(',')}`;
}

/** Words measured before, by their font; a larger file makes the same family measure anew. */
export const knownWidths = new Map<string, number>();

const loading = new Map<string, Promise<void>>();

/**
 * Makes a family usable, or gives it a larger file; texts drawn before it keep the device's font for what was lacking.
 * A missing file is only logged, and the next call asks for it again.
 */
export function loadFont(family: string, path: string): Promise<void> {
  if (!loading.has(path)) loading.set(path, addFont(family, path));
  return loading.get(path)!;
}

async function addFont(family: string, path: string): Promise<void> {
  const bytes = await loader.read(path, 0);
  if (!bytes) return void loading.delete(path);
  try {
    givenNames.set(family, (await host.addFont(family, bytes)) ?? family);
    CanvasTextMetrics.clearMetrics();
    knownWidths.clear();
  } catch (error) {
    console.error(`Can't read ${path}:`, error);
  }
}
