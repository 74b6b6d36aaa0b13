import { gold1, gold2, gold3, gold4, gold5 } from '../pen/colours';
import { linear } from '../pen/paint';
import { d, line } from '../pen/svg';

/** Rectangle whose corners are cut inward by a quarter round: the outline of everything made. */
export const cutCorners = (x: number, y: number, w: number, h: number, r: number) =>
  d`M${x + r} ${y}H${x + w - r}A${r} ${r} 0 0 0 ${x + w} ${y + r}V${y + h - r}A${r} ${r} 0 0 0 ${x + w - r} ${y + h}H${x + r}A${r} ${r} 0 0 0 ${x} ${y + h - r}V${y + r}A${r} ${r} 0 0 0 ${x + r} ${y}Z`;

/** Plate with straight top and foot whose ends run to a soft point; `end` is the length of an end. */
export function plaque(x: number, y: number, w: number, h: number, end = h * 0.2): string {
  const far = x + w;
  const upper = [y + h * 0.24, y + h * 0.32] as const;
  const lower = [y + h * 0.68, y + h * 0.76] as const;
  const inner = end * 0.75;
  const outer = end * 0.45;
  return (
    d`M${x + end} ${y}H${far - end}C${far - inner} ${upper[0]} ${far - outer} ${upper[1]} ${far} ${y + h / 2}` +
    d`C${far - outer} ${lower[0]} ${far - inner} ${lower[1]} ${far - end} ${y + h}H${x + end}` +
    d`C${x + inner} ${lower[1]} ${x + outer} ${lower[0]} ${x} ${y + h / 2}` +
    d`C${x + outer} ${upper[1]} ${x + inner} ${upper[0]} ${x + end} ${y}Z`
  );
}

/** The gold line of lacquer things. */
export const goldLine = () => linear([gold2, [gold4, 1, 0.5], gold3]);

/** Metal rim of round things. */
export const goldRim = () => linear([gold1, [gold3, 1, 0.4], gold5]);

const fretCorner = 'M0 26V0H26M6 20V6H20V14H13V11';

/** Key frets in the corners of a box: all four, or the upper two. */
export function frets(x: number, y: number, w: number, h: number, corners: 'all' | 'top'): string {
  const places = [
    [x, y, '1 1'],
    [x + w, y, '-1 1'],
    [x, y + h, '1 -1'],
    [x + w, y + h, '-1 -1'],
  ] as const;
  return places
    .slice(0, corners === 'all' ? 4 : 2)
    .map(([left, top, mirror]) =>
      line(fretCorner, gold3, 1.6, {
        strokeOpacity: 0.8,
        transform: d`translate(${left} ${top}) scale(${mirror})`,
      }),
    )
    .join('');
}
