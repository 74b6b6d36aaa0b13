/*
 * Describes as plain data how the floating labels of a battle grow, wait and fade, and which
 * images a number is put together from. Each label kind names its pool and its steps, with times
 * in milliseconds.
 */
import { HurtType } from '@/core/const/battle/battle';
import { PoolSign } from '@/core/const/PoolSign';
import type { LabelKind } from './FloatingLabels';

const STAGGER_MS = 150;
/**
 * The last step of numbers and names, which differ only in how far they rise meanwhile.
 */
const fading = (rise: number) => ({ ms: 270, alpha: 0.2, rise });

/**
 * The times add up to 620 ms: 100, then 100 and 150, then 270 for the fading.
 */
export const NUMBER: LabelKind = {
  sign: PoolSign.HurtLabelPrefab,
  stagger: STAGGER_MS,
  steps: [{ ms: 100, scale: 1.3 }, { wait: 100, ms: 150, scale: 1 }, fading(40)],
};

export const SKILL_NAME: LabelKind = {
  sign: PoolSign.BattleSkillLabelPrefab,
  steps: [{ ms: 200, scale: 1.2 }, { wait: 300, ms: 200, scale: 1 }, fading(40)],
};

export const BUFF_NAME: LabelKind = {
  sign: PoolSign.BattleBuffLabelPrefab,
  stagger: STAGGER_MS,
  steps: [{ ms: 100, scale: 1.2 }, { wait: 300, ms: 100, scale: 1, rise: 10 }, fading(30)],
};

export const TALK: LabelKind = { sign: PoolSign.BattleTalkPrefab, steps: [{ ms: 3000 }] };

/** The digits of a number, its sign, and the word before it. A miss has no number. */
export const NUMBER_LOOKS: Partial<Record<HurtType, { digits: string; sign: string; word?: string }>> = {
  [HurtType.Nomal]: { digits: 'atlas/font/font_16.png', sign: '-' },
  [HurtType.Crit]: { digits: 'atlas/font/font_03.png', sign: '-', word: 'atlas/battle/wz_baoji.png' },
  [HurtType.Crit2]: { digits: 'atlas/font/font_02.png', sign: '-', word: 'atlas/battle/wz_zhiming.png' },
  [HurtType.Cure]: { digits: 'atlas/font/font_05.png', sign: '+' },
};
