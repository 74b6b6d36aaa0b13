/** The tabs of the sect window. */
export enum SectTab {
  Hall = 0,
  Members = 1,
  Guard = 2,
  List = 3,
}

/** The doors of its hall, as the guide counts them. */
export enum SectHouse {
  Party = 0,
  Beasts = 1,
  Shop = 2,
  Treasury = 3,
  Escort = 4,
  Tasks = 5,
}

/** Rows of cfgFunOpen. */
export enum SectFunction {
  Sect = 8100011,
  Beasts = 8100013,
}

/** Rows of cfgRuleTips. */
export enum SectRule {
  Guard = 1008,
  Tasks = 1009,
  Treasury = 1010,
}

/** A row of cfgMail. */
export const SECT_DISMISSED_MAIL = 5;

export enum SectRefusal {
  NoSect = 8101,
  AlreadyInSect = 8102,
  Gone = 8103,
  Full = 8104,
  TooWeak = 8105,
  NoneFits = 8106,
  NotAMember = 8107,
  NoSeat = 8108,
  MasterStays = 8109,
  NoWealth = 8110,
  BadFlagName = 8111,
  BoxGone = 8112,
  SystemBox = 8113,
  TooManyTasks = 8114,
  NothingToRefresh = 8115,
  SameSect = 8116,
}

/** The ids of the guard event. */
export const GUARD = { activity: 10501, map: 17001, npc: 15001 };

export const SECT_FLAGS = [1, 2, 3, 4];
export const LONGEST_SECT_NOTICE = 100;
/** A sect's `applyPower` counts in these. */
export const APPLY_POWER_UNIT = 10_000;
export const HIGHEST_APPLY_POWER = 9999;
/** Above it the treasury of a system sect stays shut. */
export const SYSTEM_BOX_LEVEL = 60;

/** The first id of each series of treasury boxes that bosses leave, and the level of its boss; both rise box by box. */
export const BOSS_BOXES = {
  mingyu: { id: 10001, level: 50 },
  lingxiao: { id: 11001, level: 60 },
  shenjing: { id: 12001, level: 100 },
};
export const BOSS_BOXES_A_SERIES = 15;
export const LEVELS_A_BOSS_BOX = 10;
/** The boxes from this id on come with a payment. */
export const FIRST_GIFT_BOX = 20001;
