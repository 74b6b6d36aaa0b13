/*
 * Colour tables for robes, skin, hair and eyes, looked up by name. Robe palettes are written as
 * compact strings that `palette` splits into named fields, while the other tables are plain hex
 * colours.
 */
import type { Palette } from './Look';

/** "main second trim thread sash lining pants boots gem". */
function palette(colours: string, ombre = 0.7): Palette {
  // Position alone decides the meaning: in `ink`, the first colour becomes `main` and the ninth
  // `gem`. Keep exactly one space between colours, since a second one would insert an empty string
  // and push the rest along by a field. With fewer than nine, the last fields are undefined at run
  // time and the compiler may not notice.
  const [main, second, trim, thread, sash, lining, pants, boots, gem] = colours.split(' ');
  return { main, second, trim, thread, sash, lining, pants, boots, gem, ombre, inner: '#fffdf8' };
}

/**
 * Colours are spelt out even where two fields agree, as trim and sash do in `jade`, so one can
 * change without the other. `jade` relies on the default ombre of 0.7; the others state theirs,
 * from 0.55 to 0.8.
 */
export const PALETTES = {
  jade: palette('#f5f3ea #56b8a6 #2c7d76 #f2d88c #2c7d76 #8fd0c2 #e8e6dc #33485a #7fe0bb'),
  ink: palette('#343852 #7c2f40 #a23a44 #f0c978 #a23a44 #a23a44 #2b2c3e #23212f #f0c15a', 0.55),
  plum: palette('#f7dfe6 #d06a90 #9b3b6a #f8dd9a #7a4d9c #e9a9bf #fbeef0 #8a3f66 #ffd27a', 0.75),
  sky: palette('#dcecf6 #5f97cc #2d5590 #f3dfa2 #2d5590 #9cc3e4 #eef3f6 #2e3f63 #9fe3ff', 0.8),
  flame: palette('#d8433c #8e1f35 #3a2438 #f6ca63 #3a2438 #f0a04b #3a2b3c #33202f #ffb13d', 0.6),
  pine: palette('#3f7a63 #1f4a4b #efe5c4 #2f6b57 #d9b25c #c9dfc4 #e7dfc8 #3c3a34 #e96a4e', 0.6),
  wisteria: palette('#cfc2ee #7c62c2 #4d3a92 #f5e3ac #4d3a92 #b3a2e2 #efeaf8 #43366f #ff9fc4', 0.75),
  amber: palette('#f3cf83 #c9782e #8c3f24 #fff0c2 #8c3f24 #f7e0ae #f5ead0 #5c3426 #59c7b0', 0.6),
  night: palette('#27345e #6d55a8 #b9c6ec #2c3765 #8d9bd6 #8d7cd0 #222a49 #1d2038 #bfe6ff', 0.75),
  snow: palette('#ffffff #b8cbe6 #6b86b8 #ffffff #8aa3d0 #cfdcf0 #f4f6fa #62739c #a7e7ff', 0.7),
  lotus: palette('#fff4ea #f09a8f #d4574f #ffe6a6 #3f9b88 #f7c4b7 #fff7f0 #b04c48 #7fe0bb', 0.75),
  bamboo: palette('#dfe9b8 #7fae5b #45743f #fbf3c4 #8a5a36 #b9d389 #f3f0dc #6a4a33 #f0b04a', 0.7),
  slate: palette('#8fa0ae #44546a #242c3d #d5dee6 #242c3d #6a7c90 #3a4456 #22283a #f06a5a', 0.6),
  gold: palette('#fbf0cf #e0b04e #b4472f #fff3c4 #b4472f #f2d68a #fff7e2 #8f3b2b #e4475a', 0.65),
  blood: palette('#2b2230 #b02a3a #d8b25a #3a2430 #8e1f30 #b02a3a #2a2029 #231b25 #ff5a4a', 0.75),
  teal: palette('#2f8f95 #12455c #f2e2b0 #2f7f88 #e08a4a #9adbd4 #e9eee6 #1f3548 #ffc46a', 0.65),
};

export const SKIN = { fair: '#fde8da', warm: '#fbdcc8', tanned: '#f3c9ac', brown: '#e2ac86' };

/**
 * One colour per name is enough, because hairPaint and sheen in lock.ts mix the lighter and darker
 * tones from a single hair colour.
 */
export const HAIR = {
  ink: '#2f2838',
  blue: '#2c3a5e',
  brown: '#6a4234',
  chestnut: '#8d5338',
  silver: '#dcdbe8',
  white: '#f3f0f2',
  plum: '#5b3566',
  red: '#a8382f',
  teal: '#2f6a70',
  gold: '#d9a558',
  ash: '#8b8796',
  rose: '#d88a9c',
};

export const IRIS = {
  violet: '#6a4ab0',
  jade: '#2f8377',
  amber: '#a35a2c',
  red: '#b03a48',
  blue: '#3a62b0',
  grey: '#555566',
  gold: '#9a7020',
  rose: '#c0508a',
};
