/** The battle for the own island's next city. */
import { WarLine, WarLog, WarMail } from '@/core/const/sect/jzlx';
import { TimesId } from '@/core/const/TimesId';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { contenderOf, isDown, relive, requireAlive } from '../field/contenders';
import { EventField } from '../field/EventField';
import { DAY } from '../kit/calendar';
import { answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { membersOf, requireSect, sectsOn } from '../ledger/sect/sects';
import { spendTimes } from '../ledger/times';
import {
  type Assault,
  assaultRecord,
  beginAssault,
  fell,
  foesOf,
  isWon,
  scoreBoard,
  sectStandings,
  standings,
  storm,
} from './Assault';
import { addCity, islandChanged, islandOf, soldiersOf } from './islands';
import {
  holderOf,
  isFightingTime,
  isOfAge,
  type Moment,
  note,
  payOut,
  proclaim,
  requireFighter,
  requireWar,
  rewardOfRank,
  tablesOf,
  timeOfDay,
  warOf,
} from './war';

/** The strongest few fight beside the player, and between them fell one guard in this time. */
const ROBOTS = { count: 5, everyMs: 30_000 };

const cityOf = (server: Server) =>
  tablesOf(server).getCityDefine(islandOf(server).holders.length + 1)!.cfgData;
const robotsOf = (server: Server) => soldiersOf(server, server.sid).slice(0, ROBOTS.count);

/** The battle that is fought on a map, if any. */
function assaultOn(place: Server & { mapId: number }): Assault | undefined {
  const { city } = warOf(place);
  return city && cityOf(place).map === place.mapId ? city : undefined;
}

const field = new EventField({
  isMap: (mapId, { jzlxContainer }) => jzlxContainer.cityMap.first({ map: mapId }) !== undefined,
  foes: place => (assaultOn(place) ? foesOf(assaultOn(place)!, cityOf(place)) : []),
  robots: place => (assaultOn(place) ? robotsOf(place).map(robot => robot.uid) : []),
  onBlow(place, robot, key) {
    const assault = assaultOn(place);
    if (!assault?.left.includes(key) || robot.now < assault.nextBlow || !isFightingTime(robot)) return;
    assault.nextBlow = robot.now + ROBOTS.everyMs;
    fell(assault, cityOf(place), robot, key);
    carryOn(robot, assault);
  },
});

const peopleOf = (server: Server) =>
  field.people({ turn: server.turn, sid: server.sid, mapId: cityOf(server).map });

export const cityRequests = [
  answer(msg.CSJuezhanlingxiaoCityEnter, role => {
    const assault = requireAssault(role);
    if (!assault.contenders[role.uid]) assault.nextBlow = role.now + ROBOTS.everyMs;
    contenderOf(assault.contenders, role);
    return { cityWar: recordOf(role, assault) };
  }),

  answer(msg.CSJuezhanlingxiaoCityBattle, (role, { npcUid }) => {
    requireAssault(role);
    const assault = assaultOn(field.placeOf(role)) ?? refuse(ResultCode.NotFound);
    const contender = contenderOf(assault.contenders, role);
    requireAlive(contender, role.now);
    const outcome = storm(assault, cityOf(role), role, field.foeKey(role, npcUid));
    // Nothing but a revival or the next day ends a death here.
    if (!outcome.isWon) contender.reliveTime = role.now - timeOfDay(role.now) + DAY;
    carryOn(role, assault);
    return { battle: outcome.battle };
  }),

  answer(msg.CSJuezhanlingxiaoCityRelive, role => {
    relive(role, requireAssault(role).contenders[role.uid], []);
    spendTimes(role, TimesId.JuezhanlingxiaoCityRelive);
  }),

  answer(msg.CSJuezhanlingxiaoCityScoreLeaderboard, role => ({
    cityScoreLeaderboard: scoreBoard(role, requireWar(role).city),
  })),

  answer(msg.CSJuezhanlingxiaoCityMineSectLeaderboard, role => ({
    leaderboard: scoreBoard(role, requireWar(role).city, requireSect(role)),
  })),
];

/** Begins the battle for the next city, where one is left. */
export function openCity(at: Moment): void {
  const hasNext = tablesOf(at).getCityDefine(islandOf(at).holders.length + 1) !== undefined;
  warOf(at).city = hasNext ? beginAssault(at.now) : undefined;
  if (isFightingTime(at)) noteCityBegun(at);
}

export function noteCityBegun(at: Moment): void {
  if (warOf(at).city) note(at, WarLog.CityBegun, cityOf(at).name);
}

/** What the robots do by themselves now and then. */
export function robotsStormCity(at: Moment): void {
  const { city } = warOf(at);
  if (!city) return;
  fell(city, cityOf(at), pick(robotsOf(at)), city.left[0]);
  carryOn(at, city);
}

/** The day is over: those who are there are sent home. Wave and scores stay for the morning. */
export function breakOffCity(at: Moment): void {
  if (!warOf(at).city) return;
  const { id: cityId, name } = cityOf(at);
  note(at, WarLog.CityMissed, name);
  for (const role of peopleOf(at)) role.push(msg.SCJuezhanlingxiaoCityWarEnd, { isWin: false, cityId });
}

function requireAssault(role: Role): Assault {
  return requireFighter(role).city ?? refuse(ResultCode.AtTheLimit);
}

function recordOf(role: Role, assault: Assault) {
  return { ...assaultRecord(role, assault), isDead: isDown(assault.contenders[role.uid], role.now) };
}

function carryOn(at: Moment, assault: Assault): void {
  for (const role of peopleOf(at))
    role.push(msg.SCJuezhanlingxiaoCityWarChange, { cityWar: recordOf(role, assault) });
  if (isWon(assault)) capture(at, assault);
  field.sync(at.turn);
}

function capture(at: Moment, assault: Assault): void {
  const city = cityOf(at);
  const people = peopleOf(at);
  const sect = sectStandings(at, assault)[0]?.sect ?? sectsOn(at)[0];
  const members = membersOf(at.turn, sect).filter(member => !member.robot && isOfAge(member));
  const scorers = standings(at, assault).filter(({ role }) => !role.robot);
  for (const role of new Set([...scorers.map(({ role }) => role), ...members, ...people])) {
    const { rank, score } = scorers.find(scorer => scorer.role === role) ?? {};
    const brackets = tablesOf(at).getJZLXCityScoreDefines(city.id);
    const awards = rank ? rewardItems(role, rewardOfRank(brackets, rank)) : [];
    const sectAwards = members.includes(role) ? rewardItems(role, city.reward) : [];
    const isPresent = people.includes(role);
    if (rank) payOut(role, awards, isPresent, { id: WarMail.City, params: [city.name, sect.name, rank] });
    if (members.includes(role))
      payOut(role, sectAwards, isPresent, { id: WarMail.Capture, params: [city.name] });
    const end = { isWin: true, sectName: sect.name, cityId: city.id, score, rank, awards, sectAwards };
    if (isPresent) role.push(msg.SCJuezhanlingxiaoCityWarEnd, end);
  }
  addCity(at, islandOf(at), holderOf(sect));
  islandChanged(at, islandOf(at));
  note(at, WarLog.CityTaken, city.name);
  proclaim(at, WarLine.CityTaken, [sect.name, city.name]);
  openCity(at);
}
