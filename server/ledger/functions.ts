/*
 * Tells whether a function of the game is open to a role, by gathering the role's figures and
 * handing them to conditionHolds with the condition from the table. A function without a row is
 * judged by an empty condition.
 */
import { ResultCode } from '@/net/ResultCode';
import { conditionHolds } from '@/services/functionopen/conditionHolds';
import { calendarDayOf } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { tasksToGo } from './chain';
import { levelOf, surplusExp, vipOf } from './level';
import { sectOf } from './sect/sects';

/** The gate of a function, by the rule that the client goes by. */
export function isFunctionOpen(role: Role, funId: number): boolean {
  const { condition = {} } = role.tables.funcContainer.getFunOpenDefine(funId)?.cfgData ?? {};
  return conditionHolds(condition, {
    level: levelOf(role),
    vip: vipOf(role),
    // The figures from here on are passed as functions, so each is worked out only if the
    // condition asks for it.
    sectLevel: () => sectOf(role)?.level ?? 0,
    isExpFull: () => surplusExp(role) >= 0,
    tasksToGo: (taskId, mustComplete) => tasksToGo(role, taskId, mustComplete),
    // Counts calendar days and not spans of 24 hours; it is 0 on the day of opening.
    serverDays: () => calendarDayOf(role.now) - calendarDayOf(role.serverOpenTime),
  });
}

export function requireFunction(role: Role, funId: number): void {
  if (!isFunctionOpen(role, funId)) refuse(ResultCode.NotOpen);
}
