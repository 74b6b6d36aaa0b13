/**
 * Our own figures for banners and stages, caught in the middle of what they do:
 *
 *     const duel: Motif = () => actor(hero(2003), { x: -60, does: 'strikes' }) + actor(monster(4001), { x: 80 })
 */
import type { IdOf, MONSTERS } from '../figure/cast';
import { drawn } from '../figure/drawing/Pen';
import { wingFigure } from '../figure/gear/wings';
import { PET_FIGURES } from '../figure/looks/beasts';
import { CLOTHES_LOOKS } from '../figure/looks/clothes';
import { WEAPON_LOOKS, WING_LOOKS } from '../figure/looks/gear';
import { HERO_LOOKS } from '../figure/looks/heroes';
import { MONSTER_FIGURES } from '../figure/looks/monsters';
import { MOUNT_FIGURES } from '../figure/looks/mounts';
import { TOWNSFOLK_LOOKS } from '../figure/looks/townsfolk';
import type { Look } from '../figure/person/Look';
import { meditatingFigure, personFigure, riderFigure } from '../figure/person/person';
import type { Figure } from '../figure/skeleton/Figure';
import { ownDrawing, still } from '../figure/skeleton/still';
import type { Treasure } from '../figure/treasure/treasures';
import { place, scaled } from '../pen/svg';

/** Figures that move as one, from back to front. */
type Who = readonly Figure[];

export const hero = (id: keyof typeof HERO_LOOKS): Who => [personFigure(HERO_LOOKS[id])];
export const townsman = (id: keyof typeof TOWNSFOLK_LOOKS): Who => [personFigure(TOWNSFOLK_LOOKS[id])];
export const monster = (id: IdOf<typeof MONSTERS>): Who => [MONSTER_FIGURES[id]];
export const pet = (id: keyof typeof PET_FIGURES): Who => [PET_FIGURES[id]];
export const meditating = (look: Look): Who => [meditatingFigure(look)];

export const mount = (id: keyof typeof MOUNT_FIGURES): Who => [
  MOUNT_FIGURES[id].body,
  MOUNT_FIGURES[id].head,
];

interface Outfit {
  weapon?: keyof typeof WEAPON_LOOKS;
  wings?: keyof typeof WING_LOOKS;
  mount?: keyof typeof MOUNT_FIGURES;
}

export function player(clothes: keyof typeof CLOTHES_LOOKS, { weapon, wings, mount }: Outfit = {}): Who {
  const look = { ...CLOTHES_LOOKS[clothes], smile: true };
  const behind = wings ? [wingFigure(WING_LOOKS[wings])] : [];
  if (!mount) return [...behind, personFigure({ look, weapon: weapon && WEAPON_LOOKS[weapon] })];
  const { body, head } = MOUNT_FIGURES[mount];
  return [body, ...behind, riderFigure(look), head];
}

/** Moments at which a figure tells what it does: an action and its frame. */
const POSES = {
  stands: ['stand', 0],
  /** One arm up, the other held out. */
  hails: ['satt', 22],
  /** Whatever is in the hand points to the sky. */
  invokes: ['satt', 14],
  threatens: ['catt', 4],
  strikes: ['catt', 7],
  /** With a staff. */
  conjures: ['catt', 9],
  reels: ['hit', 3],
} satisfies Record<string, [action: string, frame: number]>;

interface Part {
  x?: number;
  y?: number;
  size?: number;
  does?: keyof typeof POSES;
  /** Faces left. Not for a close view of crossed collars, which would lap the other way. */
  turned?: boolean;
}

/** Somebody with the feet at a place; people are about 230 high. */
export const actor = (who: Who, { x = 0, y = 0, size = 1, does = 'stands', turned }: Part = {}) =>
  place(
    x,
    y,
    who
      .map(figure => place(0, 0, still(figure.front, ...POSES[does]), scaled(0.76 * size * figure.size)))
      .join(''),
    turned ? scaled(-1, 1) : '',
  );

/** A magic treasure, a god weapon or a manual of a mental art, around a place. */
export const treasure = ({ sprite, colour }: Treasure, x: number, y: number, size = 1, turn = 0) =>
  place(
    x,
    y,
    ownDrawing(
      'treasure',
      drawn(pen => sprite(pen, colour)),
    ),
    `rotate(${turn}) ${scaled(size)}`,
  );
