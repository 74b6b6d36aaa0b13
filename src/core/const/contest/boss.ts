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

/** The kinds that are fought on a field, among other players. */
export const FIELD_KINDS = [BossType.WorldBoss, BossType.MingYuBoss, BossType.ShenYuBoss] as const;
export type FieldKind = (typeof FIELD_KINDS)[number];

export enum BossFunction {
  Vip = 11,
  World = 7100021,
  Mingyu = 7100022,
  Lingxiao = 7100023,
  Shenjing = 7100024,
}

export const BOSS_NPC: Record<FieldKind, number> = {
  [BossType.WorldBoss]: 11002,
  [BossType.MingYuBoss]: 11003,
  [BossType.ShenYuBoss]: 11004,
};

/** The kind of task that counts fights against a mingyu boss, whoever kills it. */
export const MINGYU_FIGHT = 71002;

/** Where a VIP boss is fought by a player who comes from the city. */
export const VAULT_MAP = 13200;

/** The badge on a drop. */
export enum DropMark {
  None = 0,
  Kill = 1,
  Sure = 2,
  /** For holders of the supreme card. */
  Multiplied = 3,
}

export enum BossRefusal {
  BossIsDown = 7101,
  Shielded = 7102,
  PlayerIsDown = 7103,
  PlayerIsAlive = 7104,
  NotOnTheField = 7105,
  RivalIsGone = 7106,
  RivalIsDown = 7107,
}

/** The mail that brings the spoils to whoever has left the field, and the line that tells of a kill. */
export const BOSS_SPOILS_MAIL = 710002000;
export const BOSS_SLAIN_LINE = 710002001;

/** The three series of shenyu bosses. */
export enum BossSeriesType {
  LinXiaoBoss = 1,
  ShenJingBoss = 2,
  ShenYuanBoss = 3,
}
