/*
 * Checks the guide at three depths: how one step matches a trigger, in which order the steps of a
 * task exit and start, and how long the first task holds back movement and battle. The later tests
 * go through activate, which fills the config tables, records each start and exit, and hands back
 * a function that performs a deed and reports what it caused at once and what came later.
 */
import { startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { GuideDefine } from '@/config/rows/task';
import type { RawRows } from '@/config/tables';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { ServiceCenter } from '../ServiceCenter';
import { GuideBehavior } from './GuideBehavior';
import { GuideEvents, GuideManager } from './GuideManager';

type Step = Omit<RawRows['cfgGuide'], 'id' | 'type'>;

/**
 * One instance serves all tests here, so steps and locks live on it until a new task or a restart
 * replaces them.
 */
const guide = GuideManager.getInstance();
const onlyTab1 = [{ trigger: 'tab', param: [1] }];

// The columns are the step's row, the trigger fired, its parameter, and whether the step starts.
// An empty trigger list never starts, even with parameters. Where parameters are listed for the
// fired trigger they alone decide, by strict equality: '1' is not 1, and the name need not be in
// the list. A prefix without an id matches every id, while a name with an id matches only itself.
test.each<[Step, string, unknown, boolean]>([
  [{}, 'tab', undefined, false],
  [{ triggerParam: onlyTab1 }, 'tab', 1, false],
  [{ trigger: ['tab'] }, 'tab', 3, true],
  [{ trigger: ['tab'], triggerParam: onlyTab1 }, 'tab', 0, false],
  [{ trigger: ['tab'], triggerParam: onlyTab1 }, 'tab', '1', false],
  [{ trigger: ['other'], triggerParam: onlyTab1 }, 'tab', 1, true],
  [{ trigger: ['trigger_complete_task_'] }, 'trigger_complete_task_12', undefined, true],
  [{ trigger: ['trigger_complete_task_1'] }, 'trigger_complete_task_12', undefined, false],
  [{ trigger: ['trigger_loc_open_'] }, 'trigger_loc_close_7', undefined, false],
  [{ trigger: 'one,tab,three' }, 'tab', undefined, true],
])('%j starts on %s %j: %s', (row, name, param, starts) => {
  const step = new GuideBehavior({ overlay: () => undefined, fireLater() {} });
  step.initConfig(new GuideDefine({ id: 1, type: 1, ...row }, ServiceCenter.cfgService.cfg));
  expect(step.checkStartEvent(name, param)).toBe(starts);
});

/** Makes these the steps of a task, numbered from 1, and tells what they do: "+2" starts, "-2" exits. */
async function activate(taskId: number, steps: Step[]) {
  const session = await startSession();
  const { cfg, coreContainer } = ServiceCenter.cfgService;
  const gIds = steps.map((_, index) => index + 1);
  coreContainer.guideMap.fill(
    gIds.map(id => ({ id, type: 1, ...steps[id - 1] })),
    cfg,
  );
  // Step 99 has no row, so each activation also passes through the branch that logs an error and
  // carries on; hence the silenced console. Task 900 has no steps and serves as the other task to
  // switch to.
  coreContainer.targetTaskMap.fill([{ id: taskId, gIds: [...gIds, 99] }, { id: 900 }], cfg);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const log: string[] = [];
  for (const [method, sign] of [
    ['excuet', '+'],
    ['exit', '-'],
  ] as const) {
    // Taken before the spy replaces it, so that the logged call still does the real work.
    const real = GuideBehavior.prototype[method];
    vi.spyOn(GuideBehavior.prototype, method).mockImplementation(function (this: GuideBehavior) {
      log.push(sign + this.getCfg().key);
      real.call(this);
    });
  }
  guide.onActiveTask(taskId);
  const after = async (deed: string | (() => void)) => {
    if (typeof deed === 'string') guide.onTrigger(deed);
    else deed();
    // Emptied before settling, which separates what the deed did directly from what a step fired
    // for the end of the frame.
    const atOnce = log.splice(0);
    await session.settle();
    return [atOnce, log.splice(0)].map(part => part.join(' '));
  };
  return after;
}

test('a trigger finishes all steps that wait for it and starts one; what they fire follows at the end of the frame', async () => {
  const after = await activate(7, [
    { trigger: ['a'], finish: ['b'], complete: 'c' },
    { trigger: ['a', 'b'], finish: ['b'] },
    { trigger: ['a', 'c'] },
    { trigger: ['d'], skip: 1 },
  ]);
  expect(await after('a')).toEqual(['+1', '']);
  // Step 1 is already active, so the same trigger passes on to step 2.
  expect(await after('a')).toEqual(['+2', '']);
  // Step 2 exits and is then the first idle step that starts on b, so it begins again at once.
  // Step 1 fires c on its exit, which starts step 3 later.
  expect(await after('b')).toEqual(['-1 -2 +2', '+3']);
  // Only step 4, with skip set, outlives the end of its task; it can still start below, until
  // another task removes it.
  expect(await after(() => guide.onCompleteTask(7))).toEqual(['-2 -3', '']);
  expect(await after('a')).toEqual(['', '']);
  expect(await after('d')).toEqual(['+4', '']);
  expect(await after(() => guide.onActiveTask(900))).toEqual(['-4', '']);
  expect(await after('d')).toEqual(['', '']);
});

// The locks are listed as movement, then fight. The battle trigger frees only the fight, while
// leaving the task frees both.
test.each<[string, () => void, boolean[], number]>([
  ['its trigger', () => guide.onTrigger(GuideTrigger.TriggerBattleStart), [true, false], 1],
  ['the end of the task', () => guide.onCompleteTask(1), [false, false], 1],
  ['another task', () => guide.onActiveTask(900), [false, false], 1],
  ['a restart', () => ServiceCenter.instance.clear(), [false, false], 0],
])("the first task's hold on the battle ends with %s", async (_, deed, locks, starts) => {
  const after = await activate(1, [{ trigger: [GuideTrigger.TriggerBattleStart] }]);
  const start = vi.fn();
  guide.addEventListener(GuideEvents.BattleStart, start);
  expect([guide.getLockAutoMove(), guide.getLockAutoFight()]).toEqual([true, true]);
  // The step never starts, although it names this trigger: the manager handles the battle trigger
  // and returns before it looks at the steps.
  expect(await after(deed)).toEqual(['', '']);
  expect([guide.getLockAutoMove(), guide.getLockAutoFight()]).toEqual(locks);
  // A repeated trigger finds the lock open and announces nothing more, so the count stays at 1.
  // After a restart it is 0, as the listener was removed too.
  guide.onTrigger(GuideTrigger.TriggerBattleStart);
  expect(start).toHaveBeenCalledTimes(starts);
});
