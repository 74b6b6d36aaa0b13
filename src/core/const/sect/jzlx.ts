/** The function that the preview names; its level is that of the war. */
export const SECT_WAR_FUNCTION = 8100012;

export const WAR_RULES = 1022;

/** The shop window's tab that takes the war's merit. */
export const WAR_SHOP_TAB = 7;

export const RAID_MAP = 21201;

/** How high the log's window draws the heading of a day and each line, with its flag and seal. */
export const LOG_LAYOUT = { head: 62, line: 64, gap: 0 };

/** The rows of cfgNpc that stand on the war's maps. */
export enum WarNpc {
  Monster = 19001,
  Guard = 19002,
  Boss = 19003,
}

/** The rows of cfgJZLXNotice. */
export enum WarLog {
  CityBegun = 1,
  CityMissed = 2,
  CityTaken = 3,
  RaidLost = 4,
  RaidWon = 5,
  RaidBegun = 6,
  RaidRepelled = 7,
  Plundered = 8,
  BossSlain = 9,
  BossFled = 10,
  HallRaidBegun = 11,
  HallTaken = 12,
  HallRaidLost = 13,
}

/** The rows of cfgChat. */
export enum WarLine {
  Begun = 101101,
  CityTaken = 101102,
  Gathering = 101105,
  Raid = 101106,
  Boss = 101109,
  HallTaken = 101110,
  HallBattle = 101111,
  HallGathering = 101112,
  HallRaid = 101114,
}

export enum WarRefusal {
  OutOfHours = 8801,
  Gathering = 8802,
  OtherRaid = 8803,
  NoCityHeld = 8806,
  TooFewRaiders = 8807,
  Fought = 8808,
  PlunderedToday = 8809,
  NoRaidsLeft = 8810,
  RaidersBeaten = 8811,
  NoSignupNow = 8812,
  NoHallFight = 8813,
  Comrade = 8814,
}

export enum WarMail {
  Prosperity = 880001001,
  City = 880001002,
  Raid = 880001003,
  Boss = 880001004,
  Hall = 880001005,
  Victory = 880001006,
  Capture = 880001007,
}

/** The rewards that no row of the war's tables names. */
export enum WarReward {
  Raid = 35050001,
  Victory = 35050002,
}
