/*
 * Counts the uses a role has spent of limited actions, while the allowance is worked out afresh
 * from config row, VIP level and cards whenever it is needed. Each new count goes through
 * `setSpent`, which also marks the id for a notice to the client. `recoverTimes` and
 * `resetDailyTimes` lower the counts again.
 */
import type { TimesDefine } from '@/config/rows/core';
import { timesSpent } from '@/core/const/TaskType';
import { msgTimes } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { usesGranted } from '@/services/times/usesGranted';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';
import { gathered } from './gathered';
import { vipOf } from './level';
import { did } from './progress';
import { cards } from './trade/cards';

export interface Counter {
  id: number;
  /** The uses spent. */
  num: number;
  /** When the next use comes back, for a counter that recovers. */
  recoverTime?: number;
}

/** Only those of which something is spent. */
const counters = roleState('times', (): Record<number, Counter> => ({}));

const changed = gathered(
  () => new Set<number>(),
  (role, ids) => {
    // Read at push time, so a counter deleted meanwhile is told as 0 spent.
    for (const id of ids) role.push(msgTimes.SCTimesChangeNoitce, { times: counterOf(role, id) });
  },
);

export function timesRow(role: Role, id: number): TimesDefine {
  return role.tables.coreContainer.getTimesInfoById(id) ?? refuse(ResultCode.NotFound);
}

export function counterOf(role: Role, id: number): Counter {
  // The fallback is not stored; changing it would keep nothing.
  return counters(role)[id] ?? { id, num: 0 };
}

export function timesLeft(role: Role, id: number): number {
  const held = cards(role);
  const zhizun = held.zhizun && role.tables.vipTaskContainer.getZhiZun();
  const max = usesGranted(timesRow(role, id), { vip: vipOf(role), zhizun, isBlessed: Boolean(held.zhufu) });
  return Math.max(0, max - counterOf(role, id).num);
}

/** Uses a counter, or refuses. */
export function spendTimes(role: Role, id: number, uses = 1): void {
  if (timesLeft(role, id) < uses) refuse(ResultCode.NoTimesLeft);
  setSpent(role, id, counterOf(role, id).num + uses);
  did(role, timesSpent(id), uses);
}

export function setSpent(role: Role, id: number, num: number): void {
  const interval = recoveryOf(role, id);
  // A running recovery keeps its moment, so spending again doesn't postpone it.
  const recoverTime = interval ? (counterOf(role, id).recoverTime ?? role.now + interval) : undefined;
  if (num > 0) counters(role)[id] = { id, num, recoverTime };
  else delete counters(role)[id];
  changed(role).add(id);
}

/** Gives back the uses whose time has come. */
export function recoverTimes(role: Role): void {
  for (const counter of Object.values(counters(role))) {
    const interval = recoveryOf(role, counter.id);
    if (!interval || !counter.recoverTime || counter.recoverTime > role.now) continue;
    // With an interval of 60 s, due at 100 s and now 230 s: 1 + floor(130 / 60) = 3 uses, cut to 2
    // if only 2 were spent.
    const due = 1 + Math.floor((role.now - counter.recoverTime) / interval);
    const uses = Math.min(due, counter.num, recoveriesLeft(role, counter.id));
    const limit = rulesOf(role, counter.id)?.recoverid;
    // Charged before the counter's own `setSpent`, which then clears `recoverTime` if no
    // recoveries are left.
    if (limit) setSpent(role, limit, counterOf(role, limit).num + uses);
    // Must precede `setSpent`, which carries this moment over.
    counter.recoverTime += uses * interval;
    setSpent(role, counter.id, counter.num - uses);
  }
}

export function resetDailyTimes(role: Role): void {
  for (const { id } of Object.values(counters(role))) {
    if (rulesOf(role, id)?.dayReset) setSpent(role, id, 0);
  }
}

function rulesOf(role: Role, id: number) {
  return role.tables.coreContainer.getTimesInfoById(id)?.cfgData.value;
}

function recoveryOf(role: Role, id: number): number {
  // Milliseconds; 0 means that nothing recovers, be it for want of a row, an interval or
  // recoveries left.
  return recoveriesLeft(role, id) > 0 ? (rulesOf(role, id)?.recover ?? 0) * 1000 : 0;
}

/** A counter may name another that counts its recoveries of the day. */
function recoveriesLeft(role: Role, id: number): number {
  const limit = rulesOf(role, id)?.recoverid;
  return limit ? timesLeft(role, limit) : Infinity;
}
