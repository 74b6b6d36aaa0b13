import type { Sex } from '../cast';
import type { Motif } from '../drawing/band';
import type { Hairdo } from './hair/hairdos';

export type FaceShape = 'oval' | 'round' | 'heart' | 'firm' | 'square' | 'lean';
export type EyeShape = 'apricot' | 'phoenix' | 'gentle' | 'fox' | 'sword' | 'calm' | 'bright';
export type Mark = 'flame' | 'lotus' | 'dot' | 'slit';
export type Collar = 'cross' | 'round' | 'high' | 'bodice' | 'vest' | 'armor';
export type Skirt = 'long' | 'petal' | 'split' | 'gown' | 'short' | 'gauze';
export type Sleeve = 'wide' | 'butterfly' | 'bracer' | 'gauze' | 'cuffed';
export type Belt = 'sash' | 'plates' | 'cord';
export type Brocade = 'waves' | 'clouds' | 'flowers' | 'bamboo';
export type Mantle = 'cloud' | 'fur';

/** Near is the side at the viewer's left; its hand holds the weapon. */
export type Side = 'near' | 'far';

/** Colours of a dress that go together. */
export interface Palette {
  main: string;
  second: string;
  trim: string;
  thread: string;
  sash: string;
  lining: string;
  pants: string;
  boots: string;
  gem: string;
  /** The under-robe. */
  inner: string;
  /** How far cloth has turned to the second colour at its hem. */
  ombre: number;
}

export interface Head {
  sex: Sex;
  face: FaceShape;
  skin: string;
  eyes: EyeShape;
  iris: string;
  hair: Hairdo;
  hairColour: string;
  smile?: boolean;
  beard?: boolean;
  /** A sign painted on the forehead. */
  mark?: Mark;
  markColour?: string;
  /** Colours of long ribbons and of flowers in the hair. */
  ribbon?: string;
  bloom?: string;
}

export interface Dress extends Palette {
  collar: Collar;
  skirt: Skirt;
  sleeve: Sleeve;
  motif: Motif;
  belt?: Belt;
  brocade?: Brocade;
  /** Colour of the brocade. */
  weft?: string;
  mantle?: Mantle;
  cape?: boolean;
  capeColour?: string;
  /** Colour of a floating scarf. */
  scarf?: string;
  pauldron?: boolean;
  metal?: string;
  silkShoes?: boolean;
}

/** All that makes one person look like nobody else. */
export interface Look extends Head, Dress {}
