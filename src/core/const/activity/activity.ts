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

export const [CAPTURE_FUNCTION, GHOST_FUNCTION] = [20021, 20022];
/** A ghost's star is the id of its row. */
export const FULL_STAR = 6;

/** The mail that brings the star tower's last reward. */
export const TOWER_CHAMPION_MAIL = 802001000;

/** Brings what was earned in an activity and not claimed before its end, or that of its round. */
export const UNCLAIMED_MAIL = 802001001;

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
  /** Demon catching. */
  ActType1 = 1,
  /** Ghost catching. */
  ActType2 = 2,
  /** The monster siege. */
  ActType3 = 3,
  /** Havoc in heaven. */
  ActType4 = 4,
  /** The escort. */
  ActType5 = 5,
  /** The sect's guard. */
  ActType6 = 6,
  /** The first charge. */
  ActType7 = 7,
  /** The soaring pass. */
  ActType8 = 8,
  /** The soaring pass, later edition. */
  ActType9 = 9,
  /** The sect boss. */
  ActType10 = 10,
  /** Daily sign-in. */
  ActType11 = 11,
  /** Seven-day login. */
  ActType12 = 12,
  /** Level gifts. */
  ActType13 = 13,
  /** Daily deals. */
  ActType14 = 14,
  /** Treasure hunt. */
  ActType15 = 15,
  /** Rewards for summons. */
  ActType16 = 16,
  /** Limited buys on a new server. */
  ActType17 = 17,
  /** Rewards of the star tower. */
  ActType18 = 18,
  /** The fund. */
  ActType19 = 19,
  /** First kills of the mingyu bosses. */
  ActType20 = 20,
  /** The goddess's tasks. */
  ActType21 = 21,
  /** Value packs. */
  ActType22 = 22,
  /** The money tree. */
  ActType23 = 23,
  /** Tasks of glory. */
  ActType24 = 24,
  /** Rebates by days of recharging. */
  ActType25 = 25,
  /** Investments. */
  ActType26 = 26,
  /** Limited-time gifts. */
  ActType27 = 27,
  /** One-diamond gifts. */
  ActType28 = 28,
  /** Previews of events. */
  ActType29 = 29,
  /** Rebates by the sum recharged. */
  ActType30 = 30,
  /** Weekend carnival. */
  ActType31 = 31,
  /** Invitations. */
  ActType32 = 32,
  /** Festive wishes. */
  ActType33 = 33,
  /** The custom gift. */
  ActType34 = 34,
  /** The opening feast. */
  ActType35 = 35,
  /** The fortune cat. */
  ActType36 = 36,
  /** The ingot pack. */
  ActType37 = 37,
  /** Limited season: logins. */
  ActType38 = 38,
  /** Limited season: challenges. */
  ActType39 = 39,
  /** Limited season: offers. */
  ActType40 = 40,
  /** Limited season: exchange. */
  ActType41 = 41,
  /** Limited season: recharges. */
  ActType42 = 42,
  /** Limited season: treasure hunts. */
  ActType43 = 43,
  /** Flash sales. */
  ActType44 = 44,
  /** Discount shop. */
  ActType45 = 45,
  /** Adding the game to the desktop, and subscribing. */
  ActTypePromotion = 46,
}
