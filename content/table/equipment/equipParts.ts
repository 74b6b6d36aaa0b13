import { EquipPart, type Quality } from '@/core/const/items';
import { perLevel, type Weights } from './pieces';

const PARTS: [name: string, noun: string, weights: Weights][] = [
  ['头盔', '冠', { hpmax: 66, def: 7 }],
  ['武器', '剑', { att: 24, def: 3 }],
  ['项链', '坠', { hpmax: 45, att: 14 }],
  ['护腕', '护腕', { att: 16, def: 8 }],
  ['戒指', '戒', { hpmax: 30, att: 19 }],
  ['战靴', '靴', { hpmax: 64, def: 7 }],
  ['腰带', '腰带', { hpmax: 80, def: 4 }],
  ['铠甲', '甲', { hpmax: 62, def: 8 }],
];

/** The eight parts of a seat; `noun` ends the names of their pieces. */
export const SEAT_PARTS = PARTS.map(([name, noun, weights], index) => ({
  part: (index + 1) as EquipPart,
  name,
  noun,
  weights,
}));

/** What ends the names of the pieces of the lingxiao and leiming sets, by part. */
export const SET_NOUNS = ['盔', '剑', '链', '腕', '戒', '靴', '带', '甲'];

const PAIR = [EquipPart.Weapon, EquipPart.Armour];

/** The two groups of parts in which a set's pieces form suits. */
export const SUIT_PARTS = {
  pair: PAIR,
  six: SEAT_PARTS.map(({ part }) => part).filter(part => !PAIR.includes(part)),
};

export function equipId(qual: Quality, part: EquipPart, wearLv: number): number {
  return 140000000 + qual * 100000 + part * 1000 + wearLv;
}

/** What a part's levels add is the same whatever it wears, so that a piece is worth just its score. */
export function growthOf(weights: Weights) {
  return {
    ...perLevel('Grow', weights, 1.255),
    ...perLevel('Refine', weights, 0.8),
    ...perLevel('Forge', weights, 1.5),
  };
}
