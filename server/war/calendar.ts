/** The war from its first hour to its last. Hours in which nobody was there are made up for, one by one. */
import { WarLine, WarMail } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { HOUR } from '../kit/calendar';
import type { Server } from '../kit/state';
import type { Span } from '../kit/timetable';
import { rewardItems } from '../ledger/grant';
import { sectOf } from '../ledger/sect/sects';
import { sendMail } from '../ledger/social/mail';
import { disbandRaids, robotsAttack } from './attack';
import { breakOffCity, noteCityBegun, openCity, robotsStormCity } from './city';
import { dismissBoss, raiseBoss } from './guardian';
import { beRaided } from './guards';
import { contestHall, isHallDue, robotsFightForHall } from './hall';
import { foundIslands, islandChanged, islandOf, islandRecord, prosper } from './islands';
import { robotsGather, robotsJoin } from './raids';
import { hallRecord, rewardVictors } from './throne';
import { freshWar, type Moment, nameOf, proclaim, tablesOf, tellAll, timeOfDay, warOf } from './war';

/** What happens at which hours of the day. */
const HOURS: [hours: number[], happen: (at: Moment) => void][] = [
  [[0], endDay],
  [[8], noteCityBegun],
  [[9, 11, 13, 15, 17, 19, 21, 23], robotsStormCity],
  [[10, 16, 21], robotsGather],
  [[12, 18, 22], raiseBoss],
  [[20], at => isHallDue(at) && contestHall(at)],
  [[23], beRaided],
];

const momentOf = ({ turn, sid }: Server, now: number): Moment => ({ turn, sid, now });

export function beginWar(server: Server, { openTime: planned, endTime }: Span, isByHand: boolean): void {
  // The hours of a war that ran before are not fought twice.
  const openTime = Math.min(Math.max(planned, warOf(server).endTime), server.turn.now);
  const times = { openTime, endTime, hour: openTime - (openTime % HOUR) };
  const war = Object.assign(warOf(server), freshWar(), times, {
    isOpen: true,
    isByHand,
    islands: foundIslands(server),
  });
  const islands = war.islands.map(island => islandRecord(server, island));
  tellAll(server, msg.SCJuezhanlingxiaoBegin, { islands, endTime, mainSid: nameOf(server, server.sid) });
  proclaim(momentOf(server, openTime), WarLine.Begun, []);
  openCity(momentOf(server, openTime));
}

/** Brings a running war up to a time. */
export function catchUpWithWar(server: Server, until = server.turn.now): void {
  const war = warOf(server);
  if (!war.isOpen) return;
  const hasHoursDue = war.hour + HOUR <= until;
  while (war.hour + HOUR <= until) {
    war.hour += HOUR;
    const at = momentOf(server, war.hour);
    passMinutes(at);
    prosper(at);
    for (const [hours, happen] of HOURS) if (hours.includes(timeOfDay(at.now) / HOUR)) happen(at);
  }
  passMinutes(momentOf(server, until));
  if (hasHoursDue) for (const island of war.islands) islandChanged(server, island);
}

export function endWar(server: Server, { endTime }: Span): void {
  catchUpWithWar(server, endTime);
  const at = momentOf(server, endTime);
  const war = warOf(server);
  ceaseFire(at);
  rewardVictors(server);
  Object.assign(war, { isOpen: false, endTime, city: undefined });
  tellAll(server, msg.SCJuezhanlingxiaoEnd, { lingxiaoOccupy: hallRecord(server) });
}

/** Midnight: the fights end, the day's raids are forgotten, and prosperity pays all who are in a sect. */
export function endDay(at: Moment): void {
  const war = warOf(at);
  ceaseFire(at);
  Object.assign(war, { raidsWon: 0, plundered: [] });
  tellAll(at, msg.SCJuezhanlingxiaoRobNum, { robNum: 0 });
  tellAll(at, msg.SCJuzhanlingxiaoBeRobSids, {});
  const { boom } = islandOf(at);
  const step = tablesOf(at)
    .getFlourishDefines()
    .findLast(({ cfgData }) => cfgData.id <= boom);
  if (!step) return;
  for (const role of at.turn.players(at.sid).filter(role => role.createTime <= at.now && sectOf(role)))
    sendMail(role, {
      id: WarMail.Prosperity,
      params: [boom],
      awards: rewardItems(role, step.cfgData.reward),
      time: at.now,
    });
}

function passMinutes(at: Moment): void {
  const { boss } = warOf(at);
  if (boss && boss.endTime <= at.now) dismissBoss(at);
  robotsJoin(at);
  robotsAttack(at);
  robotsFightForHall(at);
}

function ceaseFire(at: Moment): void {
  breakOffCity(at);
  disbandRaids(at);
  dismissBoss(at);
  robotsFightForHall(at, true);
}
