import type { Part } from '../source';
import { cover, emptyBox, isEmpty, overlap, union } from './bounds';
import { INK } from './colour';
import { brush, ellipse, round, type Taper } from './points';

type Place = [x: number, y: number];
/** A colour, or its place along the way (0 to 1), colour and opacity. */
export type Stop = string | [offset: number, colour: string, opacity?: number];

/** Runs through its colours from one place to another, or outward from one over a radius. */
export type Gradient = { from: Place; stops: Stop[] } & ({ to: Place } | { radius: number });

export type Paint = string | Gradient;

interface Outline {
  width: number;
  line?: Paint;
  /** How strong the light on the upper left edge is. */
  rim?: number;
}

/** Draws one picture in the figure's own coordinates and keeps its bounds on the way. */
export class Pen implements Part {
  private body = '';
  private definitions = '';
  private box = emptyBox();
  private clips = 0;
  private ids = 0;

  get empty(): boolean {
    return isEmpty(this.box);
  }

  get left(): number {
    return Math.floor(this.box.left - 1);
  }

  get top(): number {
    return Math.floor(this.box.top - 1);
  }

  get width(): number {
    return Math.ceil(this.box.right + 1) - this.left;
  }

  get height(): number {
    return Math.ceil(this.box.bottom + 1) - this.top;
  }

  fill(shape: string, paint: Paint, opacity = 1): this {
    this.cover(shape, 0);
    return this.write(`<path d="${shape}" fill="${this.paint(paint)}"${faded(opacity)}/>`);
  }

  stroke(shape: string, paint: Paint, width: number, opacity = 1): this {
    this.cover(shape, width / 2);
    return this.write(
      `<path d="${shape}" fill="none" stroke="${this.paint(paint)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${faded(opacity)}/>`,
    );
  }

  /** Brush line with pointed ends. */
  ink(line: string, width = 2, colour = INK, taper: Taper = 'both', opacity = 1): this {
    return this.fill(brush(line, width, taper), colour, opacity);
  }

  /** A painted form: outline behind, colour, whatever is drawn inside it, and light on its edge. */
  form(shape: string, paint: Paint, outline: number | Outline, inside?: (pen: Pen) => void): this {
    const edge: Outline = typeof outline === 'number' ? { width: outline } : outline;
    const { width, line = INK, rim = width > 2.1 ? 0.38 : 0 } = edge;
    this.stroke(shape, line, round(width * 1.6));
    this.write(`<path d="${shape}" fill="${this.paint(paint)}"/>`);
    if (!inside && !rim) return this;
    return this.clip(shape, () => {
      inside?.(this);
      if (rim)
        this.write(
          `<path d="${shape}" transform="translate(1.3 1.5)" fill="none" stroke="#fff6dc" stroke-width="1.7" opacity="${rim}"/>`,
        );
    });
  }

  /** What is drawn inside shows only within the shape and adds nothing to the bounds. */
  clip(shape: string, inside: (pen: Pen) => void): this {
    this.clips++;
    this.within(shape, inside);
    this.clips--;
    return this;
  }

  /** Keeps of a drawing only what lies in the region, for pieces that bend at joints. */
  slice(region: string, inside: (pen: Pen) => void): this {
    const before = this.box;
    this.box = emptyBox();
    this.within(region, inside);
    const cut = emptyBox();
    cover(region, cut, 0);
    this.box = union(before, overlap(this.box, cut));
    return this;
  }

  /** Soft spot: blush, glow. */
  glow(x: number, y: number, rx: number, ry: number, colour: string, opacity = 0.5): this {
    const id = this.define(
      id =>
        `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
    );
    this.cover(ellipse(x, y, rx, ry), 0);
    return this.write(
      `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="url(#${id})"/>`,
    );
  }

  /** Markup that was drawn elsewhere and lies within the shape. */
  paste(markup: string, within: string): this {
    this.cover(within, 0);
    return this.write(markup);
  }

  /** Another drawing, scaled and with its 0 0 at a place. */
  stamp(other: Pen, [x, y]: Place, scale = 1): this {
    const { left, top, right, bottom } = other.box;
    const markup = other.inner(`s${this.ids++}`);
    return this.paste(
      `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`,
      `M${x + left * scale} ${y + top * scale}L${x + right * scale} ${y + bottom * scale}`,
    );
  }

  /** The drawing for use among others: its ids get a prefix. */
  inner(prefix: string): string {
    const own = (markup: string) => markup.replace(/(id="|url\(#)/g, `$1${prefix}`);
    return `<defs>${own(this.definitions)}</defs>${own(this.body)}`;
  }

  svg(scale = 1): string {
    const { left, top, width, height } = this;
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.ceil(width * scale)}" height="${Math.ceil(height * scale)}" viewBox="${left} ${top} ${width} ${height}"><defs>${this.definitions}</defs>${this.body}</svg>`;
  }

  private write(markup: string): this {
    this.body += markup;
    return this;
  }

  private within(shape: string, inside: (pen: Pen) => void): void {
    const id = this.define(id => `<clipPath id="${id}"><path d="${shape}"/></clipPath>`);
    this.write(`<g clip-path="url(#${id})">`);
    inside(this);
    this.write('</g>');
  }

  private cover(shape: string, room: number): void {
    if (!this.clips) cover(shape, this.box, room + 0.5);
  }

  private define(make: (id: string) => string): string {
    const id = `d${this.ids++}`;
    this.definitions += make(id);
    return id;
  }

  private paint(paint: Paint): string {
    if (typeof paint === 'string') return paint;
    const last = paint.stops.length - 1;
    const stops = paint.stops
      .map((stop, i): Exclude<Stop, string> => (typeof stop === 'string' ? [i / last, stop] : stop))
      .map(
        ([offset, colour, opacity]) =>
          `<stop offset="${round(offset)}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`,
      )
      .join('');
    const [x, y] = paint.from.map(value => round(value));
    const place = (id: string) => `id="${id}" gradientUnits="userSpaceOnUse"`;
    if ('radius' in paint) {
      const reach = round(paint.radius);
      return `url(#${this.define(id => `<radialGradient ${place(id)} cx="${x}" cy="${y}" r="${reach}">${stops}</radialGradient>`)})`;
    }
    const [endX, endY] = paint.to.map(value => round(value));
    return `url(#${this.define(id => `<linearGradient ${place(id)} x1="${x}" y1="${y}" x2="${endX}" y2="${endY}">${stops}</linearGradient>`)})`;
  }
}

/** The picture that a function draws. */
export function drawn(draw: (pen: Pen) => void): Pen {
  const pen = new Pen();
  draw(pen);
  return pen;
}

const faded = (opacity: number) => (opacity < 1 ? ` opacity="${opacity}"` : '');
