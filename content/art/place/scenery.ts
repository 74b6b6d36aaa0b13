/**
 * The pictures at the heart of windows. A feature draws its own in its "*.pictures.ts":
 *
 *     banner('bg_duel.jpg', 'azure', () => actor(hero(2003)))
 *     stage('bg_altar.jpg', 'dusk', sized(1.3, burner), 480)
 */

import { footOf } from '../../kit/look';
import { cloudBank, crane } from '../land/cloud';
import { range, skyline } from '../land/mountain';
import { mix } from '../pen/colours';
import { clip, linear, radial } from '../pen/paint';
import { circle, clipped, d, ellipse, faded, path, place, rect, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { cutCorners } from '../ui/ornament';

/** Top of the sky, mist and rock. */
const airs = {
  jade: ['#2B666E', '#EDE8CF', '#5F9F99'],
  dawn: ['#9A5A4C', '#FBE6C0', '#B98268'],
  dusk: ['#2E2F5C', '#D9C6DC', '#6E6A9E'],
  azure: ['#24507C', '#DDEEF0', '#5F94B4'],
  ember: ['#4A1A1C', '#F0B88C', '#8E4438'],
} as const;
export type Air = keyof typeof airs;

const width = 656;

/** Sky, a glow at `focus`, peaks and clouds; whatever is `afar` rises from the clouds. */
export function scenery(air: Air, height: number, focus: number, seed: number, afar = ''): string {
  const [sky, mist, rock] = airs[air];
  const peaks = skyline({
    from: 10,
    to: width + 40,
    tops: [height * 0.22, height * 0.52],
    seed,
    width: 40 + height * 0.16,
  }).filter(peak => Math.abs(peak.x - focus) > 120);
  const puffs = Math.min(76, height * 0.15);
  return (
    rect(0, 0, width, height, linear([sky, [mix(sky, mist, 0.45), 1, 0.35], [mist, 1, 0.8]])) +
    circle(
      focus,
      height * 0.5,
      height * 0.6,
      radial([
        ['#FFF6D8', 0.9],
        ['#FFF1C9', 0.4, 0.5],
        ['#FFF1C9', 0],
      ]),
    ) +
    range({
      peaks,
      foot: height * 0.92,
      tone: { rock, mist, shade: 0.14, sunlit: 0.12, scrub: 9 },
      sun: focus,
    }) +
    afar +
    cloudBank(-80, height - puffs * 2.1, width + 160, {
      colour: mix(mist, '#FFFFFF', 0.35),
      height: puffs,
      seed,
      shade: rock,
    }) +
    cloudBank(-80, height - puffs * 1.1, width + 160, {
      colour: mix(mist, rock, 0.18),
      height: puffs,
      seed: seed + 1,
      shade: rock,
    })
  );
}

export const pedestal = (half: number) =>
  ellipse(0, half * 0.06, half, half * 0.23, '#6F978B') +
  ellipse(0, 0, half, half * 0.23, '#E9E9D6', { stroke: '#8FAF9F', width: 2 }) +
  ellipse(0, 0, half * 0.86, half * 0.185, 'none', { stroke: '#C9A45A', width: 1.6 });

/** What stands in the picture, on (0, 0) and about 200 high. */
export type Motif = () => string;
/** Anything of `content/art/land`, larger or smaller. */
export const sized =
  (size: number, draw: () => string): Motif =>
  () =>
    place(0, 0, draw(), scaled(size));
export const nothing: Motif = () => '';

/** JPEG has no see-through corners, so only the others are cut. */
export function framed(file: string, height: number, draw: () => string): Picture {
  const cut = () => clipped(clip(path(cutCorners(0, 0, width, height, 12), '#000')), draw());
  return picture(`texture/bigImage/${file}`, [width, height], file.endsWith('.png') ? cut : draw);
}

/** Rings and an eight-pointed star in thin line, around (0, 0). */
export function halo(radius: number, colour: string): string {
  const look = { stroke: colour, width: 1.5, strokeOpacity: 0.4 };
  const corner = (i: number) =>
    d`${radius * Math.sin((i * 3 * Math.PI) / 4)} ${radius * Math.cos((i * 3 * Math.PI) / 4)}`;
  return (
    [1, 0.94, 0.6].map(share => circle(0, 0, radius * share, 'none', look)).join('') +
    path(`M${Array.from({ length: 8 }, (_, i) => corner(i)).join('L')}Z`, 'none', {
      ...look,
      strokeOpacity: 0.2,
    })
  );
}

/** Every picture has peaks of its own. */
export const seedOf = (file: string) => [...file].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);

/** What is seen behind a motif, drawn on (0, 0) and about 200 high. */
const hazed = (afar: Motif, x: number, y: number, size: number) =>
  faded(0.62, place(x, y, afar(), scaled(size)));

/** A picture for `Stage`, with a pedestal whose middle lies at `footOf(height)`. */
export const stage = (file: string, air: Air, motif = nothing, height = 560, afar = nothing) =>
  framed(
    file,
    height,
    () =>
      scenery(air, height, 328, seedOf(file), hazed(afar, 328, height * 0.78, height / 330)) +
      (afar === nothing ? place(328, height * 0.48, halo(height * 0.39, airs[air][0])) : '') +
      place(328, footOf(height), pedestal(156) + motif()),
  );

/** A picture for a `Stage` with several figures: a pedestal on a cloud under each pair of feet. The motif is the first's. */
export const terraces = (
  file: string,
  air: Air,
  height: number,
  feet: readonly (readonly [number, number])[],
  motif = nothing,
) =>
  framed(
    file,
    height,
    () =>
      scenery(air, height, 328, seedOf(file)) +
      place(feet[0][0], feet[0][1] - 70, halo(140, airs[air][1])) +
      feet
        .map(([x, y], seed) =>
          place(
            x,
            y,
            cloudBank(-104, -6, 208, { colour: airs[air][1], height: 44, seed, shade: airs[air][2] }) +
              pedestal(seed ? 82 : 120),
          ),
        )
        .join('') +
      place(...feet[0], motif()),
  );

const FOOT = 30;

interface View {
  /** How high the motif's feet stand over the lower edge; the higher, the smaller it is. */
  foot?: number;
  /** Where the motif stands. */
  focus?: number;
  /** What is seen behind it through the haze. */
  afar?: Motif;
}

/** A picture for `TopBanner`: its motif on the right, room for words on the left. */
export const banner = (
  file: string,
  air: Air,
  motif: Motif,
  height = 220,
  { focus = 500, foot = FOOT, afar }: View = {},
) =>
  framed(file, height, () => {
    const behind = afar
      ? hazed(afar, focus, height * 0.86, height / 220)
      : place(focus - 170, 44, crane(), 'scale(.5)');
    return (
      scenery(air, height, focus, seedOf(file), behind) +
      place(
        focus,
        height - foot,
        pedestal(130) + motif(),
        scaled((Math.min(1.1, height / 275) * (height - foot)) / (height - FOOT)),
      )
    );
  });
