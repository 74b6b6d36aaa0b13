import type { IdOf, WEAPONS, WINGS } from '../cast';
import type { Weapon } from '../gear/weapons';
import type { Wing } from '../gear/wings';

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

export const WING_LOOKS: Record<IdOf<typeof WINGS>, Wing> = {
  7001: { kind: 'feathers', main: '#fff6e6', tip: '#f08a4a' },
  7002: { kind: 'butterfly', main: '#8fd8ff', tip: '#7a6be0' },
  7003: { kind: 'blades', main: '#bfe0f2', tip: '#8fe3ff' },
  7004: { kind: 'leather', main: '#7a2f4e', tip: '#b0403f' },
  7005: { kind: 'feathers', main: '#f2f6ff', tip: '#6f8fe8', gem: '#5fc4f0' },
  7006: { kind: 'butterfly', main: '#ffc2d6', tip: '#e0568e', gem: '#fff0a8' },
  7007: { kind: 'leather', main: '#3b2f63', tip: '#8a5cd8' },
  7008: { kind: 'feathers', main: '#ffd86a', tip: '#e2402f' },
};
