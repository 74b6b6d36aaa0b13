/*
 * Fills the standings from which the knockout is drawn: players challenge drawn rivals for points,
 * and the best of both arenas are entered and given points unasked. Entrants and scores lie in the
 * edition that two servers share, while rivals, logs and flowers lie with each player. That
 * personal part is renewed only when it is looked at: `partOf` compares its week with the
 * edition's, so all access goes through it.
 */
import { KNOCKOUT_PLAYERS, WUDAOHUI_FUNCTION } from '@/core/const/contest/wudaohui';
import { MaterialType, ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgWudaohui } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ladderOf } from '../arena/ladder';
import { calendarDayOf } from '../kit/calendar';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState, type Server } from '../kit/state';
import { isFunctionOpen } from '../ledger/functions';
import { grant } from '../ledger/grant';
import { spendTimes } from '../ledger/times';
import { duel, MOST_LOGS } from './duels';
import { audienceOf, type Entrant, editionOf, enter, serversOfTeam, standingsBy, teamOf } from './edition';
import { payFlowers } from './prizes';

const POINTS = { win: 50, loss: 10 };
const RIVALS = 3;
const FIGHTS_A_DAY = 10;
const FLOWER_CHANCE = 0.3;

const freshPart = (monday: number) => ({
  monday,
  rivals: [] as string[],
  logs: [] as { attUid: string; defUid: string; winUid: string; reportId: number }[],
  flower: 0,
  flowerGotIds: [] as number[],
  todayFlower: 0,
  todayFlowerGotIds: [] as number[],
});
const stored = roleState('wudaohuiPart', () => freshPart(0));

/** What a player has done in this week's edition. */
export function partOf(role: Role) {
  const [own, { monday }] = [stored(role), editionOf(role)];
  if (own.monday === monday) return own;
  // `own` is handed over because the default would call `partOf` again, which still sees the old
  // week and would recurse without end. Both payments come before the reset, which wipes the
  // counts they need.
  beginDay(role, own);
  payFlowers(role, role.tables.wudaohuiContainer.flowerMap, own.flower, own.flowerGotIds);
  return Object.assign(own, freshPart(monday));
}

export function beginDay(role: Role, own = partOf(role)): void {
  payFlowers(role, role.tables.wudaohuiContainer.popularDailyMap, own.todayFlower, own.todayFlowerGotIds);
  Object.assign(own, { todayFlower: 0, todayFlowerGotIds: [] });
}

export function qualifyingOf(role: Role) {
  if (partOf(role).rivals.length === 0) drawRivals(role);
  const { rivals, logs } = partOf(role);
  // The standings leave out a score of 0, so rank and score are undefined then.
  const { rank, score } = standingsBy(role, 'score').find(({ uid }) => uid === role.uid) ?? {};
  const enemys = rivals.map(uid => ({ uid, score: POINTS.win }));
  return { teamId: teamOf(role), rank, score, enemys, logs: logs.toReversed() };
}

export function drawRivals(role: Role): void {
  const others = editionOf(role).entrants.filter(({ uid }) => uid !== role.uid);
  // Taking each drawn rival out of the filtered copy prevents doubles and leaves the edition's
  // entrants alone.
  const draw = () => others.splice(Math.floor(Math.random() * others.length), 1)[0].uid;
  partOf(role).rivals = Array.from({ length: Math.min(RIVALS, others.length) }, draw);
}

/** A player's own fight; the first enters him. */
export function challenge(role: Role, rivalIndex: number) {
  // Checked first, so that a wrong index costs no attempt.
  const defUid = partOf(role).rivals[rivalIndex] ?? refuse(ResultCode.NotFound);
  spendTimes(role, TimesId.WudaohuiFree);
  // Must come before the duel, whose buff reads the entrant's popularity; a newcomer's starting
  // admirers thus count at once.
  const entrant = enter(role);
  const { battle, isWon, log } = duel(role, role.turn.role(defUid)!, 'qualifying');
  count(entrant, 1, Number(isWon));
  entrant.ownDay = calendarDayOf(role.now);
  pushCapped(partOf(role).logs, { ...log, attUid: role.uid, defUid }, MOST_LOGS);
  if (Math.random() < FLOWER_CHANCE) grant(role, [{ t: MaterialType.Props, id: ResourceId.Flower, n: 1 }]);
  drawRivals(role);
  return battle;
}

/** The best of both arenas are entered unasked. */
export function enterArenasBest(server: Server): void {
  for (const { role } of arenasBest(server)) enter(role);
  tellQualifying(server);
}

/** Gives those of them who have not fought on this day its points: the better the arena rank, the more wins. */
export function fightForArenasBest(server: Server, time: number): void {
  for (const { role, rank } of arenasBest(server)) {
    const entrant = enter(role);
    // The step's due time decides the day, not the clock, since a missed step may run late. Rank 5
    // gets 10 - 2 = 8 wins and 2 losses, which makes 420 points.
    if (entrant.ownDay !== calendarDayOf(time))
      count(entrant, FIGHTS_A_DAY, FIGHTS_A_DAY - Math.floor(rank / 2));
  }
  tellQualifying(server);
}

/**
 * Each arena ranks on its own, so the same rank can come twice. Robots skip the check for the open
 * function.
 */
function arenasBest(server: Server) {
  return serversOfTeam(server)
    .flatMap(one => ladderOf(one).slice(0, KNOCKOUT_PLAYERS))
    .map(({ uid, rank }) => ({ role: server.turn.role(uid)!, rank }))
    .filter(({ role }) => role.robot || isFunctionOpen(role, WUDAOHUI_FUNCTION));
}

function count(entrant: Entrant, fights: number, wins: number): void {
  entrant.battleNum += fights;
  entrant.score += wins * POINTS.win + (fights - wins) * POINTS.loss;
}

function tellQualifying(server: Server): void {
  // Built for each player, since rivals and logs are his own; building it may also renew his week
  // and draw his rivals.
  for (const role of audienceOf(server))
    role.push(msgWudaohui.SCWudaohuiQualifying, { qualifying: qualifyingOf(role) });
}
