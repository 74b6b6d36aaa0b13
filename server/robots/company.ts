/** Robots as friends: they accept within seconds, send a heart a day, and now and then ask a player themselves. */
import { dayOf } from '../kit/calendar';
import type { PreparedAccount } from '../kit/feature';
import type { Role } from '../kit/Role';
import { passingState, roleState } from '../kit/state';
import type { Turn } from '../kit/Turn';
import { isFunctionOpen } from '../ledger/functions';
import {
  accept,
  askForFriendship,
  canGive,
  contacts,
  giveHeart,
  hasBlocked,
  isFriend,
  isFull,
  without,
} from '../ledger/social/friends';
import { robotByUid } from './robots';

const FRIENDS_FUNCTION = 16;
/**
 * Courting is only reached in a second that also answers, so the longer interval has to be a
 * multiple of the shorter. With 45 it would still happen only every 90 seconds.
 */
const [SECONDS_TO_ANSWER, SECONDS_TO_ASK] = [2, 90];
/** Friends and applicants. */
const PREPARED: Record<PreparedAccount, [number, number]> = { new: [0, 0], lv30: [3, 1], rich: [11, 3] };
/** The strongest are left as strangers. */
const FIRST_PREPARED = 8;

const courting = roleState('robotFriends', () => ({ askedUids: [] as string[], courtedDay: 0 }));
const uptime = passingState(() => ({ seconds: 0 }));

/**
 * A robot that is asked again moves to the end of the queue and doesn't stand in it twice: A, B
 * and again A become B, A.
 */
export function awaitAnswer(player: Role, robot: Role): void {
  const own = courting(player);
  own.askedUids = [...without(own.askedUids, robot.uid), robot.uid];
}

/** Those of a server with whom a player has no tie yet, in any order but people before robots. */
export function strangersTo(role: Role): Role[] {
  // Applications are checked both ways, so nobody is suggested while a request is pending between
  // the two.
  const isStranger = (other: Role) =>
    other !== role &&
    !isFriend(role, other.uid) &&
    !hasBlocked(role, other.uid) &&
    !contacts(role).applyUids.includes(other.uid) &&
    !contacts(other).applyUids.includes(role.uid);
  // Each role draws its lot once before the sort, which keeps the comparisons consistent.
  const shuffled = (roles: Role[]) =>
    roles
      .filter(isStranger)
      .map(other => ({ other, lot: Math.random() }))
      .sort((a, b) => a.lot - b.lot)
      .map(({ other }) => other);
  const people = shuffled(role.turn.players(role.sid)).slice(0, 3);
  return [...people, ...shuffled(role.turn.robots(role.sid))];
}

/**
 * Each call counts as one second.
 */
export function keepCompany(turn: Turn): void {
  const seconds = ++uptime(turn).seconds;
  if (seconds % SECONDS_TO_ANSWER !== 0) return;
  for (const player of turn.onlinePlayers()) {
    sendHeart(player);
    answer(player);
    if (seconds % SECONDS_TO_ASK === 0) court(player);
  }
}

export function prepareFriends(role: Role, account: PreparedAccount): void {
  const [friends, applicants] = PREPARED[account];
  // Takes places 8, 11, 14 and so on, which leaves robots between them as strangers.
  const robots = role.turn.robots(role.sid).filter((_, place) => place >= FIRST_PREPARED && place % 3 === 2);
  for (const [index, robot] of robots.slice(0, friends + applicants).entries()) {
    // For `lv30`, the first three become friends, with hearts from the first and third, and the
    // fourth applies.
    if (index < friends) accept(robot, role);
    else askForFriendship(robot, role);
    if (index < friends && index % 2 === 0) giveHeart(robot, role);
  }
}

/**
 * Handles one request a call. The uid leaves the queue even if the robot can't accept, so a new
 * request is needed to be answered.
 */
function answer(player: Role): void {
  const uid = courting(player).askedUids.shift();
  const robot = uid && player.turn.role(uid);
  if (!robot || !contacts(robot).applyUids.includes(player.uid)) return;
  // A player whose list has filled meanwhile may ask again.
  if (accept(robot, player)) contacts(robot).applyUids = without(contacts(robot).applyUids, player.uid);
}

/**
 * Gives one heart a call, so several friends' hearts arrive spread out.
 */
function sendHeart(player: Role): void {
  const robots = contacts(player)
    .friendUids.filter(robotByUid)
    .map(uid => player.turn.role(uid)!);
  const giver = robots.find(robot => canGive(robot, player.uid));
  if (giver) giveHeart(giver, player);
}

function court(player: Role): void {
  const own = courting(player);
  if (own.courtedDay >= dayOf(player.now) || isFull(player) || !isFunctionOpen(player, FRIENDS_FUNCTION))
    return;
  // Set before the search, so a day without a suitor isn't tried again, while a full list or a
  // closed function doesn't use the day up.
  own.courtedDay = dayOf(player.now);
  const suitor = strangersTo(player).find(other => other.robot);
  if (suitor) askForFriendship(suitor, player);
}
