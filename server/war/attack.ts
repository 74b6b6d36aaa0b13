/** A raid that has set off: one by one its people fight the island's guards. */

import { SceneElementStatus } from '@/core/const/adventure/map';
import { RAID_MAP, WarLine, WarLog, WarMail, WarNpc, WarRefusal, WarReward } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../battle/fight';
import { fightersOf } from '../battle/fighters';
import { EventField } from '../field/EventField';
import { MINUTE } from '../kit/calendar';
import { answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { sectsOn } from '../ledger/sect/sects';
import { figureOf } from '../scene/figureOf';
import { POSTS } from './Assault';
import { guardsOf, islandOf, lastCityOf, plunder, soldiersOf } from './islands';
import {
  FULL_PARTY,
  holdsHall,
  join,
  limitOn,
  type Raid,
  raidChanged,
  raidersOf,
  requireRaid,
} from './raids';
import { enthrone, hallRecord } from './throne';
import { type Moment, nameOf, note, payOut, proclaim, requireFighter, tellAll, warOf } from './war';

/** A robot beats so many guards and falls to the next. */
const ROBOTS = { blowMs: 8000, stamina: 3 };
/** How long an attack waits for raiders who have gone away. */
const PATIENCE = MINUTE;

/** One map serves all raids, so a server leads one attack at a time. */
const attackOf = (server: Server) => warOf(server).raids.find(raid => raid.isAttack);
const standing = (raid: Raid) => raid.guards.flatMap((uid, key) => (uid ? { uid, key } : []));
const warRecord = (raid: Raid) => ({ sceneId: RAID_MAP, defenderNum: standing(raid).length });

const field = new EventField({
  isMap: mapId => mapId === RAID_MAP,
  foes(place) {
    const raid = attackOf(place);
    const guards = raid ? standing(raid) : [];
    // Each post has its own queue.
    return POSTS.flatMap((pos, post) => {
      const guard = guards.find(({ key }) => key % POSTS.length === post);
      if (!guard) return [];
      const ghost = { ...figureOf(place.turn.role(guard.uid)!), pos, status: SceneElementStatus.Common };
      return { key: guard.key, npcCid: WarNpc.Guard, pos, fields: { ghost } };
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

export const attackRequests = [
  answer(msg.CSJuezhanlingxiaoMassAttack, (role, { sid }) => {
    const raid = requireRaid(role, sid);
    if (raid.isAttack) return;
    if (!raid.uids.includes(role.uid) || raid.uids.length < FULL_PARTY) refuse(WarRefusal.TooFewRaiders);
    setOff(role, raid);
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
    const guard = role.turn.role(raid.guards[key]!)!;
    const { battle, isWon } = fight(role.tables, fightersOf(role), fightersOf(guard));
    settleFight(role, raid, { raider: role, key, isWon });
    return { battle };
  }),
];

/** For the GM: the first gathering attacks, however few have come. */
export function sendRaidOff(role: Role): void {
  const raid = warOf(role).raids[0] ?? refuse(ResultCode.NotFound);
  for (const robot of soldiersOf(role, role.sid).slice(0, FULL_PARTY - 1)) join(role, raid, robot);
  setOff(role, raid);
}

function setOff(at: Moment, raid: Raid): void {
  if (attackOf(at)) refuse(WarRefusal.OtherRaid);
  const island = islandOf(at, raid.sid);
  const name = nameOf(at, raid.sid);
  const guards = guardsOf(at, island).map(({ uid }) => uid);
  Object.assign(raid, { isAttack: true, guards: guards.reverse(), nextStep: at.now + ROBOTS.blowMs });
  raidChanged(at, raid);
  const isOnHall = holdsHall(at, raid.sid);
  if (isOnHall) note(at, WarLog.HallRaidBegun, raid.sectName, name);
  else note(at, WarLog.RaidBegun, raid.sectName, name, lastCityOf(at, island)!.name);
  proclaim(at, isOnHall ? WarLine.HallRaid : WarLine.Raid, [name], name);
}

/** On a map with people the robots fight when they come up to a guard; elsewhere their time alone counts. */
export function robotsAttack(at: Moment): void {
  const raid = attackOf(at);
  if (!raid || raid.nextStep > at.now) return;
  const robot = raidersOf(at, raid).find(role => role.robot);
  if (!robot) awaitRaiders(at, raid);
  else if (peopleOf(at).length === 0) robotFights(at, raid, robot, standing(raid)[0].key);
}

/** One server's raids come one after another, so an attack that nobody carries on is lost. */
function awaitRaiders(at: Moment, raid: Raid): void {
  const people = peopleOf(at);
  const isCarriedOn = raidersOf(at, raid).some(raider => people.includes(raider));
  raid.lostAt = isCarriedOn ? undefined : (raid.lostAt ?? at.now + PATIENCE);
  if (raid.lostAt && raid.lostAt <= at.now) end(at, raid, WarRefusal.RaidersBeaten);
}

function robotFights(at: Moment, raid: Raid, robot: Role, key: number): void {
  raid.nextStep = at.now + ROBOTS.blowMs;
  settleFight(at, raid, { raider: robot, key, isWon: (raid.wins[robot.uid] ?? 0) < ROBOTS.stamina });
}

/** Either the guard of that key has fallen or the raider; with the last of one side the attack ends. */
function settleFight(
  at: Moment,
  raid: Raid,
  { raider, key, isWon }: { raider: Role; key: number; isWon: boolean },
): void {
  if (isWon) {
    raid.guards[key] = null;
    raid.wins[raider.uid] = (raid.wins[raider.uid] ?? 0) + 1;
    for (const role of peopleOf(at))
      role.push(msg.SCJuezhanlingxiaoMassWarChange, { massWar: warRecord(raid) });
  } else {
    raid.deadUids.push(raider.uid);
    raidChanged(at, raid);
  }
  if (standing(raid).length === 0) end(at, raid);
  else if (raidersOf(at, raid).length === 0) end(at, raid, WarRefusal.RaidersBeaten);
  field.sync(at.turn);
}

/** At midnight and at the war's end. */
export function disbandRaids(at: Moment): void {
  const running = attackOf(at);
  if (running) end(at, running, WarRefusal.OutOfHours);
  for (const raid of warOf(at).raids) remove(at, raid);
}

/** Without a `failure` it is won. */
function end(at: Moment, raid: Raid, failure?: WarRefusal): void {
  const island = islandOf(at, raid.sid);
  const names = [nameOf(at, raid.sid), lastCityOf(at, island)!.name];
  const isPaid = !failure && !limitOn(at, raid.sid);
  const people = peopleOf(at);
  for (const role of new Set([...raid.uids.map(uid => at.turn.role(uid)!), ...people])) {
    const awards = isPaid && raid.uids.includes(role.uid) ? rewardItems(role, WarReward.Raid) : [];
    const isThere = people.includes(role);
    if (awards.length > 0) payOut(role, awards, isThere, { id: WarMail.Raid, params: names });
    if (isThere) role.push(msg.SCJuezhanlingxiaoMassWarEnd, { isWin: !failure, awards, code: failure });
  }
  if (isPaid) {
    tellAll(at, msg.SCJuezhanlingxiaoRobNum, { robNum: ++warOf(at).raidsWon });
    note(at, WarLog.RaidWon, ...names, plunder(at, islandOf(at), island));
  }
  if (holdsHall(at, raid.sid)) contestHall(at, raid, !failure);
  else if (failure) note(at, WarLog.RaidLost, ...names);
  remove(at, raid);
}

/** The hall goes to the sect whose raiders have beaten the most guards. */
function contestHall(at: Moment, raid: Raid, isWon: boolean): void {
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

function remove(server: Server, raid: Raid): void {
  warOf(server).raids = warOf(server).raids.filter(other => other !== raid);
  tellAll(server, msg.SCJuezhanlingxiaoMassDelete, { sids: [nameOf(server, raid.sid)] });
}
