/** The rules of jewels that need no service, so that the world charges just what the client shows. */
import type { JewelDefine, PetEquipJewelDefine } from '@/config/rows/equip';

export type HoleRule = ReturnType<PetEquipJewelDefine['getJewel']>;

export interface JewelStack {
  define: JewelDefine;
  count: number;
}

export const JEWEL_FUN_ID = 3002015;
export const HOLES = [0, 1, 2];

/** So many jewels make one of the next level. */
const JEWELS_A_MERGE = 3;

const HOLE_CONDITIONS = ['level', 'vip', 'reborn'] as const;

export type HoleCondition = (typeof HOLE_CONDITIONS)[number];

/** The first condition of a hole that a player falls short of; none once it is open. */
export function unmetCondition(rule: HoleRule, player: Record<HoleCondition, number>) {
  return HOLE_CONDITIONS.find(key => (rule[key] ?? 0) > player[key]);
}

/** In jewels of level 1. */
export function worthOf(level: number): number {
  return JEWELS_A_MERGE ** (level - 1);
}

/** What the stacks below a level are worth together. */
export function lowerWorth(ofKind: readonly JewelStack[], level: number): number {
  const lower = ofKind.filter(({ define }) => define.cfgData.level < level);
  return lower.reduce((sum, { define, count }) => sum + count * worthOf(define.cfgData.level), 0);
}

/**
 * What making `count` jewels of the level above takes: `needed` of this level out of the bag, and for those that the
 * lower ones can't make up, `toBuy` of level 1. A jewel in a hole is one of its own three.
 */
export function planMerge(ofKind: readonly JewelStack[], level: number, count: number, isInHole: boolean) {
  const lower = lowerWorth(ofKind, level);
  const fromLower = Math.floor(lower / worthOf(level));
  const owned = fromLower + (ofKind.find(({ define }) => define.cfgData.level === level)?.count ?? 0);
  const needed = JEWELS_A_MERGE * count - Number(isInHole);
  const toBuy = owned >= needed ? 0 : worthOf(level) * (needed - owned) - (fromLower === 0 ? lower : 0);
  return { needed, toBuy };
}
