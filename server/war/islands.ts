import { ServerStatus } from '@/core/const/login';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { serversOf } from '../gate/servers';
import { DAY } from '../kit/calendar';
import type { Role } from '../kit/Role';
import type { Server } from '../kit/state';
import { sectOf, sectsOn } from '../ledger/sect/sects';
import { type Holder, holderOf, type Island, type Moment, nameOf, tablesOf, tellAll, warOf } from './war';

/** The days that each of the other servers needs for a city. */
const PACES = [2.2, 2.8, 3.6];
/** Some servers are keener than others, by up to `zeal`. */
const ROBOT_GUARDS = { first: 2, perCity: 3, zeal: 3 };
const MOST_GUARDS = 30;
const LOOT = 0.05;

export const powerOf = (role: Role) => role.card.power ?? 0;
export const powerOfAll = (roles: readonly Role[]) => roles.reduce((sum, role) => sum + powerOf(role), 0);

/** A server and the three running ones that are nearest to it in age. */
export function foundIslands({ turn, sid }: Server): Island[] {
  const gap = (other: { sid: string }) => Math.abs(Number(other.sid) - Number(sid));
  return serversOf(turn)
    .filter(({ status }) => status !== ServerStatus.Close && status !== ServerStatus.Unopen)
    .sort((a, b) => gap(a) - gap(b))
    .slice(0, 1 + PACES.length)
    .sort((a, b) => Number(a.sid) - Number(b.sid))
    .map(server => ({ sid: server.sid, boom: 0, holders: [] }));
}

export const islandOf = (server: Server, sid = server.sid) =>
  warOf(server).islands.find(one => one.sid === sid)!;

export const rivalsOf = (server: Server) => warOf(server).islands.filter(({ sid }) => sid !== server.sid);

export const isComplete = (server: Server, { holders }: Island) =>
  holders.length === tablesOf(server).cityMap.size;

/** The row of the city that an island took last. */
export const lastCityOf = (server: Server, { holders }: Island) =>
  tablesOf(server).getCityDefine(holders.length)?.cfgData;

/** The robots that are in sects, the strongest first. */
export const soldiersOf = ({ turn }: Server, sid: string) => turn.robots(sid).filter(sectOf);

/** Those who defend an island, the strongest first. */
export function guardsOf(server: Server, { sid, holders }: Island): Role[] {
  if (holders.length === 0) return [];
  const { first, perCity, zeal } = ROBOT_GUARDS;
  const robots = soldiersOf(server, sid).slice(
    0,
    first + perCity * holders.length + (Number(sid) % (zeal + 1)),
  );
  const players = sid === server.sid ? warOf(server).guards.map(uid => server.turn.role(uid)!) : [];
  return [...robots, ...players]
    .map(role => ({ role, power: powerOf(role) }))
    .sort((a, b) => b.power - a.power)
    .slice(0, MOST_GUARDS)
    .map(({ role }) => role);
}

export function islandRecord(server: Server, island: Island) {
  const guards = guardsOf(server, island);
  const citys = tablesOf(server)
    .cityMap.values()
    .map(({ id }) => ({ cityId: id, sect: island.holders[id - 1] }));
  const { sid, boom } = island;
  return { sid: nameOf(server, sid), boom, citys, defendNum: guards.length, defendPower: powerOfAll(guards) };
}

export function islandChanged(server: Server, island: Island): void {
  tellAll(server, msg.SCJuezhanlingxiaoIslandChange, { island: islandRecord(server, island) });
}

export function addCity(server: Server, island: Island, holder: Holder): void {
  island.holders.push(holder);
  island.boom += lastCityOf(server, island)!.firstflourish;
}

/** Gives an island's next city to one of its robot sects, each in its turn. */
export function addRobotCity(server: Server, island: Island): void {
  const sects = sectsOn({ turn: server.turn, sid: island.sid }).filter(sect => !sect.isSystem);
  addCity(server, island, holderOf(sects[island.holders.length % sects.length]));
}

/** An hour passes: held cities prosper, and the other servers take what is due. */
export function prosper(at: Moment): void {
  const war = warOf(at);
  for (const island of war.islands)
    for (const { cfgData } of tablesOf(at).cityMap.values().slice(0, island.holders.length))
      island.boom += cfgData.flourish;
  for (const [index, island] of rivalsOf(at).entries()) {
    const isDue = (at.now - war.openTime) / DAY > island.holders.length * PACES[index];
    if (isDue && !isComplete(at, island)) addRobotCity(at, island);
  }
}

/** Moves a share of an island's prosperity to another, and tells how much. */
export function plunder(server: Server, raider: Island, victim: Island): number {
  const { plundered } = warOf(server);
  const loot = Math.ceil(victim.boom * LOOT);
  victim.boom -= loot;
  raider.boom += loot;
  plundered.push(victim.sid);
  tellAll(server, msg.SCJuzhanlingxiaoBeRobSids, { beRobSids: plundered.map(sid => nameOf(server, sid)) });
  for (const island of [raider, victim]) islandChanged(server, island);
  return loot;
}
