/** Raids on the other islands, until they set off: one calls a raid and others join. */

import { GameConst } from '@/core/const/GameConst';
import { WarLine, WarRefusal } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { sectOf } from '../ledger/sect/sects';
import { rivalsOf, soldiersOf } from './islands';
import { type Moment, nameOf, proclaim, requireFighter, tellAll, warOf } from './war';

export interface Raid {
  /** Of the island that it is aimed at. */
  sid: string;
  /** Of the sect that called it. */
  sectName: string;
  /** Whether it has set off. */
  isAttack: boolean;
  uids: string[];
  deadUids: string[];
  /** The uids of the island's guards, the weakest first; null where one has fallen. */
  guards: (string | null)[];
  /** By uid: the guards that each has beaten. */
  wins: Record<string, number>;
  /** When the next robot joins, or fights. */
  nextStep: number;
  /** When the attack is given up, unless one who can still fight comes to its map before. */
  lostAt?: number;
}

/** How long the next robot takes to join. */
const ROBOT_JOINS_MS = 2000;
export const { JZLX_att_min: FULL_PARTY } = GameConst;
const { JZLX_plunder_times: RAIDS_A_DAY } = GameConst;

export const raidRequests = [
  answer(msg.CSJuezhanlingxiaoMassLaunch, (role, { sid: name }) => {
    const { raids } = requireFighter(role, 'enroll');
    const sid = requireTarget(role, name);
    if (raids.some(raid => raid.sid === sid)) refuse(WarRefusal.Gathering);
    callRaid(role, role, sid);
  }),

  answer(msg.CSJuezhanlingxiaoMassJoin, (role, { sid }) => join(role, requireRaid(role, sid), role)),
];

/** A robot master calls a raid, which then waits for a player to make it full. */
export function robotsGather(at: Moment): void {
  const targets = rivalsOf(at).filter(({ sid, holders }) => holders.length > 0 && !limitOn(at, sid));
  const [master] = soldiersOf(at, at.sid);
  if (master && targets.length > 0 && warOf(at).raids.length === 0) callRaid(at, master, pick(targets).sid);
}

export function robotsJoin(at: Moment): void {
  for (const raid of warOf(at).raids.filter(({ isAttack, nextStep }) => !isAttack && nextStep <= at.now)) {
    const robots = raidersOf(at, raid).filter(role => role.robot);
    const next = soldiersOf(at, at.sid).find(({ uid }) => !raid.uids.includes(uid));
    if (!next || robots.length >= FULL_PARTY - 1) continue;
    raid.nextStep = at.now + ROBOT_JOINS_MS;
    join(at, raid, next);
  }
}

function callRaid(at: Moment, caller: Role, sid: string): void {
  const sectName = sectOf(caller)!.name;
  const party = { uids: [caller.uid], deadUids: [], guards: [], wins: {} };
  const raid = { sid, sectName, isAttack: false, ...party, nextStep: at.now + ROBOT_JOINS_MS };
  warOf(at).raids.push(raid);
  raidChanged(at, raid);
  const line = holdsHall(at, sid) ? WarLine.HallGathering : WarLine.Gathering;
  proclaim(at, line, [caller.nick, nameOf(at, sid)], nameOf(at, sid));
}

export function join(server: Server, raid: Raid, role: Role): void {
  if (raid.uids.includes(role.uid)) return;
  raid.uids.push(role.uid);
  raidChanged(server, raid);
}

/** Those who can still fight. */
export const raidersOf = ({ turn }: Server, raid: Raid) =>
  raid.uids
    .filter(uid => !raid.deadUids.includes(uid))
    .map(uid => turn.role(uid)!)
    .filter(sectOf);

/** Whether the raid is on the hall's holder, which the day's limits don't bar. */
export const holdsHall = (server: Server, sid: string) => warOf(server).hall?.sid === sid;

/** Why an island can't be plundered any more today. */
export function limitOn(server: Server, sid: string): WarRefusal | undefined {
  const { plundered, raidsWon } = warOf(server);
  if (plundered.includes(sid)) return WarRefusal.PlunderedToday;
  return raidsWon >= RAIDS_A_DAY ? WarRefusal.NoRaidsLeft : undefined;
}

/** The id of the island that a client names. */
function requireTarget(role: Role, name: string): string {
  const { sid, holders } =
    rivalsOf(role).find(island => nameOf(role, island.sid) === name) ?? refuse(ResultCode.NotFound);
  if (holders.length === 0) refuse(WarRefusal.NoCityHeld);
  const limit = limitOn(role, sid);
  return limit && !holdsHall(role, sid) ? refuse(limit) : sid;
}

export function requireRaid(role: Role, name: string): Raid {
  const { raids } = requireFighter(role);
  const sid = requireTarget(role, name);
  return raids.find(raid => raid.sid === sid) ?? refuse(ResultCode.NotFound);
}

export function raidRecord(server: Server, { sid, isAttack, uids, deadUids }: Raid) {
  return { sid: nameOf(server, sid), isAttack, uids, deadUids };
}

export function raidChanged(server: Server, raid: Raid): void {
  tellAll(server, msg.SCJuezhanlingxiaoMassChange, { mass: raidRecord(server, raid) });
}
