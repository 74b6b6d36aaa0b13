/** Curves from short lists of points, written "x y, x y width, *x y"; a star marks a sharp corner. */

export interface Point {
  x: number;
  y: number;
  /** How broad a strip is here. */
  width?: number;
  corner?: boolean;
}

type Curve = [from: Point, leaving: Point, arriving: Point, to: Point];

export const round = (value: number, digits = 2) => Math.round(value * 10 ** digits) / 10 ** digits;

export function points(source: string | Point[]): Point[] {
  if (typeof source !== 'string') return source;
  return source.split(',').map(written => {
    const [x, y, width] = written.replace('*', '').trim().split(/\s+/).map(Number);
    return { x: x!, y: y!, width, corner: written.includes('*') };
  });
}

/** A small table of numbers, written "1 2 3, 4 5 6". */
export const rows = (table: string) => table.split(',').map(row => row.trim().split(/\s+/).map(Number));

/** The same points somewhere else. */
export const mapped = (source: string, move: (point: Point) => { x: number; y: number }) =>
  points(source)
    .map(point => {
      const { x, y } = move(point);
      return `${point.corner ? '*' : ''}${round(x)} ${round(y)} ${point.width ?? ''}`;
    })
    .join(',');

export const shifted = (source: string, right: number, down: number) =>
  mapped(source, ({ x, y }) => ({ x: x + right, y: y + down }));

/** Points mirrored about an upright line. */
export const flipped = (source: string, axis = 0) => mapped(source, ({ x, y }) => ({ x: 2 * axis - x, y }));

/** The place so far from 0 0 at an angle in degrees, clockwise from the right. */
export const polar = (degrees: number, reach: number): Point => ({
  x: round(Math.cos((degrees * Math.PI) / 180) * reach),
  y: round(Math.sin((degrees * Math.PI) / 180) * reach),
});

/** Points turned clockwise about 0 0. */
export function turned(source: string, degrees: number): string {
  const { x: cos, y: sin } = polar(degrees, 1000);
  return mapped(source, ({ x, y }) => ({ x: (x * cos - y * sin) / 1000, y: (x * sin + y * cos) / 1000 }));
}

/** The points without their widths: a line along the middle of a strip. */
export const middle = (strip: string) =>
  points(strip)
    .map(({ x, y }) => `${x} ${y}`)
    .join(',');

const distance = (from: Point, to: Point) => Math.hypot(to.x - from.x, to.y - from.y) || 1e-6;

/** Direction of the curve at `here`, weighted so that short neighbours do not overshoot. */
function tangent(before: Point, here: Point, after: Point): Point {
  const [toHere, toAfter] = [distance(before, here), distance(here, after)];
  const x = ((here.x - before.x) / toHere) * toAfter + ((after.x - here.x) / toAfter) * toHere;
  const y = ((here.y - before.y) / toHere) * toAfter + ((after.y - here.y) / toAfter) * toHere;
  const length = Math.hypot(x, y) || 1e-6;
  return { x: x / length, y: y / length };
}

const towards = (from: Point, to: Point, share: number): Point => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
});

function curves(list: Point[], closed: boolean): Curve[] {
  const count = list.length;
  const at = (i: number) =>
    closed ? list[(i + count) % count]! : list[Math.max(0, Math.min(count - 1, i))]!;
  return Array.from({ length: closed ? count : count - 1 }, (_, i) => {
    const [from, to] = [at(i), at(i + 1)];
    const reach = Math.hypot(to.x - from.x, to.y - from.y) * 0.36;
    const start = from.corner || (!closed && i === 0) ? null : tangent(at(i - 1), from, to);
    const end = to.corner || (!closed && i === count - 2) ? null : tangent(from, to, at(i + 2));
    const leaving = start && { x: from.x + start.x * reach, y: from.y + start.y * reach };
    const arriving = end && { x: to.x - end.x * reach, y: to.y - end.y * reach };
    const first = leaving ?? towards(from, arriving ?? to, arriving ? 0.4 : 1 / 3);
    return [from, first, arriving ?? towards(to, first, 0.4), to];
  });
}

const pair = ({ x, y }: Point) => `${round(x)} ${round(y)}`;

const pathOf = (list: Curve[], end: string) =>
  `M${pair(list[0]![0])}${list.map(([, leaving, arriving, to]) => `C${pair(leaving)} ${pair(arriving)} ${pair(to)}`).join('')}${end}`;

/** Closed smooth shape. */
export const loop = (source: string | Point[]) => pathOf(curves(points(source), true), 'Z');

