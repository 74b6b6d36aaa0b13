import { type Aim, type Boosts, type Deed, SkillEffectId, SkillKind } from '@/config/rows/skillRules';
import { GameConst } from '@/core/const/GameConst';
import { range } from '../amounts';
import type { RawRows } from '../defineTables';
import { SKILL_LOOKS, type SkillLook } from './skillLooks';
import { boostsInWords, deedsInWords } from './skillWords';
import { STATES } from './states.table';

type Row = RawRows['cfgSkills'];

/**
 * A skill is one line in the table file of its feature, and its description is written from what it does:
 *
 *     active({ id, name: '五雷正法', icon: 106, levels: 5 }, 'thunder', strike('foe', 170), lay(State.Stun, { chance: 40 }))
 *     passive({ id, name: '金刚不坏', icon: 201 }, { hpmax: 10 })
 */
export interface Skill {
  /** Of level 1; each further level counts on by one. */
  id: number;
  name: string;
  icon: number;
  levels?: number;
  /** The share of their first value by which the percentages rise with each level; a fifth when not given. */
  growth?: number;
  /** What unlocks the levels after the first. */
  awakeDes?: string;
}

/** How an active skill looks, and what it does. */
export type Art = [look: SkillLook, ...deeds: Deed[]];

export { SkillEffectId as State };

export function strike(aim: Aim, percent: number, more: Pick<Deed, 'blows' | 'pierce'> = {}): Deed {
  return { effect: SkillEffectId.Strike, aim, percent, ...more };
}

export function heal(aim: Aim, percent: number): Deed {
  return { effect: SkillEffectId.Heal, aim, percent };
}

/** Lays a state on those whom the deed before reached: for two turns, or for one where it stops its bearer. */
export function lay(state: SkillEffectId, more: Partial<Omit<Deed, 'effect'>> = {}): Deed {
  return { effect: state, aim: 'same', turns: STATES[state]!.rule.forbids === 'turn' ? 1 : 2, ...more };
}

/** Cast when its owner's energy is full; several take turns. */
export function active(skill: Skill, ...[look, ...deeds]: Art): Row[] {
  return levelsOf(skill, grown => {
    const now = deeds.map(deed => (deed.percent ? { ...deed, percent: grown(deed.percent) } : deed));
    const cost = GameConst.common_max_fire;
    return { ...SKILL_LOOKS[look], type: SkillKind.Active, cost, deeds: now, des: deedsInWords(now) };
  });
}

/** What a fighter does while its energy fills. */
export function normal(skill: Skill, look: SkillLook): Row[] {
  return active(skill, look, strike('foe', 100)).map(row => ({ ...row, type: SkillKind.Normal, cost: 0 }));
}

/** Strengthens its owner in every fight. */
export function passive(skill: Skill, first: Boosts): Row[] {
  return levelsOf(skill, grown => {
    const boosts = Object.fromEntries(Object.entries(first).map(([key, percent]) => [key, grown(percent)]));
    return { type: SkillKind.Passive, boosts, des: boostsInWords(boosts) };
  });
}

/** Strengthens its owner's whole side, once however many of them have it. */
export function sidePassive(skill: Skill, first: Boosts): Row[] {
  return passive(skill, first).map(({ boosts, des, ...row }) => ({
    ...row,
    sideBoosts: boosts,
    des: `全体上阵角色${des}`,
  }));
}

function levelsOf(
  { id, name, icon, levels = 1, growth = 0.2, awakeDes }: Skill,
  rules: (grown: (percent: number) => number) => Pick<Row, 'type' | 'des'> & Partial<Row>,
): Row[] {
  return range(1, levels).map(level => ({
    id: id + level - 1,
    name,
    level,
    same: levels > 1 ? id : undefined,
    icon: `icon/skill/Icon_${icon}`,
    awakeDes: level > 1 ? awakeDes : undefined,
    ...rules(percent => Math.round(10 * percent * (1 + (level - 1) * growth)) / 10),
  }));
}
