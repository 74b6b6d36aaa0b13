export enum AttireRefusal {
  TitleNotFound = 1501,
  TitleActivated,
  TitleNotActivatable,
  LookActivated = 5201,
  LookOfOtherSex,
  LookNotFound,
  LookAtTop,
  SuitActivated,
  SuitNotFound,
  LookNotActivated,
  SuitIncomplete,
}

/** The titles that events give to their winners. */
export enum TitleId {
  Champion = 110001,
  Darling,
  LordOfLingxiao,
  DNTGFirst,
  MonsterAttackFirst,
}

/** The `stype` of a fragment. */
export enum FragmentKind {
  Weapon = 1,
  Clothes = 2,
}
