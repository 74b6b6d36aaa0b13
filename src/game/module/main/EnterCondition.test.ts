/*
 * Checks the rules for entrances of the main screen on real table rows. The first test shuts and
 * opens one gate at a time and expects the entrance to follow; the second opens every activity and
 * watches the top rows grow with the player's task. Services are steered by spies, or by messages
 * pushed into the session, and the spies are restored after each case so that none reaches the
 * next.
 */
import { type Session, startSession } from '@test/support/services';
import { containersOf } from '@test/support/tables';
import { expect, onTestFinished, test, vi } from 'vitest';
import { EnterLayout } from '@/core/const/adventure/map';
import { PlatformFuncId } from '@/core/const/login';
import { EnvManager } from '@/core/EnvManager';
import { GameManager } from '@/game/GameManager';
import { SdkBase } from '@/game/sdk/SdkBase';
import { msgActivity } from '@/generated/messages';
import { ActivityInfo } from '@/services/activity/ActivityInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EnterCondition } from './EnterCondition';

const INVESTMENT = 21701;
const [WELFARE_ENTRANCE, HUNT_ENTRANCE] = [40100, 40105];

function holds(id: number): boolean {
  // The id must be in the table; the assertion doesn't check that.
  return EnterCondition.condition(ServiceCenter.cfgService.coreContainer.getEnterDefine(id)!);
}

function openAllActivities(): void {
  vi.spyOn(ServiceCenter.activityService, 'activityIsOpenByActEnterId').mockReturnValue(true);
}

/** The investment has two rewards. */
function claimInvestment(gotIds: number[]): void {
  const { activityService, cfgService } = ServiceCenter;
  // Both rows belong to the investment, so `[1]` as claimed leaves one reward, and `[1, 2]` leaves
  // none.
  const rows = containersOf({ cfgAct26: [1, 2].map(id => ({ id, actid: INVESTMENT })) }).activityContainer;
  // A closed activity would hide the entrance before its rewards are even counted.
  openAllActivities();
  vi.spyOn(cfgService.activityContainer, 'getAct26Defines').mockImplementation(rows.getAct26Defines);
  vi.spyOn(activityService, 'getActIdsByEnterId').mockReturnValue([INVESTMENT]);
  vi.spyOn(activityService, 'getActivityDataByActId').mockReturnValue(
    new ActivityInfo().parse(INVESTMENT, msgActivity.Activity.create({ act26: { gotIds } })),
  );
}

/**
 * The entrance needs a competition that has begun and has not ended, so the two cases below each
 * vary one flag and hold the other at its open value.
 */
function setCompetition(hasBegun: boolean, hasEnded: boolean): void {
  vi.spyOn(ServiceCenter.competitionService, 'isBegain').mockReturnValue(hasBegun);
  vi.spyOn(ServiceCenter.competitionService, 'isEnd').mockReturnValue(hasEnded);
}

function setShare(isFinished: boolean): void {
  // Needed first, for the same reason as with the investment: the share flag is looked at once the
  // activity is open.
  openAllActivities();
  vi.spyOn(ServiceCenter.activityService, 'activityActShareFinished', 'get').mockReturnValue(isFinished);
}

interface Gate {
  gate: string;
  id: number;
  /**
   * Brings the gate into the wanted state. It may return a promise, which the test awaits.
   */
  set(isOpen: boolean, session: Session): unknown;
}

test.for<Gate>([
  {
    gate: 'the debug setting',
    id: 10103,
    set: isOpen => vi.spyOn(EnvManager.getInstance(), 'debug', 'get').mockReturnValue(isOpen),
  },
  {
    gate: 'the platform',
    id: PlatformFuncId.SVIP,
    // Without an SDK the platform has no say; the bare prototype serves as one that hides this
    // entrance.
    set: isOpen =>
      vi
        .spyOn(GameManager.getInstance(), 'currentSDK', 'get')
        .mockReturnValue(isOpen ? undefined : SdkBase.prototype),
  },
  { gate: 'an open activity', id: 50116, set: isOpen => isOpen && openAllActivities() },
  { gate: 'a reward left to claim', id: 40120, set: isOpen => claimInvestment(isOpen ? [1] : [1, 2]) },
  { gate: 'a share left to make', id: PlatformFuncId.Share, set: isOpen => setShare(!isOpen) },
  { gate: 'a competition that has begun', id: 50106, set: isOpen => setCompetition(isOpen, false) },
  { gate: 'a competition that is not over', id: 50106, set: isOpen => setCompetition(true, !isOpen) },
  {
    gate: 'a sect',
    id: 20120,
    // A message without a sect is how the player comes to have none.
    set: (isOpen, session) => session.push('SCScetChange', isOpen ? { sect: { sectName: '青云门' } } : {}),
  },
])('entrance $id needs $gate', async ({ id, set }) => {
  const session = await startSession('lv30');
  onTestFinished(() => void vi.restoreAllMocks());
  // Shut comes before open in the same session, so a case may leave the shut state to the
  // defaults, as the one for an open activity does.
  for (const isOpen of [false, true]) {
    await set(isOpen, session);
    expect(holds(id)).toBe(isOpen);
  }
});

test('with every activity open, the top rows fill up slowly', async () => {
  const session = await startSession('new');
  onTestFinished(() => void vi.restoreAllMocks());
  // With the activities out of the way, what holds an entrance back is its other conditions, such
  // as level and task.
  openAllActivities();
  const topRowsAt = async (task: number) => {
    await session.gm('task', task);
    const enters = ServiceCenter.cfgService.coreContainer.getAllEnters().map(row => row.cfgData);
    return enters
      .filter(({ id, layout }) => layout === EnterLayout.RightTop && holds(id))
      .map(({ id }) => id);
  };
  // Task 1 shows nothing and task 20 the first entrance. Task 37 may show six at most, and the
  // hunt has to appear exactly between 44 and 45.
  expect(await topRowsAt(1)).toEqual([]);
  expect(await topRowsAt(20)).toEqual([WELFARE_ENTRANCE]);
  expect((await topRowsAt(37)).length).toBeLessThanOrEqual(6);
  expect(await topRowsAt(44)).not.toContain(HUNT_ENTRANCE);
  expect(await topRowsAt(45)).toContain(HUNT_ENTRANCE);
});
