/** Also the keys of the boss reminders in client data. */
export enum BossType {
  VipBoss = 0,
  WorldBoss = 1,
  MingYuBoss = 2,
  ShenYuBoss = 3,
  SectBoss = 4,
  /** The boss of the sect war. */
  JZLXBoss = 5,
}

/** The three series of shenyu bosses. */
export enum BossSeriesType {
  LinXiaoBoss = 1,
  ShenJingBoss = 2,
  ShenYuanBoss = 3,
}

export enum EscortLogType {
  /** The player robbed a car. */
  Snatch = 1,
  /** The player's car was robbed. */
  Snatched = 2,
}

export enum SpecialTitleId {
  /** Automatic fighting in havoc-in-heaven goes for its holder first. */
  JCTZ = 110001,
  SJGR = 100001,
  ZLDR = 100002,
}
