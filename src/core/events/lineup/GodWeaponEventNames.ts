import { eventName } from '../../GameEvent';

/** Sent on `GodWeaponService`. */
export const GodWeaponEventNames = {
  /** Tells whether the level rose. */
  WeaponUpgrade: eventName<boolean>('GodWeaponEventNames.WeaponUpgrade'),
  SkillUpgrade: 'GodWeaponEventNames.SkillUpgrade',
  WeaponTabSelectChange: 'GodWeaponEventNames.WeaponTabSelectChange',
} as const;
