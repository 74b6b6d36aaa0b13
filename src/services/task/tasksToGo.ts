import type { CoreContainer } from '@/config/containers/CoreContainer';

/**
 * The steps along the chain from the current task to one ahead; 0 for any other. The current one counts only when it
 * must be complete and isn't. The local world asks it too.
 */
export function tasksToGo(
  { getTargetTaskDefine, targetTaskMap }: CoreContainer,
  current: { id: number; num: number },
  taskId: number,
  mustComplete: boolean,
): number {
  let row = getTargetTaskDefine(current.id)?.cfgData;
  if (taskId === current.id) return mustComplete && row && current.num < row.taskMax ? 1 : 0;
  for (let steps = 1; row?.next && steps <= targetTaskMap.size; steps++) {
    if (row.next === taskId) return steps;
    row = getTargetTaskDefine(row.next)?.cfgData;
  }
  return 0;
}