/** Open smooth line. */
export const open = (source: string | Point[]) => pathOf(curves(points(source), false), '');

/** Shape with straight edges. */
export const polygon = (corners: string | Point[]) => `${straight(corners)}Z`;

/** Open line with straight stretches. */
export const straight = (corners: string | Point[]) => `M${points(corners).map(pair).join('L')}`;

export const ellipse = (x: number, y: number, rx: number, ry = rx) => {
  const arc = `A${round(rx)} ${round(ry)} 0 1 1`;
  return `M${round(x - rx)} ${round(y)}${arc} ${round(x + rx)} ${round(y)}${arc} ${round(x - rx)} ${round(y)}Z`;
};

/** Points along the smooth line, so many for each stretch between two given ones. */
export function sample(source: string | Point[], perStretch = 8): Point[] {
  return curves(points(source), false).flatMap(([from, leaving, arriving, to], i) =>
    Array.from({ length: perStretch + (i ? 0 : 1) }, (_, j) => {
      const t = (j + (i ? 1 : 0)) / perStretch;
      const u = 1 - t;
      const blend = (axis: 'x' | 'y') =>
        u * u * u * from[axis] +
        3 * u * u * t * leaving[axis] +
        3 * u * t * t * arriving[axis] +
        t * t * t * to[axis];
      return { x: blend('x'), y: blend('y') };
    }),
  );
}

/** A line that runs beside another, so far to its right. */
export const beside = (line: Point[], gap: number): Point[] =>
  line.map((point, i) => {
    const [before, after] = [line[Math.max(0, i - 1)], line[Math.min(line.length - 1, i + 1)]];
    const share = gap / distance(before, after);
    return { x: point.x - (after.y - before.y) * share, y: point.y + (after.x - before.x) * share };
  });

/** The two sides of a line that is `width(i)` broad at its i-th point, as one closed outline. */
function ribbon(line: Point[], width: (i: number) => number): string {
  const last = line.length - 1;
  const left: Point[] = [];
  const right: Point[] = [];
  line.forEach((point, i) => {
    const [before, after] = [line[Math.max(0, i - 1)]!, line[Math.min(last, i + 1)]!];
    const length = Math.hypot(after.x - before.x, after.y - before.y) || 1;
    const half = width(i) / 2;
    const [x, y] = [((after.y - before.y) / length) * half, ((after.x - before.x) / length) * half];
    left.push({ x: point.x - x, y: point.y + y });
    right.unshift({ x: point.x + x, y: point.y - y });
  });
  return polygon([...left, ...right]);
}

export type Taper = 'both' | 'end' | 'start';

const tapers: Record<Taper, (t: number) => number> = {
  both: t => Math.sin(Math.PI * t) ** 0.7,
  end: t => Math.cos((Math.PI / 2) * t) ** 0.8,
  start: t => Math.sin((Math.PI / 2) * t) ** 0.8,
};

/** A brush stroke with pointed ends: both, only its end, or only its start. */
export function brush(source: string, width: number, taper: Taper = 'both'): string {
  const line = sample(source);
  return ribbon(line, i => width * Math.max(0.04, tapers[taper](i / (line.length - 1))));
}

/** A strip with its own width at every point: hair locks, ribbons, tails. A last width of 0 makes a tip. */
export function strip(source: string): string {
  const perStretch = 7;
  const list = points(source);
  const smooth = (t: number) => t * t * (3 - 2 * t);
  return ribbon(sample(list, perStretch), i => {
    const stretch = Math.min(list.length - 2, Math.floor(i / perStretch));
    const t = (i - stretch * perStretch) / perStretch;
    const [from, to] = [list[stretch]!.width!, list[stretch + 1]!.width!];
    return from + (to - from) * (to === 0 ? t ** 1.6 : smooth(t));
  });
}

export interface Step extends Point {
  /** Direction of the line here, one unit long. */
  ahead: Point;
}

/** Points at equal steps along a line, with their direction. */
export function along(source: string, step: number): Step[] {
  const line = sample(source, 14);
  const steps: Step[] = [];
  let left = step / 2;
  for (let i = 1; i < line.length; i++) {
    const [from, to] = [line[i - 1]!, line[i]!];
    const length = Math.hypot(to.x - from.x, to.y - from.y);
    const ahead = { x: (to.x - from.x) / length, y: (to.y - from.y) / length };
    let walked = left;
    for (; walked <= length; walked += step)
      steps.push({ x: from.x + ahead.x * walked, y: from.y + ahead.y * walked, ahead });
    left = walked - length;
  }
  return steps;
}
