export enum ActivityState {
  Close = 0,
  Open = 1,
  End = 2,
}

/** The `acttype` column of the daily activities. */
export enum DailyActId {
  /** Demon catching. */
  ZhuoYao = 1,
  /** Ghost catching. */
  ZhuoGuei = 2,
  /** Havoc in heaven. */
  DNTG = 3,
  Monsterattack = 4,
}

/** An activity's id. Some methods take it before the id of one of its rows and some after it; a swap doesn't compile. */
export type ActivityId = number & { of?: 'activities' };
/** The id of an activity's row, a day or a kind. */
export type WithinActivity = number & { of?: 'activity' };

/** The activity rows that code names. */
export enum ActId {
  Act1 = 10001,
  Act2 = 10002,
  Act3 = 10003,
  Act4 = 10004,
  Act5 = 10005,
  Act6 = 10006,
  Act7 = 10101,
  Act8 = 10201,
  Act9 = 10202,
  Act10 = 10203,
  Act11 = 10204,
  Act12 = 10301,
  Act13 = 10302,
  Act14 = 10303,
  Act15 = 10401,
  Act16 = 10501,
  /** The first recharge. */
  Act17 = 20001,
  Act18 = 20101,
  Act19 = 20102,
  Act20 = 20103,
  Act21 = 20104,
  Act21801 = 21801,
  ActShare = 24001,
  Act30006 = 30006,
}

/** Of the goddess's tasks, the one that is done by claiming that day of the seven-day login. */
export const NEXT_DAY_TASK = { id: 1002, day: 2 };

/** The deeds by which the lessons of the welfare pages count. */
export enum WelfareDeed {
  SevenDayClaim = 20301,
  LevelGiftClaim = 20401,
  HonourClaim = 21501,
}

export const GHOST_FUNCTION = 20022;
/** A ghost's star is the id of its row. */
export const FULL_STAR = 6;

/** The mail that brings the star tower's last reward. */
export const TOWER_CHAMPION_MAIL = 802001000;

/** The first charge has a gift for so many days. */
export const FIRST_CHARGE_DAYS = 3;

/** So many of the custom gift's rewards are chosen. */
export const CUSTOM_GIFT_CHOICES = 2;

/** The `reset` column of the daily deals. */
export enum DealReset {
  Day = 1,
  Week = 2,
  Month = 3,
}

/** The `type` column of the investment's rows. */
export enum Act26Plan {
  Enjoy = 1,
  Glory = 2,
}

/** The `type` column of the star tower's rewards. */
export enum Act18Prize {
  Floor = 1,
  Champion = 2,
}

/** The `type` column of activity rows. */
export enum ActType {
  ActType1 = 1,
  ActType2 = 2,
  ActType3 = 3,
  ActType4 = 4,
  ActType5 = 5,
  ActType6 = 6,
  ActType7 = 7,
  ActType8 = 8,
  ActType9 = 9,
  /** The sect boss. */
  ActType10 = 10,
  ActType11 = 11,
  ActType12 = 12,
  ActType13 = 13,
  ActType14 = 14,
  ActType15 = 15,
  ActType16 = 16,
  ActType17 = 17,
  ActType18 = 18,
  ActType19 = 19,
  ActType20 = 20,
  ActType21 = 21,
  ActType22 = 22,
  ActType23 = 23,
  ActType24 = 24,
  ActType25 = 25,
  ActType26 = 26,
  ActType27 = 27,
  ActType28 = 28,
  ActType29 = 29,
  ActType30 = 30,
  ActType31 = 31,
  ActType32 = 32,
  ActType33 = 33,
  ActType34 = 34,
  ActType35 = 35,
  ActType36 = 36,
  ActType37 = 37,
  ActType38 = 38,
  ActType39 = 39,
  ActType40 = 40,
  ActType41 = 41,
  ActType42 = 42,
  ActType43 = 43,
  ActType44 = 44,
  ActType45 = 45,
  ActTypePromotion = 46,
}
