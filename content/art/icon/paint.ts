import { gold1, ink9, mix, type Stuff, shadow, stuffs } from '../pen/colours';
import { glyph } from '../pen/glyphs';
import { clip, linear, radial } from '../pen/paint';
import { circle, clipped, d, path, place, rect, repeat } from '../pen/svg';
import { type Picture, picture } from '../picture';

/** A silhouette and what it is made of. */
export interface Thing {
  glyph: string;
  stuff: Stuff;
  /** Another stuff inside an outline in the silhouette's box, so that a hilt differs from its blade. */
  trim?: [stuff: Stuff, outline: string];
}

export const of = (glyph: string, stuff: Stuff, trim?: Thing['trim']): Thing => ({ glyph, stuff, trim });

/** The outline of a trim that runs across a silhouette. */
export const band = (top: number, foot: number) => `M0 ${top}H512V${foot}H0Z`;

const rim = '#14252B';

function body(shape: string, stuff: Stuff): string {
  const [light, middle, shade] = stuffs[stuff];
  return (
    path(shape, light) + place(6, 8, path(shape, linear([mix(middle, light, 0.25), [middle, 1, 0.4], shade])))
  );
}

/** A thing around (x, y): inked rim, a light edge at the upper left, a sheen. The size is that of its whole box. */
export function solid({ glyph: name, stuff, trim }: Thing, x: number, y: number, size: number): string {
  const shape = glyph(name);
  const trimmed = trim ? clipped(clip(path(trim[1], '#000')), body(shape, trim[0])) : '';
  const sheen = clipped(
    clip(path(shape, '#000')),
    path('M-20 340C120 180 260 90 420-20H-20Z', '#FFFFFF', { opacity: 0.2 }),
  );
  const drawn =
    place(6, 22, path(shape, shadow, { opacity: 0.3, stroke: shadow, width: 30, join: 'round' })) +
    path(shape, rim, { stroke: rim, width: 36, join: 'round' }) +
    body(shape, stuff) +
    trimmed +
    sheen;
  return place(x - size / 2, y - size / 2, drawn, `scale(${size / 512})`);
}

export const sparkle = (x: number, y: number, r: number) =>
  path(
    d`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`,
    gold1,
  );

export const iconSize: [number, number] = [96, 96];

export const itemPath = (icon: number) => `texture/icon/item/Icon_${icon}.png`;

/** An item for a cell. Precious ones, from `splendour` 1 to 3, shine and sparkle. */
export function item(icon: number, thing: Thing, splendour = 0): Picture {
  const [light] = stuffs[thing.stuff];
  const sparkles = [sparkle(77, 19, 9), sparkle(17, 72, 6), sparkle(22, 20, 5)].slice(0, splendour);
  const glow = () =>
    splendour
      ? circle(
          48,
          48,
          46,
          radial([
            [light, 0.2 + splendour * 0.12],
            [light, 0],
          ]),
        )
      : '';
  return picture(itemPath(icon), iconSize, () => glow() + solid(thing, 48, 47, 72) + sparkles.join(''));
}

/** A skill: its sign on a full ground in the colour of its element. */
export function skillIcon(thing: Thing): string {
  const [, middle, shade] = stuffs[thing.stuff];
  const ground = radial([mix(shade, middle, 0.4), mix(shade, ink9, 0.3), mix(shade, ink9, 0.75)], {
    reach: 0.72,
  });
  const swirl = repeat(3, i =>
    path('M0-44A44 44 0 0 1 42 12A50 50 0 0 0 0-44Z', middle, {
      opacity: 0.4,
      transform: `rotate(${i * 120 + 20})`,
    }),
  );
  return (
    rect(2, 2, 92, 92, ground, { radius: 9, stroke: ink9, width: 2 }) +
    place(48, 48, swirl) +
    solid(thing, 48, 47, 68)
  );
}
