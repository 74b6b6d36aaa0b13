import { define } from './definitions';
import { tenth } from './svg';

/** A colour, or colour with opacity and place along the way (0 to 1). */
export type Stop = string | readonly [colour: string, opacity?: number, offset?: number];

const directions = {
  down: 'x2="0" y2="1"',
  right: 'x2="1" y2="0"',
} as const;

const stopMarkup = (stops: readonly Stop[]) =>
  stops
    .map((stop, i) => {
      const [colour, opacity = 1, offset = i / (stops.length - 1)] = typeof stop === 'string' ? [stop] : stop;
      const seen = opacity === 1 ? '' : ` stop-opacity="${opacity}"`;
      return `<stop offset="${Math.round(offset * 1000) / 1000}" stop-color="${colour}"${seen}/>`;
    })
    .join('');

/** Paint that runs through colours over the shape's own height or width. */
export const linear = (stops: readonly Stop[], direction: keyof typeof directions = 'down') =>
  `url(#${define(id => `<linearGradient id="${id}" ${directions[direction]}>${stopMarkup(stops)}</linearGradient>`)})`;

/** The same between two places of the picture, so that many shapes share one light. */
export const linearBetween = (from: [number, number], to: [number, number], stops: readonly Stop[]) =>
  `url(#${define(
    id =>
      `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${tenth(from[0])}" y1="${tenth(from[1])}" x2="${tenth(to[0])}" y2="${tenth(to[1])}">${stopMarkup(stops)}</linearGradient>`,
  )})`;

/** Paint from a centre outward; centre and reach are shares of the shape's box. */
export const radial = (stops: readonly Stop[], { x = 0.5, y = 0.5, reach = 0.5 } = {}) =>
  `url(#${define(id => `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${reach}">${stopMarkup(stops)}</radialGradient>`)})`;

export const radialAt = (x: number, y: number, reach: number, stops: readonly Stop[]) =>
  `url(#${define(
    id =>
      `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${tenth(x)}" cy="${tenth(y)}" r="${tenth(reach)}">${stopMarkup(stops)}</radialGradient>`,
  )})`;

/** A drawing repeated over a shape. */
export const pattern = (width: number, height: number, body: string) =>
  `url(#${define(id => `<pattern id="${id}" width="${width}" height="${height}" patternUnits="userSpaceOnUse">${body}</pattern>`)})`;

export const clip = (shape: string) => `url(#${define(id => `<clipPath id="${id}">${shape}</clipPath>`)})`;

/** A drawing made once and placed often. */
export function stencil(body: string): (x: number, y: number, transform?: string) => string {
  const id = define(name => `<g id="${name}">${body}</g>`);
  return (x, y, transform = '') =>
    `<use href="#${id}" transform="translate(${tenth(x)} ${tenth(y)})${transform && ` ${transform}`}"/>`;
}
