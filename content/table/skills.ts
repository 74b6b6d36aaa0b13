import { range } from './amounts';
import type { RawRows } from './defineTables';

export enum SkillKind {
  Active = 1,
  Passive = 2,
  Normal = 4,
}

export interface SkillFamily {
  /** The id of level 1; each further level counts on by one. */
  id: number;
  name: string;
  kind: SkillKind;
  icon: number;
  describe(level: number): string;
}

/** The rows of a skill's levels, from 1 up. */
export function skillLevels(
  { id, name, kind, icon, describe }: SkillFamily,
  top = 1,
): RawRows['cfgSkills'][] {
  return range(1, top).map(level => ({
    id: id + level - 1,
    name,
    type: kind,
    level,
    same: top > 1 ? id : undefined,
    icon: `icon/skill/Icon_${icon}`,
    des: describe(level),
    awakeDes: level > 1 ? '觉醒后解锁' : undefined,
  }));
}

/** Describes a skill by a text whose "#" is a percentage that rises by a fifth of its first value with each level. */
export function rising(text: string, percent: number): (level: number) => string {
  return level => text.replace('#', `${Math.round(percent * (1 + (level - 1) / 5))}%`);
}
