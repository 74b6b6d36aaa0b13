import { LocationIds } from '../LocationIds';

export const TEAM_FUNCTION = 5;
export const TEAM_WINDOW = LocationIds.Teamdungeon.TeamdungeonMainView;
export const TEAM_SIZE = 3;

/** The chat line with which a new team calls for members. */
export const TEAM_CALL = 100401;

export enum TeamRefusal {
  NoTeam = 3001,
  Full = 3002,
  InTeam = 3003,
  NotInTeam = 3004,
  NotLeader = 3005,
}
