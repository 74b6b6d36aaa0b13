/** Robbing a car, and taking the loss back. The robber keeps his share either way. */

import type { ItemRef } from '@/core/const/items';
import { onLacquer } from '@/core/const/palette';
import {
  ESCORT,
  EscortLogType,
  EscortRefusal,
  EscortReportId,
  HELPER_THANKS,
} from '@/core/const/sect/escort';
import { msgChat, msgEscort } from '@/generated/messages';
import { shareOf } from '@/services/escort/formulas';
import type { Battle, Fighter } from '../battle/Fighter';
import { fight } from '../battle/fight';
import { fightersOf } from '../battle/fighters';
import { MINUTE } from '../kit/calendar';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState, type Server, serverState } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { grantForSect, onlineMembersOf, requireSect, sectOf } from '../ledger/sect/sects';
import { announceTo } from '../ledger/social/chat';
import { sendMail } from '../ledger/social/mail';
import { carRow, MOST_REPORTS, type Run, report } from './road';

/**
 * One side's account of a robbery that succeeded. `rob` writes two of these as separate objects
 * with the same `time`, one into each role's list, so a later change to the owner's line does not
 * reach the robber's.
 */
export interface Log {
  /** Names the robbery on its server. */
  time: number;
  type: EscortLogType;
  /** The other one, with his name and his sect's. */
  uid: string;
  nick: string;
  sectName: string;
  carId: number;
  carUid: number;
  /**
   * Set by `seize` on the owner's line, after which `logAt` refuses it and a robot's late answer
   * is dropped.
   */
  isSeize: boolean;
  /** When the sect was last called. */
  calledAt?: number;
}

const MOST_LOGS = 30;
const BETWEEN_CALLS_MS = MINUTE;

export const logsOf = roleState('escortLogs', (): Log[] => []);

/** The robberies that the reports tell of, as line-ups whose time is their seed. */
const fights = serverState('escortFights', (): { time: number; sides: [Fighter[], Fighter[]] }[] => []);

export function lossOf(role: Role, quality: number): ItemRef[] {
  const row = carRow(role, quality);
  return shareOf(rewardItems(role, row.cfgData.reward), row);
}

/**
 * Finds the owner's line that may still be avenged. The type is checked as well, because the
 * robber's own line of the same robbery has the same `time` but is of type `Snatch`.
 */
export function logAt(owner: Role, time: number): Log {
  const log = logsOf(owner).find(other => other.time === time && other.type === EscortLogType.Snatched);
  if (!log) refuse(EscortRefusal.Forgotten);
  return log.isSeize ? refuse(EscortRefusal.Seized) : log;
}

/** `log` is the owner's line, where the robber has won. */
export function rob(robber: Role, owner: Role, run: Run): { battle: Battle; log?: Log } {
  // The time is both the key of the robbery and the seed of its fight, so it must rise strictly
  // among the stored fights. With the last one at 5000 and the clock still at 5000, this one gets
  // 5001. A lost attempt is not stored, so its time can come up again.
  const time = Math.max(owner.now, (fights(owner).at(-1)?.time ?? 0) + 1);
  const sides: [Fighter[], Fighter[]] = [fightersOf(robber), fightersOf(owner)];
  const { battle, isWon } = fight(owner.tables, ...sides, { seed: String(time) });
  if (!isWon) return { battle };
  run.beRob = true;
  // The reports have the same cap but also hold departures and arrivals, so these line-ups last at
  // least as long as the report that points to them.
  pushCapped(fights(owner), { time, sides }, MOST_REPORTS);
  const write = (role: Role, type: EscortLogType, other: Role) => {
    const names = { uid: other.uid, nick: other.nick, sectName: sectOf(other)?.name ?? '' };
    const log = { time, type, ...names, carId: run.id, carUid: run.carUid, isSeize: false };
    pushCapped(logsOf(role), log, MOST_LOGS);
    role.push(msgEscort.SCEscortLog, { time, log });
    return log;
  };
  write(robber, EscortLogType.Snatch, owner);
  report(owner, { id: EscortReportId.Robbed, params: [owner.nick, robber.nick, onLacquer.good], time });
  return { battle, log: write(owner, EscortLogType.Snatched, robber) };
}

/**
 * Fights the stored sides again with the seed that `rob` used, and refuses once they are no longer
 * kept.
 */
export function replay(server: Server, time: number): Battle {
  const { sides } = fights(server).find(other => other.time === time) ?? refuse(EscortRefusal.Forgotten);
  return fight(server.turn.world.tables, ...sides, { seed: String(time) }).battle;
}

/** The owner is paid at once for his own win, and by mail for a sect mate's. */
export function seize(avenger: Role, owner: Role, log: Log): { battle: Battle; awards: ItemRef[] } {
  // The robber is met with his fighters of this moment, not with the line-up kept from the
  // robbery. The fight is not stored, so `replay` cannot show it.
  const { battle, isWon } = fight(owner.tables, fightersOf(avenger), fightersOf(owner.turn.role(log.uid)!));
  if (!isWon) return { battle, awards: [] };
  log.isSeize = true;
  owner.push(msgEscort.SCEscortLog, { time: log.time, log });
  const loss = lossOf(owner, log.carId);
  if (avenger === owner) return { battle, awards: grantForSect(owner, loss) };
  announceTo(onlineMembersOf(owner.turn, requireSect(avenger)), {
    id: ESCORT.helpedLine,
    params: [avenger.nick, log.nick, owner.nick],
    about: avenger,
  });
  if (!owner.robot)
    sendMail(owner, { id: ESCORT.seizedMail, params: [avenger.nick, log.nick], awards: loss });
  // The helper gets a fixed thank-you, not the loss itself, which has gone to the owner. A robot
  // gets nothing.
  return { battle, awards: avenger.robot ? [] : grantForSect(avenger, [HELPER_THANKS]) };
}

export function callForHelp(owner: Role, log: Log): void {
  // A first call has no `calledAt` and passes. After that, a call exactly one `BETWEEN_CALLS_MS`
  // later is allowed again.
  if (log.calledAt && owner.now < log.calledAt + BETWEEN_CALLS_MS) refuse(EscortRefusal.JustCalled);
  log.calledAt = owner.now;
  const { level = 0, power = 0 } = owner.turn.role(log.uid)!.card;
  announceTo(onlineMembersOf(owner.turn, requireSect(owner)), {
    notice: msgChat.SCChatEscortNotify,
    id: ESCORT.helpLine,
    params: [log.sectName, log.nick, level, power],
    uid: owner.uid,
    logTime: log.time,
    robUid: log.uid,
  });
}
