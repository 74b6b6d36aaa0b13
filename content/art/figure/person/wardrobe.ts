/*
 * Turns names of hairdos, colours and palettes into a full look: a head made for one sex and a
 * dress built on a palette are merged, with any extras on top.
 */
import type { Sex } from '../cast';
import type { Motif } from '../drawing/band';
import { HAIRDOS } from './hair/hairdos';
import type { Collar, Dress, EyeShape, FaceShape, Head, Look, Skirt, Sleeve } from './Look';
import { HAIR, IRIS, PALETTES, SKIN } from './palettes';

/** The looks of everybody in the cast. */

type Colour<Table> = keyof Table;
type Extras = Partial<Omit<Look, 'hair'>>;

const head =
  (sex: Sex) =>
  (
    face: FaceShape,
    [hairdo, hair]: [keyof typeof HAIRDOS, Colour<typeof HAIR>],
    [eyes, iris]: [EyeShape, Colour<typeof IRIS>],
  ): Head => ({
    sex,
    face,
    skin: SKIN.fair,
    hair: HAIRDOS[hairdo],
    hairColour: HAIR[hair],
    eyes,
    iris: IRIS[iris],
  });

export const man = head('m');
export const woman = head('f');

export const dress = (
  palette: keyof typeof PALETTES,
  [collar, skirt, sleeve]: [Collar, Skirt, Sleeve],
  motif: Motif,
): Dress => ({
  ...PALETTES[palette],
  collar,
  skirt,
  sleeve,
  motif,
});

/**
 * Later spreads win, so extras replace what head and dress set, even with undefined where a key is
 * given that value.
 */
export const lookOf = (who: Head, wearing: Dress, extras: Extras = {}): Look => ({
  ...who,
  ...wearing,
  ...extras,
});
