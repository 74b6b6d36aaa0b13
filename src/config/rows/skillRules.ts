import type { PropertyKey } from './properties';

/** The `type` of a skill row. */
export enum SkillKind {
  Active = 1,
  Passive = 2,
  Normal = 4,
}

/** The rows of cfgSkillEffects. From 101 on, the number less 100 is that of the sign and the word. */
export enum SkillEffectId {
  Strike = 1,
  Heal = 2,
  AttackUp = 101,
  AttackDown,
  DefenceUp,
  DefenceDown,
  SpeedUp,
  SpeedDown,
  CritUp,
  Shield,
  Renewal,
  Stun,
  Frozen,
  Burning,
  Poisoned,
  Silenced,
  Bleeding,
  Invincible,
  Combo,
  Counter,
  Leech,
  Revival,
  Dodge,
}

/** What a fighter can do beyond its properties. */
export type Knack = 'dodge' | 'pierce' | 'combo' | 'counter' | 'leech' | 'regen' | 'revive' | 'energy';

/** In percent: life, attack, defence and speed grow by that share of themselves, all else by that many points. */
export type Boosts = Partial<Record<PropertyKey | Knack, number>>;

/** Whom a deed is done to. `same` are those whom the deed before it reached. */
export type Aim =
  | 'foe'
  | 'weakestFoe'
  | 'twoFoes'
  | 'threeFoes'
  | 'frontRow'
  | 'backRow'
  | 'foes'
  | 'self'
  | 'lead'
  | 'weakestFriend'
  | 'friends'
  | 'same';

/** One thing that an active skill does: a strike, a healing, or a state that it lays on. */
export interface Deed {
  effect: SkillEffectId;
  aim: Aim;
  /** Of the actor's attack; for a state that changes a property, of that property. */
  percent?: number;
  /** A strike's damage comes in so many blows. */
  blows?: number;
  /** The percentage of defence that a strike ignores. */
  pierce?: number;
  /** In percent; certain when not given. */
  chance?: number;
  /** How many of its bearer's turns a state lasts. */
  turns?: number;
}

/** What a state does to its bearer. */
export interface StateRule {
  raises?: keyof Boosts;
  lowers?: keyof Boosts;
  eachTurn?: 'hurts' | 'heals';
  forbids?: 'turn' | 'skills' | 'damage';
  absorbs?: boolean;
}
