/** Sent on `HeroService`. */
export const HeroServiceEvents = {
  HeroMaterialUpdate: 'HeroServiceEvents.HeroMaterialUpdate',
  HeroTalentUpGradeEvent: 'HeroServiceEvents.HeroTalentUpGradeEvent',
  HeroTalentReset: 'HeroServiceEvents.HeroTalentReset',
  HeroMixEvent: 'HeroServiceEvents.HeroMixEvent',
  HeroUpGradeEvent: 'HeroServiceEvents.HeroUpGradeEvent',
  HeroSelectEvent: 'HeroServiceEvents.HeroSelectEvent',
  HeroDecomposeEvent: 'HeroServiceEvents.HeroDecomposeEvent',
  HeroAwakeEvent: 'HeroServiceEvents.HeroAwakeEvent',
  HeroJibanActiviteEvent: 'HeroServiceEvents.HeroJibanActiviteEvent',
  HeroRebronEvent: 'HeroServiceEvents.HeroRebronEvent',
  HeroFusionMergeEvent: 'HeroServiceEvents.HeroFusionMergeEvent',
} as const;
