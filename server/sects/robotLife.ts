/** What the robots do in a sect. Their day follows from their number and the date, not from when anybody looks. */
import { APPLY_POWER_UNIT, BOSS_BOXES, FIRST_GIFT_BOX, SectFunction } from '@/core/const/sect/sect';
import { SectJob } from '@/core/const/social/social';
import { dayOf, HOUR, startOfDay } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { pick, seededRandom } from '../kit/random';
import type { Turn } from '../kit/Turn';
import { giveBossBox, giveSectBox } from '../ledger/sect/sectBoxes';
import { addWealth, hasRoom, joinSect, leaveSect, memberOf, membersOf, sectOf } from '../ledger/sect/sects';
import { robotByUid } from '../robots/robots';
import { activateBeast, feedBeast, guardOf, putOnGuard } from './beasts';
import { feastOf, serve } from './feast';
import { masterOf, type Sect } from './register';

/**
 * Counted from the start of the game day, so a robot's hour lies from 0 up to, but not including,
 * 15 hours after it.
 */
const WAKING_HOURS = 15;
const BEAST_EXP_A_DAY = 600;
/**
 * The least wait, not the exact one: it is looked at only when `liveOn` runs for the sect.
 */
const BETWEEN_APPLICANTS_MS = 30_000;
/** So that some are left for the next founder. */
const ROBOTS_FOR_A_FOUNDER = 5;
const LIKELIHOOD_OF_A_GIFT = 0.2;

/** Lets all happen that is due by now. */
export function liveOn(turn: Turn, sect: Sect): void {
  // A sect that a robot leads takes no applicants here. Its house is kept at the first look of a
  // new day, which shows in a stored feast that is of an earlier day, so this check stands before
  // `feastOf` is asked for today's.
  if (!isRunByRobot(sect)) takeApplicant(turn, sect);
  else if (sect.feast && sect.feast.day < dayOf(turn.now)) keepHouse(turn, sect);
  const { day, logs } = feastOf(turn, sect);
  for (const member of membersOf(turn, sect)) {
    // The feast's log tells who has had the day already. A robot whose hour hasn't come has no
    // entry and is tried again at the next call.
    if (member.robot && !logs.some(({ uid }) => uid === member.uid)) spendDay(member, sect, day);
  }
}

function spendDay(robot: Role, sect: Sect, day: number): void {
  // The same robot and day give the same draws, however often this is called. The order of the
  // draws counts too: the hour, then the feast, then the gift; a new draw in between would change
  // those after it.
  const random = seededRandom(`sect day ${robot.uid} ${day}`);
  // A draw of 0.4 gives 6 hours after the start of the day.
  const time = startOfDay(day) + Math.floor(random() * WAKING_HOURS * HOUR);
  if (time > robot.now) return;
  serve(robot, pick(robot.tables.sectContainer.getSectPartyDefines(), random), time);
  const guard = guardOf(sect);
  if (guard) feedBeast(robot.turn, sect, guard, BEAST_EXP_A_DAY);
  const { level = 0 } = robot.card;
  // For a robot of that level the chance isn't drawn at all: it brings the boss box on each day it
  // gets this far.
  if (level >= BOSS_BOXES.mingyu.level) giveBossBox(robot, 'mingyu', level, time);
  else if (random() < LIKELIHOOD_OF_A_GIFT) giveSectBox(robot, FIRST_GIFT_BOX, time);
}

/** A robot master spends what has been saved: on the next beast, else on the next level. */
function keepHouse(turn: Turn, sect: Sect): void {
  const { sectContainer, funcContainer } = turn.world.tables;
  const beastsFrom = funcContainer.getFunOpenDefine(SectFunction.Beasts)?.cfgData.condition?.sectLevel ?? 0;
  // The number of beasts serves as the index of the next one: with one beast awake, the second
  // entry of the table is looked at. Past the end there is none, and the wealth can go into a
  // level.
  const beast = sectContainer.getSectBeastDefines()[sect.beasts.length]?.cfgData;
  const { cost } = sectContainer.getSectDefine(sect.level)!.cfgData;
  const isNew = beast && !sect.beasts.some(({ id }) => id === beast.id);
  // A beast that is still locked or too dear doesn't hold the level back. At most one of the two
  // is bought in a call.
  if (isNew && sect.level >= beastsFrom && sect.wealth >= beast.unlock) {
    putOnGuard(turn, sect, activateBeast(turn, sect, beast.id));
  } else if (cost && sect.wealth >= cost) {
    addWealth(turn, sect, -cost);
    sect.level++;
  }
}

function takeApplicant(turn: Turn, sect: Sect): void {
  const robots = sect.members.filter(({ uid }) => robotByUid(uid));
  if (sect.isSystem || robots.length >= ROBOTS_FOR_A_FOUNDER || !hasRoom(turn, sect)) return;
  // The first call just sets the time, and a later one brings the robot. With a look each minute,
  // the time is set at minute 0, a robot joins at 1, the time is set anew at 2, and the next joins
  // at 3.
  sect.applicantAt ??= turn.now + BETWEEN_APPLICANTS_MS;
  if (turn.now < sect.applicantAt) return;
  // Cleared before the search, so that a search without result has to wait as well.
  sect.applicantAt = undefined;
  const applicant = seekers(turn, sect.sid).find(
    robot => !sect.expelled.includes(robot.uid) && robot.card.power! >= sect.applyPower * APPLY_POWER_UNIT,
  );
  if (!applicant) return;
  // A restless robot still belongs to another sect and has to leave it before it joins.
  if (sectOf(applicant)) leaveSect(applicant, applicant);
  joinSect(applicant, sect);
}

/** Those without a sect first; then the plain members of the robots' own sects, the weakest first. */
function seekers(turn: Turn, sid: string): Role[] {
  const robots = turn.robots(sid);
  // The job is checked first, so `sectOf` is asked only about a robot that is a member somewhere.
  const isRestless = (robot: Role) => memberOf(robot)?.job === SectJob.Slave && isRunByRobot(sectOf(robot)!);
  return [...robots.filter(robot => !sectOf(robot)), ...robots.filter(isRestless).reverse()];
}

function isRunByRobot(sect: Sect): boolean {
  return robotByUid(masterOf(sect)?.uid ?? '') !== undefined;
}
