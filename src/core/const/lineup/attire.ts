/** The tabs of the attire window. */
export enum AttireTab {
  Title = 0,
  Weapon = 1,
  Fashion = 2,
  Suit = 3,
  Resolve = 4,
}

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

export enum SpecialTitleId {
  /** The champion's: the havoc in heaven's automatic fight goes for him first. */
  JCTZ = 110001,
  SJGR = 100001,
  ZLDR = 100002,
}

/** The `stype` of a fragment. */
export enum FragmentKind {
  Weapon = 1,
  Clothes = 2,
}
