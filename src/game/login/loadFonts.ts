import { loadFont } from '@/engine';

const FONTS = ['Game', 'Rare', 'Serif', 'Brush'];
/** These also come cut to the words of the account form. */
const LOGIN_FONTS = ['Game', 'Serif', 'Brush'];

/** The fonts that come with the game. Texts drawn before they are here keep the device's own. */
export async function loadFonts(): Promise<void> {
  await Promise.all(FONTS.map(family => loadFont(family, `font/${family}.woff2`)));
}

export async function loadLoginFonts(): Promise<void> {
  await Promise.all(LOGIN_FONTS.map(family => loadFont(family, `font/${family}-login.woff2`)));
}
