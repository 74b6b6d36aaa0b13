/*
 * Lets players gather in teams for a dungeon copy and sends the team to fight when its leader
 * asks. The lobby holds the teams and, by uid, the copy that a player is watching; creating and
 * joining pass the same entry check, which also sets what is watched. Players leave by request, by
 * logging out, or on a tick that finds them offline, and the tick then moves the robots as well.
 */
import { TEAM_CALL, TEAM_FUNCTION, TEAM_SIZE, TeamRefusal } from '@/core/const/adventure/teamdungeon';
import { TimesId } from '@/core/const/TimesId';
import { msgChat, msgTeamdungeon } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { levelOf } from '../../ledger/level';
import { announce } from '../../ledger/social/chat';
import { timesLeft } from '../../ledger/times';
import {
  admit,
  clears,
  dismiss,
  foundTeam,
  hasPlayers,
  lobby,
  openTeams,
  recordOf,
  type Team,
  teamOf,
  tellOf,
} from '../../team/lobby';
import { raid } from '../../team/raid';
import { gatherRobots, moveRobots } from '../../team/robots';

const RICH_CLEARED_UP_TO = 90;

/** The team dungeon: up to three fight a copy together, and each spends a try on it. */
export default feature({
  requests: [
    answer(msgTeamdungeon.CSTeamdungeonQuery, (role, { dungeonId }) => {
      // Called for its refusal alone: an unknown id must not get into the watching list.
      copyOf(role, dungeonId);
      lobby(role).watching[role.uid] = dungeonId;
      gatherRobots(role, dungeonId);
      return recordOf(role, dungeonId);
    }),

    answer(msgTeamdungeon.CSTeamdungeonCreate, (role, { dungeonId }) => {
      requireEntry(role, dungeonId);
      const team = foundTeam(role, dungeonId, [role.uid]);
      tellOf(role, team);
      announce(role, {
        id: TEAM_CALL,
        nick: role.nick,
        uid: role.uid,
        teamUid: team.teamUid,
        dungeonId,
        notice: msgChat.SCChatTeamdungeonNotify,
      });
    }),

    answer(msgTeamdungeon.CSTeamdungeonJoin, (role, { dungeonId, teamUid }) => {
      requireEntry(role, dungeonId);
      // A request without a teamUid takes the best open team. One with it searches the whole
      // lobby, where the team may be full, hence the size check that follows.
      const team = teamUid ? askedTeam(role, dungeonId, teamUid) : bestTeam(role, dungeonId);
      if (team.uids.length >= TEAM_SIZE) refuse(TeamRefusal.Full);
      admit(role, team);
    }),

    answer(msgTeamdungeon.CSTeamdungeonQuit, (role, { uid }) => {
      // With a uid the leader sends a member away; without one the player leaves, and having no
      // team is then no error.
      const team = uid ? ledTeam(role) : teamOf(role);
      if (uid && !team!.uids.includes(uid)) refuse(TeamRefusal.NotInTeam);
      if (team) dismiss(uid ? role.turn.role(uid)! : role, team);
      // A lost line has taken him out already, and his client has not heard of it.
      else role.push(msgTeamdungeon.SCTeamdungeonQuit);
    }),

    answer(msgTeamdungeon.CSTeamdungeonBattle, role => raid(role, ledTeam(role))),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    const copies = role.tables.teamdungeonContainer.getTeamDungeonMap().values();
    clears(role).passIds = copies.flatMap(({ cfgData }) =>
      cfgData.level <= RICH_CLEARED_UP_TO ? cfgData.id : [],
    );
  },

  onLogout: withdraw,

  onTick(turn) {
    // Takes a server once however many of its players are online; one with nobody online is left
    // out of this tick.
    for (const sid of new Set(turn.onlinePlayers().map(player => player.sid))) {
      const server = { turn, sid };
      // A world that was stopped has seen nobody log out.
      for (const uid of Object.keys(lobby(server).watching))
        if (!turn.role(uid)!.isOnline) withdraw(turn.role(uid)!);
      // Comes after the offline players are withdrawn, so the robots meet a lobby without them.
      moveRobots(server);
    }
  },
});

/**
 * Harmless to repeat: a role without a team or a watched copy changes nothing.
 */
function withdraw(role: Role): void {
  const team = teamOf(role);
  delete lobby(role).watching[role.uid];
  if (team) dismiss(role, team);
}

function copyOf(role: Role, dungeonId: number) {
  const copy = role.tables.teamdungeonContainer.getTeamDungeonMapById(dungeonId);
  return (copy ?? refuse(ResultCode.NotFound)).cfgData;
}

/** Who enters a team looks at its copy. */
function requireEntry(role: Role, dungeonId: number): void {
  // The checks come before the write, so a refused player is not listed as watching. The tries are
  // looked at here but not spent.
  const copy = copyOf(role, dungeonId);
  requireFunction(role, TEAM_FUNCTION);
  if (levelOf(role) < copy.level) refuse(ResultCode.LevelTooLow);
  if (timesLeft(role, TimesId.Teamdungeon) === 0) refuse(ResultCode.NoTimesLeft);
  if (teamOf(role)) refuse(TeamRefusal.InTeam);
  lobby(role).watching[role.uid] = dungeonId;
}

function askedTeam(role: Role, dungeonId: number, teamUid: number): Team {
  // Both ids must match, so a team of another copy counts as no team.
  const team = lobby(role).teams.find(other => other.teamUid === teamUid && other.dungeonId === dungeonId);
  return team ?? refuse(TeamRefusal.NoTeam);
}

/** People before robots, and then the fullest. */
function bestTeam(role: Role, dungeonId: number): Team {
  // With three seats a team of robots is worth 3 at most, while one player alone is worth 1 + 3 =
  // 4 and so goes first.
  const worth = (team: Team) => team.uids.length + (hasPlayers(role, team) ? TEAM_SIZE : 0);
  return openTeams(role, dungeonId).sort((a, b) => worth(b) - worth(a))[0] ?? refuse(TeamRefusal.NoTeam);
}

function ledTeam(role: Role): Team {
  const team = teamOf(role) ?? refuse(TeamRefusal.NotInTeam);
  // The first uid is the leader; Create founds the team with its founder in that place.
  return team.uids[0] === role.uid ? team : refuse(TeamRefusal.NotLeader);
}
