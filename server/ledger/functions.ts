import { ResultCode } from '@/net/ResultCode';
import { conditionHolds, midnightsSince } from '@/services/functionopen/conditionHolds';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { levelOf, surplusExp, vipOf } from './level';

/** What the gates ask of other features. Each sets its own answer; until then it is that of a world without it. */
export const gateAnswers = {
  tasksToGo: (_role: Role, _taskId: number, _mustComplete: boolean): number => 0,
  sectLevel: (_role: Role): number => 0,
};

/** The gate of a function, by the rule that the client goes by. */
export function isFunctionOpen(role: Role, funId: number): boolean {
  const { condition = {} } = role.tables.funcContainer.getFunOpenDefine(funId)?.cfgData ?? {};
  return conditionHolds(condition, {
    level: levelOf(role),
    vip: vipOf(role),
    sectLevel: () => gateAnswers.sectLevel(role),
    isExpFull: () => surplusExp(role) >= 0,
    tasksToGo: (taskId, mustComplete) => gateAnswers.tasksToGo(role, taskId, mustComplete),
    serverDays: () => midnightsSince(role.serverOpenTime, role.now),
  });
}

export function requireFunction(role: Role, funId: number): void {
  if (!isFunctionOpen(role, funId)) refuse(ResultCode.NotOpen);
}
