import type { EquipPart, Quality } from '@/core/const/items';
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
