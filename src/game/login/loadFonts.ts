import { loadFont } from '@/engine';

const FONTS = ['Game', 'Rare', 'Serif', 'Brush'];

/** The fonts that come with the game. Texts drawn before they are here keep the device's own. */
export async function loadFonts(): Promise<void> {
  await Promise.all(FONTS.map(family => loadFont(family, `font/${family}.woff2`)));
}
