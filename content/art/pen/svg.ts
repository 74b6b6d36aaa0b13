import { definitionsOf } from './definitions';

/** How a shape is drawn besides its fill. */
export interface Style {
  stroke?: string;
  width?: number;
  opacity?: number;
  strokeOpacity?: number;
  cap?: 'round';
  join?: 'round';
  dash?: string;
  transform?: string;
}

const attributeNames: Record<keyof Style, string> = {
  stroke: 'stroke',
  width: 'stroke-width',
  opacity: 'fill-opacity',
  strokeOpacity: 'stroke-opacity',
  cap: 'stroke-linecap',
  join: 'stroke-linejoin',
  dash: 'stroke-dasharray',
  transform: 'transform',
};

/** Numbers of pictures need no more than a tenth of a pixel. */
export const tenth = (value: number) => Math.round(value * 10) / 10;

const value = (raw: string | number) => (typeof raw === 'number' ? tenth(raw) : raw);

/** Path data: numbers are rounded as they are put in. */
export const d = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw({ raw: parts }, ...values.map(value));

/** Opacity goes to fill and stroke: as one attribute it costs the renderer a layer the size of the picture. */
function attributes(style: Style): string {
  const strokeOpacity = style.stroke && (style.strokeOpacity ?? style.opacity);
  let written = '';
  for (const [name, raw] of Object.entries({ ...style, strokeOpacity })) {
    if (raw === undefined) continue;
    written += ` ${attributeNames[name as keyof Style]}="${typeof raw === 'number' ? Math.round(raw * 100) / 100 : raw}"`;
  }
  return written;
}

export const path = (data: string, fill: string, style: Style = {}) =>
  `<path d="${data}" fill="${fill}"${attributes(style)}/>`;

/** A drawn line without fill. */
export const line = (data: string, stroke: string, width: number, style: Style = {}) =>
  path(data, 'none', { stroke, width, ...style });

/** A line whose ends and corners are round. */
export const brushLine = (data: string, stroke: string, width: number, style: Style = {}) =>
  line(data, stroke, width, { cap: 'round', join: 'round', ...style });

export const rect = (
  x: number,
  y: number,
  w: number,
  h: number,
  fill: string,
  style: Style & { radius?: number } = {},
) => {
  const { radius, ...rest } = style;
  const round = radius ? ` rx="${tenth(radius)}"` : '';
  return `<rect x="${tenth(x)}" y="${tenth(y)}" width="${tenth(w)}" height="${tenth(h)}"${round} fill="${fill}"${attributes(rest)}/>`;
};

export const circle = (x: number, y: number, r: number, fill: string, style: Style = {}) =>
  `<circle cx="${tenth(x)}" cy="${tenth(y)}" r="${tenth(r)}" fill="${fill}"${attributes(style)}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, style: Style = {}) =>
  `<ellipse cx="${tenth(x)}" cy="${tenth(y)}" rx="${tenth(rx)}" ry="${tenth(ry)}" fill="${fill}"${attributes(style)}/>`;

/** Moves a drawing, and turns or scales it where it then stands. */
export const place = (x: number, y: number, body: string, transform = '') =>
  `<g transform="translate(${tenth(x)} ${tenth(y)})${transform && ` ${transform}`}">${body}</g>`;

export const faded = (opacity: number, body: string) => `<g opacity="${opacity}">${body}</g>`;

/** Shows of a drawing only what lies inside a clip made by `clip`. */
export const clipped = (clipPath: string, body: string) => `<g clip-path="${clipPath}">${body}</g>`;

/** A whole picture, with the gradients and patterns that it uses. */
export function drawing(width: number, height: number, body: string): string {
  const definitions = definitionsOf(body);
  const head = definitions && `<defs>${definitions}</defs>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${head}${body}</svg>`;
}

export type Point = readonly [x: number, y: number];

/** Path data of straight strokes through points; add "Z" to close it. */
export const through = (points: readonly Point[]) => `M${points.map(([x, y]) => d`${x} ${y}`).join('L')}`;

/** Path data of a full circle, so that many can share one path. */
export const disc = (x: number, y: number, r: number) =>
  d`M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0`;

export const scaled = (x: number, y = Math.abs(x)) => `scale(${x.toFixed(3)} ${y.toFixed(3)})`;

/** A drawing and its mirror image about the upright through 0. */
export const mirrored = (body: string) => body + place(0, 0, body, 'scale(-1 1)');

/** The drawings for 0 up to a count, one over the other. */
export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');
