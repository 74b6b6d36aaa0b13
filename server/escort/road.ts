/** The escort road of a server: who is on it, and what is reported of it. */
import type { EscortDefine } from '@/config/rows/sect';
import { ActType } from '@/core/const/activity/activity';
import { EscortReportId } from '@/core/const/sect/escort';
import { msgEscort } from '@/generated/messages';
import { ActivityKind } from '../activities/ActivityKind';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { passingState, type Server, serverState } from '../kit/state';
import { requireSect } from '../ledger/sect/sects';

export interface Run {
  /** The car's quality. */
  id: number;
  carUid: number;
  endTime: number;
  sectUid: string;
  beRob: boolean;
  /** When a robot will try to rob it. */
  raidTime?: number;
  hasArrived?: boolean;
}

interface Report {
  id: EscortReportId;
  params: string[];
  time?: number;
}

export const MOST_REPORTS = 20;

export const ESCORT_ACTIVITY = 10401;
export const escortHours = new ActivityKind(ActType.ActType5);

export const road = serverState('escortRoad', () => ({
  /** By owner; a player's stays until he has claimed it. */
  runs: {} as Record<string, Run>,
  reports: [] as Report[],
  lastCarUid: 0,
  /** The last turn in which a robot set out. */
  lastTurn: 0,
}));

/** The players whose clients have asked for the road, and so hear its reports. */
export const watchers = passingState(() => new Set<string>());

export function carRow({ turn }: Server, quality: number): EscortDefine {
  return turn.world.tables.sectContainer.getEscortDefine(quality)!;
}

export function runOfOwner(owner: Role): Run | undefined {
  return road(owner).runs[owner.uid];
}

export function setOut(owner: Role, quality: number, startTime = owner.now): Run {
  const run = {
    id: quality,
    carUid: ++road(owner).lastCarUid,
    endTime: startTime + carRow(owner, quality).cfgData.time * 1000,
    sectUid: requireSect(owner).uid,
    beRob: false,
  };
  road(owner).runs[owner.uid] = run;
  report(owner, { id: EscortReportId.Started, params: [owner.nick, String(quality)] });
  return run;
}

export function arrive(owner: Role, run: Run): void {
  run.hasArrived = true;
  if (!run.beRob) report(owner, { id: EscortReportId.Arrived, params: [owner.nick] });
  if (owner.robot) delete road(owner).runs[owner.uid];
}

export function report(server: Server, entry: Report): void {
  pushCapped(road(server).reports, entry, MOST_REPORTS);
  for (const player of server.turn.onlinePlayers(server.sid)) {
    if (watchers(server.turn).has(player.uid)) player.push(msgEscort.SCEscortReport, { report: entry });
  }
}
