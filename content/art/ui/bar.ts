/*
 * Draws a progress bar as two separate parts, a groove and a coloured filling, both with
 * half-round ends.
 */
import { gold1, gold3, gold4, gold5, ink9 } from '../pen/colours';
import { linear } from '../pen/paint';
import { rect } from '../pen/svg';

const fills = {
  jade: ['#C9F2DF', '#58B39D', '#1F6B62'],
  red: ['#FFC9A8', '#E8583C', '#8E2418'],
  gold: [gold1, gold3, gold5],
  blue: ['#D5EEFF', '#4A9BD8', '#1E4A86'],
} as const;
export type BarColour = keyof typeof fills;

/** The groove in which a bar runs. */
export const barTrack = (x: number, y: number, w: number, h: number) =>
  rect(x, y, w, h, ink9, { radius: h / 2, stroke: gold4, width: 1.5 });

/** The bar itself, with a gleam along its upper edge. */
export function bar(x: number, y: number, w: number, h: number, colour: BarColour): string {
  // The gleam is inset by 6 at each end, so a bar must be wider than 12. Its height never drops
  // below 1.6: at h = 10 the share of 0.15 would give 1.5.
  const [light, body, shade] = fills[colour];
  return (
    rect(x, y, w, h, linear([light, [body, 1, 0.35], shade]), { radius: h / 2 }) +
    rect(x + 6, y + 2, w - 12, Math.max(1.6, h * 0.15), '#fff', { radius: 1.2, opacity: 0.45 })
  );
}
