import { gold1, gold2, gold4, ink9, rose4, rose6, shadow } from '../pen/colours';
import { glyph } from '../pen/glyphs';
import { linear, radial } from '../pen/paint';
import { circle, d, path, place } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { goldRim } from './ornament';
import { words } from './word';

/** lacquer: places. feast: timed events, in flower shape. grey: not yet open. */
export type MedalLook = 'lacquer' | 'feast' | 'grey';

const fields: Record<MedalLook, [string, string]> = {
  lacquer: ['#3C7A7C', '#12303A'],
  feast: [rose4, rose6],
  grey: ['#5E7274', '#26373B'],
};

/** Flower with eight petals. */
function flower(x: number, y: number, r: number): string {
  const step = Math.PI / 4;
  const corner = (i: number) => {
    const angle = i * step - step / 2;
    return d`${x + r * Math.cos(angle)} ${y + r * Math.sin(angle)}`;
  };
  let data = `M${corner(0)}`;
  for (let i = 1; i <= 8; i++) data += d`A${r * 0.46} ${r * 0.46} 0 0 1 ${corner(i)}`;
  return `${data}Z`;
}

/** The disc that carries an entrance of the main screen. */
export function medal(x: number, y: number, r: number, look: MedalLook = 'lacquer'): string {
  const [top, foot] = fields[look];
  const field = radial([top, [foot, 1, 0.95]], { y: 0.28, reach: 0.75 });
  const feast = look === 'feast';
  const disc = (inset: number, fill: string) =>
    feast ? path(flower(x, y, r * 0.95 - inset), fill) : circle(x, y, r - inset, fill);
  return (
    place(
      0,
      3,
      feast
        ? path(flower(x, y, r * 0.95), shadow, { opacity: 0.4 })
        : circle(x, y, r, shadow, { opacity: 0.4 }),
    ) +
    disc(0, goldRim()) +
    disc(2.6, ink9) +
    disc(3.6, field) +
    circle(x, y, feast ? r - 7.5 : r - 6.5, 'none', { stroke: gold2, strokeOpacity: 0.35, width: 1 })
  );
}

interface MarkLook {
  fill?: string;
  rim?: string;
  rimWidth?: number;
  light?: string;
}

export const markFills = {
  gold: () => linear([gold1, [gold2, 1, 0.4], gold4]),
  grey: () => linear(['#DDE3E0', '#8B9A99']),
  /** Dark on gold grounds. */
  carved: () => linear(['#8A5A20', '#4A2E12']),
};

/** A silhouette in gold: ink rim below, metal fill, light from the upper left. Sizes are of its whole box. */
export function mark(name: string, x: number, y: number, size: number, look: MarkLook = {}): string {
  const { fill = markFills.gold(), rim = ink9, rimWidth = 34, light = '#FFFFFF' } = look;
  const shape = glyph(name);
  const body =
    path(shape, rim, { stroke: rim, width: rimWidth, join: 'round' }) +
    path(shape, light) +
    place(5, 9, path(shape, fill));
  return place(x - size / 2, y - size / 2, body, `scale(${size / 512})`);
}

/** Small plain sign in one colour, for rows. */
export const sign = (name: string, x: number, y: number, size: number, colour: string) =>
  place(x - size / 2, y - size / 2, path(glyph(name), colour), `scale(${size / 512})`);

/** A way into a feature: a medal with its sign, and its name across the foot. */
export const entrance = (path: string, name: string, caption: string, look: MedalLook = 'lacquer'): Picture =>
  picture(
    path,
    [80, 82],
    () =>
      medal(40, 35, 33, look) +
      mark(name, 40, 33, 40, { fill: look === 'grey' ? markFills.grey() : undefined }) +
      words(40, 68, caption, { size: caption.length > 3 ? 18 : 21 }),
  );

/** The medal without a name, for lists that write it beside. */
export const badge = (path: string, name: string, look: MedalLook = 'lacquer'): Picture =>
  picture(
    path,
    [72, 74],
    () =>
      medal(36, 34, 33, look) +
      mark(name, 36, 33, 40, { fill: look === 'grey' ? markFills.grey() : undefined }),
  );
