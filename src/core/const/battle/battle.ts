export enum BattleRequestState {
  None = 0,
  Reqest = 1,
  BattleIng = 2,
}

/** Where a battle comes from. */
export enum BattleType {
  None = 0,
  MainCopy = 1,
  /** The dragon palace. */
  Treasure = 2,
  West = 3,
  TongTianTower = 4,
  /** The star tower. */
  StartTower = 5,
  /** A field battle. */
  YeZhan = 6,
  Arena = 7,
  Soaring = 8,
}

export enum BattleCamp {
  Attacker = 0,
  Definder = 1,
}

export enum BattleResult {
  Lose = 0,
  Win = 1,
}

export enum BattleElementType {
  Player = 1,
  Partner = 2,
}

/** The two legs of an attack: out to the target, and back. */
export enum AttackPhase {
  Attak = 0,
  Back = 1,
}

/** The kind of a damage label. */
export enum HurtType {
  Nomal = 0,
  Crit = 1,
  Crit2 = 2,
  Cure = 3,
  Miss = 4,
}

export enum BattleResultViewType {
  /** Challenge succeeded. */
  TiaoZhanChengGong = 0,
}

/** The title of the get-hero view. */
export enum GetHeroViewType {
  /** Capture succeeded. */
  ZhuBuChengGong = 0,
  /** A pet obtained. */
  ChongWuHuode = 1,
  /** A partner obtained. */
  HuoBanHuode = 2,
}

export enum CatchType {
  Hero = 0,
  Pet = 1,
}

/** Rows of the rule tips that code names. */
export enum RuleTipsId {
  Treasure = 1001,
  West = 1006,
}
