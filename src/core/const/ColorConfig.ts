const colors: Readonly<Record<number, string>> = {
  10: '#ffffff',
  11: '#E7D5C3',
  12: '#fff6d2',
  13: '#c6c6c6',
  20: '#000000',
  21: '#764519',
  22: '#996b4b',
  23: '#bb9b7b',
  24: '#3a0a02',
  25: '#929292',
  30: '#da4949',
  31: '#ec7a3c',
  32: '#b75b0a',
  33: '#8c4918',
  34: '#ff960d',
  35: '#f85a5a',
  40: '#4fad70',
  41: '#5b9014',
  42: '#b7ff20',
  43: '#86dd4b',
  44: '#166f29',
  50: '#fcec38',
  60: '#4b8fb9',
  61: '#6dedf5',
  70: '#954ea4',
  71: '#e488f8',
};

/**
 * The colour codes that table rows carry: 1x light, 2x dark and grey, 3x red and orange, 4x green, 5x yellow, 6x blue,
 * 7x purple. What a new script chooses for itself comes from `palette.ts`, which minds the ground.
 */
export class ColorConfig {
  static getColor(code: number): string | undefined {
    return colors[code];
  }
}

function palette(...codes: number[]): readonly string[] {
  return ['', ...codes.map(code => colors[code])];
}

/** Colours by `Quality`, for dark backgrounds. */
export const quaColors = palette(12, 43, 61, 71, 34, 35);

/** Colours by `Quality`, for light backgrounds. */
export const quaColors2 = palette(22, 41, 60, 70, 31, 30);
