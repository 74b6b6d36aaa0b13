/*
 * Checks that function gates open exactly when their condition is met, by moving a test session
 * across each threshold.
 */
import { startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { ServiceCenter } from '../ServiceCenter';

const { functionOpenService: functions, cfgService, playerService } = ServiceCenter;

test('every kind of condition closes a gate until it holds', async () => {
  const session = await startSession();
  // The state before the step is compared too, so a gate that was already open fails.
  const opensWith = async (funId: number, step: () => unknown) => {
    const before = functions.isOpen(funId);
    await step();
    expect([before, functions.isOpen(funId)], `function ${funId}`).toEqual([false, true]);
  };
  await session.gm('level', 17);
  await opensWith(4, () => session.gm('level', 18));
  await opensWith(10, () => session.gm('vip', 1));
  await opensWith(8100013, () => session.push('SCScetChange', { sect: { sectLevel: 2 } }));
  await session.gm('level', 89);
  await opensWith(2000024, () =>
    session.gm('give', ResourceId.Exp, cfgService.userContainer.getUserLvInfo(89)!.cfgData.exp),
  );

  playerService.userInfo.serverOpenTime = Date.parse('2030-01-01T23:00+08:00');
  // The server opened at 23:00, so one hour later its second calendar day begins in +08:00. The
  // gate is shut a millisecond before midnight and open at midnight, long before 24 hours have
  // passed.
  const midnight = Date.parse('2030-01-02T00:00+08:00');
  const now = vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(midnight - 1);
  await opensWith(2050012, () => now.mockReturnValue(midnight));
});

test('a task gate counts along the chain, whatever the ids', async () => {
  const session = await startSession();
  // Task 17 comes last despite its lowest id, so comparing ids would misjudge the order.
  const chain = [
    { id: 18, next: 21 },
    { id: 21, next: 17 },
    { id: 17, next: 0 },
  ];
  cfgService.coreContainer.targetTaskMap.fill(
    chain.map(task => ({ ...task, taskMax: 2 })),
    cfgService.cfg,
  );
  const [reach21, complete17] = [3, 8020021];
  // Task, count, whether each gate is open, and the text. Finishing 18 is not enough for the first
  // gate: 21 must be the current task.
  const standings = [
    [18, 2, [false, false], '2个任务后开启'],
    [21, 0, [true, false], '1个任务后开启'],
    [17, 1, [true, false], '1个任务后开启'],
    [17, 2, [true, true], '0个任务后开启'],
  ] as const;
  for (const [taskId, num, open, text] of standings) {
    await session.push('SCGoaltaskChange', { taskDict: { [taskId]: { num } } });
    expect([functions.isOpen(reach21), functions.isOpen(complete17)]).toEqual(open);
    expect(functions.closedText(complete17)).toBe(text);
  }
});
