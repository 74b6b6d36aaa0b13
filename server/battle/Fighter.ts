import type { Properties } from '@/config/rows/properties';
import type { Boosts } from '@/config/rows/skillRules';
import type { msgBattle } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';

export type Battle = Fields<msgBattle.Battle>;

type Look = 'cid' | 'itemType' | 'nick' | 'scale' | 'dialogueIds' | 'spiritId' | `${string}Skin`;

/** One who steps into a fight, as plain data: it can be kept in a state and changed by spreading. */
export interface Fighter {
  /** What the record shows of it. */
  unit: Pick<Fields<msgBattle.Unit>, Extract<keyof msgBattle.Unit, Look>> & { cid: number };
  kind: 'lead' | 'partner' | 'pet' | 'monster';
  /** Where it likes to stand: 1 to 5 in front, 6 to 10 behind. No two of one line-up like the same. */
  place: number;
  prop: Properties;
  /** Of any kind; those without a row do nothing. */
  skills: number[];
  /** What the mode gives or takes, like a blessing. */
  boosts?: Boosts[];
  /** The share of its life that it brings along; all of it when not given. With none it stays out of the fight. */
  life?: number;
}

export const PLACES_A_SIDE = 10;
export const PLACES_A_ROW = 5;

/** From the middle outwards. */
export const FRONT_ROW = [3, 2, 4, 1, 5];
export const BACK_ROW = [8, 7, 9, 6, 10];

/** The same fighters with a modifier, which may be negative. */
export function boosted(fighters: readonly Fighter[], boosts: Boosts): Fighter[] {
  return fighters.map(fighter => ({ ...fighter, boosts: [...(fighter.boosts ?? []), boosts] }));
}
