/** Sent on `GodWeaponService`. */
export const GodWeaponEventNames = {
  WeaponUpgrade: 'GodWeaponEventNames.WeaponUpgrade',
  SkillUpgrade: 'GodWeaponEventNames.SkillUpgrade',
  WeaponTabSelectChange: 'GodWeaponEventNames.WeaponTabSelectChange',
} as const;
