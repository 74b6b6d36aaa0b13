/** Gatherings against the other islands, and the raids that they become. */

import { SceneElementStatus } from '@/core/const/adventure/map';
import { GameConst } from '@/core/const/GameConst';
import { RAID_MAP, WarLine, WarLog, WarMail, WarNpc, WarRefusal, WarReward } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../battle/fight';
import { fightersOf } from '../battle/fighters';
import { EventField } from '../field/EventField';
import { MINUTE } from '../kit/calendar';
import { answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { sectOf, sectsOn } from '../ledger/sect/sects';
import { figureOf } from '../scene/figureOf';
import { POSTS } from './Assault';
import { guardsOf, islandOf, lastCityOf, plunder, rivalsOf, soldiersOf } from './islands';
import { enthrone, hallRecord } from './throne';
import { type Moment, nameOf, note, payOut, proclaim, requireFighter, tellAll, warOf } from './war';

export interface Raid {
  sid: string;
  /** Of the sect that called it. */
  sectName: string;
  isAttack: boolean;
  uids: string[];
  deadUids: string[];
  /** The uids of the guards, the weakest first; null where one has fallen. */
  guards: (string | null)[];
  /** By uid: the guards that each has beaten. */
  wins: Record<string, number>;
  /** When the next robot joins, or fights. */
  nextStep: number;
  /** When it is given up, unless one who can still fight comes to its map before. */
  lostAt?: number;
}

/** A robot beats so many guards and falls to the next. */
const ROBOTS = { joinMs: 2000, blowMs: 8000, stamina: 3 };
/** How long an attack waits for raiders who have gone away. */
const PATIENCE = MINUTE;
const { JZLX_att_min: FULL_PARTY, JZLX_plunder_times: RAIDS_A_DAY } = GameConst;

/** One map serves all raids, so a server leads one attack at a time. */
const attackOf = (server: Server) => warOf(server).raids.find(raid => raid.isAttack);
const standing = (raid: Raid) => raid.guards.flatMap((uid, key) => (uid ? { uid, key } : []));
/** Those who can still fight. */
const raidersOf = ({ turn }: Server, raid: Raid) =>
  raid.uids
    .filter(uid => !raid.deadUids.includes(uid))
    .map(uid => turn.role(uid)!)
    .filter(sectOf);

const field = new EventField({
  isMap: mapId => mapId === RAID_MAP,
  foes(place) {
    const guards = attackOf(place) ? standing(attackOf(place)!) : [];
    // Each post has its own queue.
    return POSTS.flatMap((pos, post) => {
      const guard = guards.find(({ key }) => key % POSTS.length === post);
      if (!guard) return [];
      return {
        key: guard.key,
        npcCid: WarNpc.Guard,
        pos,
        fields: {
          ghost: { ...figureOf(place.turn.role(guard.uid)!), pos, status: SceneElementStatus.Common },
        },
      };
    });
  },
  robots(place) {
    const raid = attackOf(place);
    return raid ? raidersOf(place, raid).flatMap(role => (role.robot ? role.uid : [])) : [];
  },
  onBlow(place, robot, key) {
    const raid = attackOf(place);
    if (raid?.guards[key] && robot.now >= raid.nextStep) robotFights(robot, raid, robot, key);
  },
});

const peopleOf = ({ turn, sid }: Server) => field.people({ turn, sid, mapId: RAID_MAP });

export const raidRequests = [
  answer(msg.CSJuezhanlingxiaoMassLaunch, (role, { sid: name }) => {
    const war = requireFighter(role, 'enroll');
    const sid = requireTarget(role, name);
    if (war.raids.some(raid => raid.sid === sid)) refuse(WarRefusal.Gathering);
    launch(role, role, sid);
  }),

  answer(msg.CSJuezhanlingxiaoMassJoin, (role, { sid }) => join(role, requireRaid(role, sid), role)),

  answer(msg.CSJuezhanlingxiaoMassAttack, (role, { sid }) => {
    const raid = requireRaid(role, sid);
    if (raid.isAttack) return;
    if (!raid.uids.includes(role.uid) || raid.uids.length < FULL_PARTY) refuse(WarRefusal.TooFewRaiders);
    if (attackOf(role)) refuse(WarRefusal.OtherRaid);
    attack(role, raid);
  }),

  answer(msg.CSJuezhanlingxiaoMassEnter, (role, { sid }) => {
    const raid = requireRaid(role, sid);
    if (!raid.isAttack) refuse(WarRefusal.TooFewRaiders);
    if (raid.deadUids.includes(role.uid)) refuse(WarRefusal.Fought);
    join(role, raid, role);
    return { massWar: warRecord(raid) };
  }),

  answer(msg.CSJuezhanlingxiaoMassBattle, (role, { npcUid }) => {
    requireFighter(role);
    const raid = attackOf(role) ?? refuse(ResultCode.NotFound);
    if (!raidersOf(role, raid).includes(role)) refuse(WarRefusal.Fought);
    const key = field.foeKey(role, npcUid);
    const { battle, isWon } = fight(
      role.tables,
      fightersOf(role),
      fightersOf(role.turn.role(raid.guards[key]!)!),
    );
    strike(role, raid, role, isWon ? key : undefined);
    return { battle };
  }),
];

export function raidRecord(server: Server, { sid, isAttack, uids, deadUids }: Raid) {
  return { sid: nameOf(server, sid), isAttack, uids, deadUids };
}

/** A robot master calls a raid, which then waits for a player to make it full. */
export function robotsGather(at: Moment): void {
  const targets = rivalsOf(at).filter(({ sid, holders }) => holders.length > 0 && !limitOn(at, sid));
  const [master] = soldiersOf(at, at.sid);
  if (master && targets.length > 0 && warOf(at).raids.length === 0) launch(at, master, pick(targets).sid);
}

/** Robots fill the gatherings, and fight on where no player is on the map. */
export function robotsRaid(at: Moment): void {
  for (const raid of warOf(at).raids.filter(({ nextStep }) => nextStep <= at.now)) {
    const robots = raidersOf(at, raid).filter(role => role.robot);
    if (raid.isAttack) {
      if (robots.length === 0) awaitRaiders(at, raid);
      else if (peopleOf(at).length === 0) robotFights(at, raid, robots[0], standing(raid)[0].key);
    } else if (robots.length < FULL_PARTY - 1) {
      const robot = soldiersOf(at, at.sid).find(({ uid }) => !raid.uids.includes(uid));
      raid.nextStep = at.now + ROBOTS.joinMs;
      if (robot) join(at, raid, robot);
    }
  }
}

/** One server's raids come one after another, so an attack that nobody carries on is lost. */
function awaitRaiders(at: Moment, raid: Raid): void {
  const people = peopleOf(at);
  const isCarriedOn = raidersOf(at, raid).some(raider => people.includes(raider));
  raid.lostAt = isCarriedOn ? undefined : (raid.lostAt ?? at.now + PATIENCE);
  if (raid.lostAt && raid.lostAt <= at.now) finish(at, raid, WarRefusal.RaidersBeaten);
}

/** For the GM: the first gathering attacks, however few have come. */
export function sendRaidOff(role: Role): void {
  const raid = warOf(role).raids[0] ?? refuse(ResultCode.NotFound);
  if (attackOf(role)) refuse(WarRefusal.OtherRaid);
  for (const robot of soldiersOf(role, role.sid).slice(0, FULL_PARTY - 1)) join(role, raid, robot);
  attack(role, raid);
}

/** At midnight and at the war's end. */
export function disbandRaids(at: Moment): void {
  const running = attackOf(at);
  if (running) finish(at, running, WarRefusal.OutOfHours);
  for (const raid of warOf(at).raids) remove(at, raid);
}

/** Why an island can't be plundered any more today. */
function limitOn(server: Server, sid: string): WarRefusal | undefined {
  const { plundered, raidsWon } = warOf(server);
  if (plundered.includes(sid)) return WarRefusal.PlunderedToday;
  return raidsWon >= RAIDS_A_DAY ? WarRefusal.NoRaidsLeft : undefined;
}

const holdsHall = (server: Server, sid: string) => warOf(server).hall?.sid === sid;

function requireTarget(role: Role, name: string): string {
  const { sid, holders } =
    rivalsOf(role).find(({ sid }) => nameOf(role, sid) === name) ?? refuse(ResultCode.NotFound);
  const limit = limitOn(role, sid);
  if (holders.length === 0) refuse(WarRefusal.NoCityHeld);
  return limit && !holdsHall(role, sid) ? refuse(limit) : sid;
}

function requireRaid(role: Role, name: string): Raid {
  const { raids } = requireFighter(role);
  const sid = requireTarget(role, name);
  return raids.find(raid => raid.sid === sid) ?? refuse(ResultCode.NotFound);
}

function launch(at: Moment, caller: Role, sid: string): void {
  const sectName = sectOf(caller)!.name;
  const party = { uids: [caller.uid], deadUids: [], guards: [], wins: {} };
  const raid = { sid, sectName, isAttack: false, ...party, nextStep: at.now + ROBOTS.joinMs };
  warOf(at).raids.push(raid);
  changed(at, raid);
  const line = holdsHall(at, sid) ? WarLine.HallGathering : WarLine.Gathering;
  proclaim(at, line, [caller.nick, nameOf(at, sid)], nameOf(at, sid));
}

function join(server: Server, raid: Raid, role: Role): void {
  if (raid.uids.includes(role.uid)) return;
  raid.uids.push(role.uid);
  changed(server, raid);
}

function attack(at: Moment, raid: Raid): void {
  const name = nameOf(at, raid.sid);
  const guards = guardsOf(at, islandOf(at, raid.sid)).map(({ uid }) => uid);
  Object.assign(raid, { isAttack: true, guards: guards.reverse(), nextStep: at.now + ROBOTS.blowMs });
  changed(at, raid);
  if (holdsHall(at, raid.sid)) note(at, WarLog.HallRaidBegun, raid.sectName, name);
  else note(at, WarLog.RaidBegun, raid.sectName, name, lastCityOf(at, islandOf(at, raid.sid))!.name);
  proclaim(at, holdsHall(at, raid.sid) ? WarLine.HallRaid : WarLine.Raid, [name], name);
}

function robotFights(at: Moment, raid: Raid, robot: Role, key: number): void {
  raid.nextStep = at.now + ROBOTS.blowMs;
  strike(at, raid, robot, (raid.wins[robot.uid] ?? 0) < ROBOTS.stamina ? key : undefined);
}

/** A raider has beaten the guard of that key; without one he has fallen. */
function strike(at: Moment, raid: Raid, raider: Role, key: number | undefined): void {
  if (key === undefined) {
    raid.deadUids.push(raider.uid);
    changed(at, raid);
  } else {
    raid.guards[key] = null;
    raid.wins[raider.uid] = (raid.wins[raider.uid] ?? 0) + 1;
    for (const role of peopleOf(at))
      role.push(msg.SCJuezhanlingxiaoMassWarChange, { massWar: warRecord(raid) });
  }
  if (standing(raid).length === 0) finish(at, raid);
  else if (raidersOf(at, raid).length === 0) finish(at, raid, WarRefusal.RaidersBeaten);
  field.sync(at.turn);
}

/** Without a `failure` it is won. */
function finish(at: Moment, raid: Raid, failure?: WarRefusal): void {
  const war = warOf(at);
  const island = islandOf(at, raid.sid);
  const names = [nameOf(at, raid.sid), lastCityOf(at, island)!.name];
  const paysOff = !failure && !limitOn(at, raid.sid);
  const people = peopleOf(at);
  for (const role of new Set([...raid.uids.map(uid => at.turn.role(uid)!), ...people])) {
    const awards = paysOff && raid.uids.includes(role.uid) ? rewardItems(role, WarReward.Raid) : [];
    if (awards.length > 0) payOut(role, awards, people.includes(role), { id: WarMail.Raid, params: names });
    if (people.includes(role))
      role.push(msg.SCJuezhanlingxiaoMassWarEnd, { isWin: !failure, awards, code: failure });
  }
  if (paysOff) {
    tellAll(at, msg.SCJuezhanlingxiaoRobNum, { robNum: ++war.raidsWon });
    note(at, WarLog.RaidWon, ...names, plunder(at, islandOf(at), island));
  }
  if (holdsHall(at, raid.sid)) contestThrone(at, raid, !failure);
  else if (failure) note(at, WarLog.RaidLost, ...names);
  remove(at, raid);
}

/** The hall goes to the sect whose raiders have beaten the most guards. */
function contestThrone(at: Moment, raid: Raid, isWon: boolean): void {
  const { progress } = warOf(at);
  if (!isWon) {
    progress[at.sid] = Math.floor(100 * (1 - standing(raid).length / raid.guards.length));
    note(at, WarLog.HallRaidLost);
    return;
  }
  const winsOf = ({ members }: { members: { uid: string }[] }) =>
    members.reduce((sum, { uid }) => sum + (raid.wins[uid] ?? 0), 0);
  progress[raid.sid] = 0;
  enthrone(at, sectsOn(at).toSorted((a, b) => winsOf(b) - winsOf(a))[0]);
  tellAll(at, msg.SCJuezhanlingxiaoOccupyChange, { lingxiaoOccupy: hallRecord(at) });
}

const warRecord = (raid: Raid) => ({ sceneId: RAID_MAP, defenderNum: standing(raid).length });

function changed(server: Server, raid: Raid): void {
  tellAll(server, msg.SCJuezhanlingxiaoMassChange, { mass: raidRecord(server, raid) });
}

function remove(server: Server, raid: Raid): void {
  warOf(server).raids = warOf(server).raids.filter(other => other !== raid);
  tellAll(server, msg.SCJuezhanlingxiaoMassDelete, { sids: [nameOf(server, raid.sid)] });
}
