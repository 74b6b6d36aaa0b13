import { dark } from '../drawing/colour';
import type { Temper } from './features';

export type Species = 'turtle' | 'fox' | 'tiger' | 'qilin' | 'wolf';

/** The coat of something on four legs. */
export interface Beast {
  kind: Species;
  coat: string;
  belly: string;
  iris: string;
  mood: Temper;
  pattern?: 'stripes' | 'scales';
  /** Colour of stripes, or of a sign on the forehead. */
  mark?: string;
  mane?: string;
  horn?: string;
  /** Colour of the paws. */
  sock?: string;
  /** Colour of hooves, which burn in the mane's colour. */
  hoof?: string;
  manyTails?: boolean;
  saddle?: string;
}

export const maneOf = ({ mane, coat }: Beast) => mane ?? dark(coat, 0.3);
