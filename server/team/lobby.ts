/** The teams of the team dungeon: who is in which, who looks at which copy, and what each of them is told. */
import { TEAM_SIZE } from '@/core/const/adventure/teamdungeon';
import { msgTeamdungeon } from '@/generated/messages';
import type { Role } from '../kit/Role';
import { roleState, type Server, serverState } from '../kit/state';

export interface Team {
  teamUid: number;
  dungeonId: number;
  /** The leader first. */
  uids: string[];
  /** When somebody last came or went. */
  since: number;
}

/** `watching` has the copy that each player asked for last. */
export const lobby = serverState('teams', () => ({
  teams: [] as Team[],
  lastUid: 0,
  watching: {} as Record<string, number>,
}));

export const clears = roleState('teamdungeon', () => ({ passIds: [] as number[] }));

export function teamOf(role: Role): Team | undefined {
  return lobby(role).teams.find(team => team.uids.includes(role.uid));
}

export function membersOf({ turn }: Server, team: Team): Role[] {
  return team.uids.map(uid => turn.role(uid)!);
}

export function hasPlayers(server: Server, team: Team): boolean {
  return membersOf(server, team).some(member => !member.robot);
}

export function openTeams(server: Server, dungeonId: number): Team[] {
  return lobby(server).teams.filter(team => team.dungeonId === dungeonId && team.uids.length < TEAM_SIZE);
}

export function recordOf(role: Role, dungeonId: number) {
  return { teams: openTeams(role, dungeonId), team: teamOf(role), passIds: clears(role).passIds };
}

export function foundTeam(server: Server, dungeonId: number, uids: string[]): Team {
  const team = { teamUid: ++lobby(server).lastUid, dungeonId, uids, since: server.turn.now };
  lobby(server).teams.push(team);
  return team;
}

export function admit(role: Role, team: Team): void {
  team.uids.push(role.uid);
  team.since = role.now;
  tellOf(role, team);
}

/** The next in line leads. Robots whom the last player has left go their ways. */
export function dismiss(role: Role, team: Team): void {
  team.uids = team.uids.filter(uid => uid !== role.uid);
  team.since = role.now;
  if (!hasPlayers(role, team)) disband(role, team);
  role.push(msgTeamdungeon.SCTeamdungeonQuit);
  tellOf(role, team);
}

export function disband(server: Server, team: Team): void {
  lobby(server).teams = lobby(server).teams.filter(other => other !== team);
}

/** Tells the members, and those who look at the team's copy. */
export function tellOf(server: Server, { dungeonId, uids }: Team): void {
  for (const player of server.turn.onlinePlayers(server.sid)) {
    if (uids.includes(player.uid) || lobby(server).watching[player.uid] === dungeonId)
      player.push(msgTeamdungeon.SCTeamdungeonChange, recordOf(player, dungeonId));
  }
}
