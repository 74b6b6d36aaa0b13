/** Paint for figures: colours are mixed as the eye sees them, shadows lean to indigo, lights to warm paper. */

type Oklab = [lightness: number, greenRed: number, blueYellow: number];

/** Outlines; never black. */
export const INK = '#2a2136';
/** Outline of people and what they wear, and of broader bodies. */
export const OUTLINE = 2.8;
export const BROAD_OUTLINE = 3;

const linear = (channel: number) =>
  channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
const gamma = (channel: number) =>
  channel <= 0.0031308 ? 12.92 * channel : 1.055 * channel ** (1 / 2.4) - 0.055;

function channelsOf(hex: string): number[] {
  const digits =
    hex.length === 4 ? [...hex.slice(1)].map(digit => digit + digit) : hex.slice(1).match(/../g)!;
  return digits.map(pair => linear(Number.parseInt(pair, 16) / 255));
}

function oklab(hex: string): Oklab {
  const [r, g, b] = channelsOf(hex) as Oklab;
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

function hexOf([lightness, greenRed, blueYellow]: Oklab): string {
  const l = (lightness + 0.3963377774 * greenRed + 0.2158037573 * blueYellow) ** 3;
  const m = (lightness - 0.1055613458 * greenRed - 0.0638541728 * blueYellow) ** 3;
  const s = (lightness - 0.0894841775 * greenRed - 1.291485548 * blueYellow) ** 3;
  const channels = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  const pair = (channel: number) =>
    Math.round(Math.min(1, gamma(Math.max(0, channel))) * 255)
      .toString(16)
      .padStart(2, '0');
  return `#${channels.map(pair).join('')}`;
}

const shade = oklab('#3b2f74');

/** A colour between two others: 0 is the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const [start, end] = [oklab(from), oklab(to)];
  return hexOf(start.map((value, i) => value + (end[i]! - value) * share) as Oklab);
}

export function dark(colour: string, share = 0.3): string {
  const [lightness, greenRed, blueYellow] = oklab(colour);
  return hexOf([
    lightness * (1 - share * 0.72),
    greenRed * (1 - share * 0.1) + shade[1] * share * 0.35,
    blueYellow * (1 - share * 0.25) + shade[2] * share * 0.35,
  ]);
}

export const light = (colour: string, share = 0.3) => mix(colour, '#fffaf0', share);

/** Line inside a shape: the shape's own hue, close to ink. */
export const lineOf = (colour: string, share = 0.62) => mix(dark(colour, 0.5), INK, share);

/** Skin in shade keeps its blood. */
export const blush = (skin: string, share: number) => mix(skin, '#d8707a', share);
