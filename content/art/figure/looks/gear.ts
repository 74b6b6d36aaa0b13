/*
 * Holds plain descriptions of weapons and wings by id, with no drawing and no calls. The kind
 * picks the shape, and the remaining fields adjust its colours or its span.
 */
import type { IdOf, WEAPONS, WINGS } from '../cast';
import type { Weapon } from '../gear/weapons';
import type { Wing } from '../gear/wings';

/**
 * Only kind is needed, so 8001 is a bare sword, while 8007 and 8008 are the same kind told apart
 * by blade, gem and glow.
 */
export const WEAPON_LOOKS: Record<IdOf<typeof WEAPONS>, Weapon> = {
  8001: { kind: 'sword' },
  8002: { kind: 'fan' },
  8003: { kind: 'saber', blade: '#f0c2a4', glow: '#ff9a4a' },
  8004: { kind: 'spear', wood: '#1f5a60', glow: '#7fe8d8' },
  8005: { kind: 'parasol', silk: '#f08aa8', glow: '#ffc2d6' },
  8006: { kind: 'whisk', wood: '#4d3a92', gem: '#c58aff' },
  8007: { kind: 'sword', blade: '#9fc0f0', gem: '#5f7cff', glow: '#8fc8ff' },
  8008: { kind: 'sword', blade: '#f3d98a', gem: '#e4475a', glow: '#ffd24a' },
};

/**
 * Every wing gives a main and a tip colour; gem and span may be left out. The spans from 7009 to
 * 7018 climb by 0.03 per id: 7012 is 0.83 + 3 × 0.03 = 0.92, and 7018 reaches 1.1. 7001 at 0.8 and
 * 7008 at 1.13 sit one step beyond either end, so a changed span should keep its place in that
 * order.
 */
export const WING_LOOKS: Record<IdOf<typeof WINGS>, Wing> = {
  7001: { kind: 'feathers', main: '#fff6e6', tip: '#f08a4a', span: 0.8 },
  7002: { kind: 'butterfly', main: '#8fd8ff', tip: '#7a6be0' },
  7003: { kind: 'blades', main: '#bfe0f2', tip: '#8fe3ff' },
  7004: { kind: 'leather', main: '#7a2f4e', tip: '#b0403f' },
  7005: { kind: 'feathers', main: '#f2f6ff', tip: '#6f8fe8', gem: '#5fc4f0' },
  7006: { kind: 'butterfly', main: '#ffc2d6', tip: '#e0568e', gem: '#fff0a8' },
  7007: { kind: 'leather', main: '#3b2f63', tip: '#8a5cd8' },
  7008: { kind: 'feathers', main: '#ffd86a', tip: '#e2402f', span: 1.13 },
  7009: { kind: 'feathers', main: '#e4f8d8', tip: '#3fae6a', gem: '#ffd27a', span: 0.83 },
  7010: { kind: 'feathers', main: '#d6f7f4', tip: '#1f9fb0', gem: '#fff0a8', span: 0.86 },
  7011: { kind: 'feathers', main: '#a9dcff', tip: '#2a62d0', gem: '#fff0a8', span: 0.89 },
  7012: { kind: 'feathers', main: '#e2ccff', tip: '#7a3fd0', gem: '#7fe0ff', span: 0.92 },
  7013: { kind: 'feathers', main: '#ffd0e2', tip: '#d0307a', gem: '#fff0a8', span: 0.95 },
  7014: { kind: 'feathers', main: '#ff9a7a', tip: '#b81f35', gem: '#ffd86a', span: 0.98 },
  7015: { kind: 'feathers', main: '#3fc9a8', tip: '#2a3aa8', gem: '#ffd86a', span: 1.01 },
  7016: { kind: 'feathers', main: '#4a4f7a', tip: '#6fe6ff', gem: '#f2f6ff', span: 1.04 },
  7017: { kind: 'feathers', main: '#6a52c8', tip: '#ffd86a', gem: '#ffc2d6', span: 1.07 },
  7018: { kind: 'feathers', main: '#fffbe8', tip: '#f0b428', gem: '#5fc4f0', span: 1.1 },
};
