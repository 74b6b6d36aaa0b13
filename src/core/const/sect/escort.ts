import { type ItemRef, MaterialType, ResourceId } from '../items';

/** The escort's rows in the tables that many fill. */
export const ESCORT = {
  rule: 1013,
  helpLine: 100701,
  topCarLine: 100702,
  helpedLine: 100703,
  seizedMail: 81001201,
};

/** Rows of cfgEscortReport. */
export enum EscortReportId {
  Started = 100001,
  Robbed = 100002,
  Arrived = 100003,
}

export enum EscortLogType {
  /** The player robbed a car. */
  Snatch = 1,
  /** The player's car was robbed. */
  Snatched = 2,
}

export enum EscortRefusal {
  OnTheRoad = 8151,
  NotArrived = 8152,
  CarGone = 8153,
  Robbed = 8154,
  Guarded = 8155,
  SameSect = 8156,
  Seized = 8157,
  Forgotten = 8158,
  JustCalled = 8159,
  NotAMate = 8160,
}

/** What a member gets who takes back a sect mate's loss. */
export const HELPER_THANKS: ItemRef = { t: MaterialType.Resource, id: ResourceId.SectDevote, n: 10 };

/** How a report is set, for measuring and drawing alike. */
export const REPORT_TEXT = { width: 510, fontSize: 20, bold: true, leading: 4 };
