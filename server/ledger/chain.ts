/** Where a role stands on the chain of target tasks. */
import { FirstTaskId } from '@/core/const/adventure/task';
import { tasksToGo as tasksBetween } from '@/services/task/tasksToGo';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';

/** The place beyond the end of the chain. */
export const CHAIN_END = 0;

/** The current task and its count. */
export const goal = roleState('goaltask', ({ turn }) => ({
  id: turn.world.skipsTasks ? CHAIN_END : FirstTaskId,
  num: 0,
}));

export function tasksToGo(role: Role, taskId: number, mustComplete: boolean): number {
  return tasksBetween(role.tables.coreContainer, goal(role), taskId, mustComplete);
}
