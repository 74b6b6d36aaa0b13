import { dice } from '@content/art/pen/random';
import { type Point, through } from '@content/art/pen/svg';

/** An outline that is both drawn and walked on. */
export type Shape = readonly Point[];

export const outline = (shape: Shape) => `${through(shape)}Z`;

export const moved = (shape: Shape, right: number, down: number): Shape =>
  shape.map(([x, y]) => [x + right, y + down]);

export const box = (left: number, top: number, right: number, bottom: number): Shape => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];

const extents = new WeakMap<Shape, [left: number, top: number, right: number, bottom: number]>();

/** A quick look at the shape's box, which spares most points the walk along its outline. */
function isFarFrom(shape: Shape, [x, y]: Point, distance: number): boolean {
  if (!extents.has(shape)) {
    const [xs, ys] = [shape.map(point => point[0]), shape.map(point => point[1])];
    extents.set(shape, [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)]);
  }
  const [left, top, right, bottom] = extents.get(shape)!;
  return x < left - distance || x > right + distance || y < top - distance || y > bottom + distance;
}

export function contains(shape: Shape, [x, y]: Point): boolean {
  if (isFarFrom(shape, [x, y], 0)) return false;
  let inside = false;
  shape.forEach(([fromX, fromY], i) => {
    const [toX, toY] = shape[(i + 1) % shape.length]!;
    if (fromY > y !== toY > y && x < fromX + ((y - fromY) / (toY - fromY)) * (toX - fromX)) inside = !inside;
  });
  return inside;
}

/** Whether the shape comes within about a distance of a point. */
export const touches = (shape: Shape, point: Point, distance: number) =>
  !isFarFrom(shape, point, distance) &&
  [point, ...oval(point, distance, distance, 8)].some(probe => contains(shape, probe));

export const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

/** Cuts every corner again and again, until the outline is a curve. */
export function rounded(shape: Shape, passes = 3): Shape {
  if (passes === 0) return shape;
  const cut = shape.flatMap((point, i) =>
    [0.25, 0.75].map(share => between(point, shape[(i + 1) % shape.length]!, share)),
  );
  return rounded(cut, passes - 1);
}

export const oval = ([x, y]: Point, rx: number, ry: number, corners = 48): Shape =>
  Array.from({ length: corners }, (_, i) => {
    const angle = (i / corners) * 2 * Math.PI;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  });

/** An oval as nature makes it. */
export function blob(centre: Point, rx: number, ry: number, seed: number): Shape {
  const roll = dice(seed);
  return rounded(oval(centre, rx, ry, 9).map(point => between(centre, point, roll(0.8, 1.2))));
}

/** The same outline with a corner at least every `step`, each pushed a little out of line. */
export function rugged(shape: Shape, step: number, seed: number): Shape {
  const roll = dice(seed);
  return shape.flatMap((from, i) => {
    const to = shape[(i + 1) % shape.length]!;
    const count = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / step);
    return Array.from({ length: count }, (_, n): Point => {
      const [x, y] = between(from, to, n / count);
      return [x + roll(-0.18, 0.18) * step, y + roll(-0.18, 0.18) * step];
    });
  });
}

/** A way of some width from one point to another, bending toward a third. */
export function trail(from: Point, bend: Point, to: Point, width: number): Shape {
  const steps = 16;
  const at = (share: number) => between(between(from, bend, share), between(bend, to, share), share);
  const edge = (side: number) =>
    Array.from({ length: steps + 1 }, (_, i): Point => {
      const [x, y] = at(i / steps);
      const [aheadX, aheadY] = at(i / steps + 0.01);
      const reach = (side * width) / 2 / Math.hypot(aheadX - x, aheadY - y);
      return [x + (y - aheadY) * reach, y + (aheadX - x) * reach];
    });
  return [...edge(1), ...edge(-1).reverse()];
}
