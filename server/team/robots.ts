/** Robots keep teams open where somebody looks, fill those of players, and start the ones that they lead. */
import { TEAM_SIZE } from '@/core/const/adventure/teamdungeon';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import type { Server } from '../kit/state';
import {
  admit,
  disband,
  foundTeam,
  hasPlayers,
  lobby,
  membersOf,
  openTeams,
  type Team,
  teamOf,
  tellOf,
} from './lobby';
import { raid } from './raid';

/** Long enough for a person to answer the call first, and twice over before the leader's own countdown ends. */
const JOIN_MS = 4000;
const START_MS = 2000;
/** The members of the teams that robots keep open. */
const ROBOT_TEAMS = [2, 1, 1];
/** Those of the right level are preferred; beyond the robots' own, the strongest go. */
const CANDIDATES = 12;

/** Returns the teams that are new. */
export function gatherRobots(server: Server, dungeonId: number): Team[] {
  const standing = openTeams(server, dungeonId).filter(team => !hasPlayers(server, team));
  return ROBOT_TEAMS.slice(0, Math.max(0, ROBOT_TEAMS.length - standing.length)).flatMap(size => {
    const uids = idleRobots(server, dungeonId)
      .slice(0, size)
      .map(robot => robot.uid);
    return uids.length === size ? foundTeam(server, dungeonId, uids) : [];
  });
}

/** A second passes. */
export function moveRobots(server: Server): void {
  const watched = new Set(Object.values(lobby(server).watching));
  for (const team of lobby(server).teams) {
    if (hasPlayers(server, team)) attend(server, team);
    else if (!watched.has(team.dungeonId)) disband(server, team);
  }
  for (const dungeonId of watched) {
    const [founded] = gatherRobots(server, dungeonId);
    if (founded) tellOf(server, founded);
  }
}

function attend(server: Server, team: Team): void {
  const waited = server.turn.now - team.since;
  if (team.uids.length === TEAM_SIZE) {
    if (waited >= START_MS && membersOf(server, team)[0].robot) raid(server, team);
  } else if (waited >= JOIN_MS) {
    const robot = pick(idleRobots(server, team.dungeonId));
    if (robot) admit(robot, team);
  }
}

function idleRobots({ turn, sid }: Server, dungeonId: number): Role[] {
  const { level } = turn.world.tables.teamdungeonContainer.getTeamDungeonMapById(dungeonId)!.cfgData;
  const idle = turn.robots(sid).filter(robot => !teamOf(robot));
  const ableCount = idle.filter(robot => robot.card.level! >= level).length;
  const end = Math.max(ableCount, CANDIDATES);
  return idle.slice(end - CANDIDATES, end).sort(() => Math.random() - 0.5);
}
