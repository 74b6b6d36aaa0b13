import type { Containers } from '@/config/Containers';
import type { SkillDefine } from '@/config/rows/battle';
import type { BASE_AND_SPEED_KEYS, PropertyKey } from '@/config/rows/properties';
import { type Boosts, type SkillEffectId, SkillKind, type StateRule } from '@/config/rows/skillRules';
import { BattleCamp } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { type Fighter, PLACES_A_ROW, PLACES_A_SIDE } from './Fighter';

type Skill = SkillDefine['cfgData'];
type Base = (typeof BASE_AND_SPEED_KEYS)[number];

/** A state that lies on a fighter. */
export interface Buff {
  uid: number;
  effect: SkillEffectId;
  rule: StateRule;
  from: Combatant;
  /** A percentage where it changes a property, else points of life. */
  amount: number;
  turnsLeft: number;
}

/** Properties that are rates count in thousandths of a percent. */
const WHOLE_RATE = 100_000;
/** No curse takes more of a property than this leaves. */
const LEAST_SHARE = 0.1;

/** A fighter for the length of one fight. */
export class Combatant {
  readonly uid: number;
  readonly hpmax: number;
  readonly attack: Skill;
  /** The next to be cast stands first. */
  readonly arts: Skill[];
  buffs: Buff[] = [];
  hp: number;
  energy = 0;
  /** How far it has come on the run bar. */
  dist = 0;
  /** The life that it has taken from its foes. */
  dealt = 0;
  hasRevived = false;
  readonly #boosts: Boosts[];

  constructor(
    readonly fighter: Fighter,
    readonly camp: BattleCamp,
    readonly place: number,
    sideBoosts: Boosts[],
    tables: Containers,
  ) {
    const skills = skillsOf(tables, fighter.skills);
    const isNormal = ({ type }: Skill) => type === SkillKind.Normal;
    this.uid = camp === BattleCamp.Attacker ? place : place + PLACES_A_SIDE;
    this.attack =
      skills.find(isNormal) ?? tables.battleContainer.skillMap.first({ type: SkillKind.Normal })!.cfgData;
    this.arts = skills.filter(({ type, deeds }) => type === SkillKind.Active && deeds);
    this.#boosts = [...skills.flatMap(skill => skill.boosts ?? []), ...sideBoosts, ...(fighter.boosts ?? [])];
    this.hpmax = this.value('hpmax');
    this.hp = Math.max(1, Math.round(this.hpmax * Math.min(1, fighter.life ?? 1)));
  }

  get isAlive(): boolean {
    return this.hp > 0;
  }

  get isInFront(): boolean {
    return this.place <= PLACES_A_ROW;
  }

  get life(): number {
    return this.hp / this.hpmax;
  }

  get speed(): number {
    return this.isAlive ? this.value('speed') : 0;
  }

  /** Life, attack, defence or speed as it is now: a whole number from 1. */
  value(key: Base): number {
    const share = Math.max(LEAST_SHARE, 1 + this.#boost(key));
    return Math.max(1, Math.round((this.fighter.prop[key] ?? 0) * share));
  }

  /** Any other property, or a knack, as it is now: 1 is a hundred percent. */
  rate(key: Exclude<keyof Boosts, Base>): number {
    return (this.fighter.prop[key as PropertyKey] ?? 0) / WHOLE_RATE + this.#boost(key);
  }

  isBarredFrom(what: StateRule['forbids']): boolean {
    return this.buffs.some(({ rule }) => rule.forbids === what);
  }

  gainEnergy(amount: number): void {
    this.energy = Math.max(0, Math.min(GameConst.common_max_fire, Math.round(this.energy + amount)));
  }

  /** Returns the uids of the buffs that ended. */
  endBuffs(isOver: (buff: Buff) => boolean): number[] {
    const ended = this.buffs.filter(isOver);
    this.buffs = this.buffs.filter(buff => !ended.includes(buff));
    return ended.map(({ uid }) => uid);
  }

  #boost(key: keyof Boosts): number {
    let percent = 0;
    for (const boosts of this.#boosts) percent += boosts[key] ?? 0;
    for (const { rule, amount } of this.buffs) {
      if (rule.raises === key) percent += amount;
      if (rule.lowers === key) percent -= amount;
    }
    return percent / 100;
  }
}

/** The rows of skills, each once. */
export function skillsOf(tables: Containers, ids: readonly number[]): Skill[] {
  return [...new Set(ids)].flatMap(id => tables.battleContainer.getSkillDefine(id)?.cfgData ?? []);
}
