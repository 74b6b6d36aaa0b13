/** The sect war as one server keeps it. The three other islands are played by their robots, within this state. */

import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { SECT_WAR_FUNCTION, type WarLog, WarRefusal } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg, msgChat } from '@/generated/messages';
import type { Fields, MessageType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { serverOf } from '../gate/servers';
import { DAY, HOUR, MINUTE, ZONE_OFFSET } from '../kit/calendar';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { type Server, serverState } from '../kit/state';
import { levelOf } from '../ledger/level';
import { grantForSect, requireSect, type Sect } from '../ledger/sect/sects';
import { announce } from '../ledger/social/chat';
import { payOrMail } from '../ledger/social/mail';
import type { Assault } from './Assault';
import type { Guardian } from './guardian';
import type { HallFight } from './hall';
import type { Raid } from './raids';

/** A server at a time, which lies in the past while missed hours are made up for. A role is its own server now. */
export type Moment = Server & { now: number };

export interface Holder {
  sectUid: string;
  sectName: string;
  flag: number;
  flagName: string;
}

export interface Island {
  sid: string;
  boom: number;
  /** Of its cities, from the first on. */
  holders: Holder[];
}

export interface War {
  /** 0 before the first war. */
  openTime: number;
  endTime: number;
  isOpen: boolean;
  /** One that a GM opened is fought at any hour. */
  isByHand: boolean;
  /** The last full hour that has been dealt with. */
  hour: number;
  islands: Island[];
  /** The players who have joined the guards. */
  guards: string[];
  /** The battle for the next city, until all are taken. */
  city?: Assault;
  boss?: Guardian;
  raids: Raid[];
  raidsWon: number;
  plundered: string[];
  /** Until when a GM has opened the sign-up. */
  signupEnd: number;
  isSignup: boolean;
  hallFight?: HallFight;
  hall?: Holder & { sid: string };
  /** By server: how near it has come to the hall, in percent. */
  progress: Record<string, number>;
  logs: { id: WarLog; time: number; params: string[] }[];
}

export const WAR_EVENT = 'war';
export const WAR_DAYS = 20;

const MOST_LOGS = 200;

export const freshWar = (): War => ({
  openTime: 0,
  endTime: 0,
  isOpen: false,
  isByHand: false,
  hour: 0,
  islands: [],
  guards: [],
  city: undefined,
  boss: undefined,
  raids: [],
  raidsWon: 0,
  plundered: [],
  signupEnd: 0,
  isSignup: false,
  hallFight: undefined,
  hall: undefined,
  progress: {},
  logs: [],
});

export const warOf = serverState('war', freshWar);

export const tablesOf = ({ turn }: Server) => turn.world.tables.jzlxContainer;

/** What the wire calls a server's id in the war. */
export const nameOf = ({ turn }: Server, sid: string) => serverOf(turn, sid)!.name;

export const holderOf = ({ uid, name, flag, flagName }: Sect): Holder => ({
  sectUid: uid,
  sectName: name,
  flag,
  flagName,
});

export const timeOfDay = (time: number) => (time - ZONE_OFFSET) % DAY;

export function atClock(clock: string): number {
  const [hours, minutes] = clock.split(':').map(Number);
  return hours * HOUR + minutes * MINUTE;
}

export const isFightingTime = (at: Moment) =>
  warOf(at).isByHand || timeOfDay(at.now) >= atClock(GameConst.JZLX_att_time[0]);

export function requireWar(role: Role): War {
  return warOf(role).isOpen ? warOf(role) : refuse(ResultCode.ActivityClosed);
}

/** Refuses whoever may not take part. */
export function requireWarrior(role: Role, right?: 'enroll'): War {
  const war = requireWar(role);
  requireSect(role, right);
  if (!isOfAge(role)) refuse(ResultCode.LevelTooLow);
  return war;
}

/** The same, and outside the hours of fighting. */
export function requireFighter(role: Role, right?: 'enroll'): War {
  const war = requireWarrior(role, right);
  return isFightingTime(role) ? war : refuse(WarRefusal.OutOfHours);
}

export function isOfAge(role: Role): boolean {
  return levelOf(role) >= role.tables.funcContainer.getLevelFor(SECT_WAR_FUNCTION);
}

export function tellAll<Notice extends object>(
  server: Server,
  type: MessageType<Notice>,
  fields: Fields<Notice>,
): void {
  for (const role of server.turn.onlinePlayers(server.sid)) role.push(type, fields);
}

export function note(at: Moment, id: WarLog, ...params: (string | number)[]): void {
  const log = { id, time: at.now, params: params.map(String) };
  pushCapped(warOf(at).logs, log, MOST_LOGS);
  tellAll(at, msg.SCJuezhanlingxiaoAddLog, { log });
}

/** Says a chat line, unless it is old news. `island` is where its link leads. */
export function proclaim(at: Moment, id: number, params: string[], island?: string): void {
  if (at.turn.now - at.now < MINUTE)
    announce(at, { id, params, sid: island, notice: msgChat.SCChatJuezhanlingxiaoNoitfy });
}

export function payOut(
  role: Role,
  awards: readonly ItemRef[],
  isPresent: boolean,
  mail: { id: number; params: (string | number)[] },
): void {
  if (!role.robot) payOrMail(role, { ...mail, awards }, isPresent, items => grantForSect(role, items));
}

/** The reward of the bracket in which a rank lies. */
export function rewardOfRank(brackets: { cfgData: { min: number; reward: number } }[], rank: number): number {
  return brackets.find(({ cfgData: { min } }) => min === 0 || rank <= min)!.cfgData.reward;
}
