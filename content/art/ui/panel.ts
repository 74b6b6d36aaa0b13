import { gold2, gold3, gold4, gold5, ink7, ink8, ink9, paper1, paper2, shadow } from '../pen/colours';
import { linear } from '../pen/paint';
import { line, path, rect } from '../pen/svg';
import { cutCorners, frets, goldLine } from './ornament';

/** Dark lacquer with one thin gold line. */
export function lacquer(
  x: number,
  y: number,
  w: number,
  h: number,
  corner = 14,
  fretted?: 'all' | 'top',
): string {
  const inset = corner - 1;
  return (
    path(cutCorners(x, y + 4, w, h, corner), shadow, { opacity: 0.45 }) +
    path(cutCorners(x, y, w, h, corner), linear(['#1E444B', ink8]), { stroke: ink9, width: 3 }) +
    line(cutCorners(x + 2.5, y + 2.5, w - 5, h - 5, inset), goldLine(), 2) +
    (fretted ? frets(x + inset, y + inset, w - 2 * inset, h - 2 * inset, fretted) : '')
  );
}

/** Parchment sheet that lies on lacquer. */
export const sheet = (x: number, y: number, w: number, h: number) =>
  path(cutCorners(x, y, w, h, 10), linear([paper1, [paper2, 1, 0.35], '#EBDBB8']), {
    stroke: gold5,
    width: 2,
  }) + line(cutCorners(x + 5, y + 5, w - 10, h - 10, 9), gold4, 1.2, { strokeOpacity: 0.55 });

export type RowState = 'plain' | 'ready' | 'done';

const rowLooks = {
  plain: {
    fill: [paper1, [paper2, 1, 0.5], '#E9D8B2'],
    rim: gold5,
    rimWidth: 1.8,
    inner: gold4,
    innerOpacity: 0.45,
  },
  ready: {
    fill: [paper1, [paper2, 1, 0.5], '#E9D8B2'],
    rim: gold4,
    rimWidth: 3,
    inner: gold3,
    innerOpacity: 1,
  },
  done: { fill: ['#C9CDBD', '#B4BBAE'], rim: gold5, rimWidth: 1.8, inner: gold4, innerOpacity: 0.45 },
} as const;

/** Row of a list, on paper. Ready: its reward waits. Done: it is over. */
export function row(x: number, y: number, w: number, h: number, state: RowState): string {
  const look = rowLooks[state];
  return (
    path(cutCorners(x, y + 3, w, h, 9), shadow, { opacity: 0.35 }) +
    path(cutCorners(x, y, w, h, 9), linear(look.fill), { stroke: look.rim, width: look.rimWidth }) +
    line(cutCorners(x + 5, y + 5, w - 10, h - 10, 8), look.inner, 1.3, { strokeOpacity: look.innerOpacity })
  );
}

/** Dark see-through ground for text on a picture. */
export const glass = (x: number, y: number, w: number, h: number) =>
  path(cutCorners(x, y, w, h, 9), '#0B1B21', { opacity: 0.94 }) +
  line(cutCorners(x, y, w, h, 9), gold4, 1.3, { strokeOpacity: 0.6 });

/** Round-ended ground for one line of facts on a picture. */
export const pill = (x: number, y: number, w: number, h: number) =>
  rect(
    x,
    y,
    w,
    h,
    linear([
      [ink8, 0.82],
      [ink7, 0.82],
    ]),
    { radius: h / 2, stroke: gold4, strokeOpacity: 0.8, width: 1.5 },
  );

/** A gold hair line that fades toward both ends. */
export const fadingGold = () => linear([[gold2, 0], gold2, [gold2, 0]], 'right');
