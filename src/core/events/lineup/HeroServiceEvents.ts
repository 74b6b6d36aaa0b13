import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';

/** The heroes that were picked for one cost slot of a recipe. */
export interface HeroSelection {
  uids: number[];
  index: number;
}

/** Sent on `HeroService`. */
export const HeroServiceEvents = {
  HeroMaterialUpdate: 'HeroServiceEvents.HeroMaterialUpdate',
  HeroTalentUpGradeEvent: 'HeroServiceEvents.HeroTalentUpGradeEvent',
  HeroTalentReset: 'HeroServiceEvents.HeroTalentReset',
  /** With the id of the new form, if the reply names one. */
  HeroMixEvent: eventName<number | undefined>('HeroServiceEvents.HeroMixEvent'),
  HeroUpGradeEvent: 'HeroServiceEvents.HeroUpGradeEvent',
  HeroSelectEvent: eventName<HeroSelection>('HeroServiceEvents.HeroSelectEvent'),
  HeroDecomposeEvent: eventName<{ awards: readonly ItemRef[] }>('HeroServiceEvents.HeroDecomposeEvent'),
  /** With the id of the new form. */
  HeroAwakeEvent: eventName<number>('HeroServiceEvents.HeroAwakeEvent'),
  HeroJibanActiviteEvent: 'HeroServiceEvents.HeroJibanActiviteEvent',
  HeroRebronEvent: eventName<readonly ItemRef[]>('HeroServiceEvents.HeroRebronEvent'),
  HeroFusionMergeEvent: eventName<readonly ItemRef[]>('HeroServiceEvents.HeroFusionMergeEvent'),
} as const;
