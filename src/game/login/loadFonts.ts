import { loadFont } from '@/engine';

const FONTS = ['Game', 'Rare', 'Serif', 'Brush'];
/** These also come cut to the words of the account form. */
const LOGIN_FONTS = ['Game', 'Serif', 'Brush'];
/** A screen that can be read in the device's own font waits no longer for ours. */
const PATIENCE_MS = 10_000;

/** The fonts that come with the game. Texts drawn before they are here keep the device's own. */
export function loadFonts(): Promise<void> {
  return waitAWhile(FONTS.map(family => loadFont(family, `font/${family}.woff2`)));
}

export function loadLoginFonts(): Promise<void> {
  return waitAWhile(LOGIN_FONTS.map(family => loadFont(family, `font/${family}-login.woff2`)));
}

async function waitAWhile(fonts: Promise<void>[]): Promise<void> {
  await Promise.race([Promise.all(fonts), new Promise(resolve => setTimeout(resolve, PATIENCE_MS))]);
}
