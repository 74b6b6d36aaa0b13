/*
 * Runs the VIP levels: a role takes the first by using a card, then claims the tasks of the next
 * level and activates it once all are claimed. `tasksOf` follows the current level, so everything
 * else works on the next level's tasks alone. Progress raises the stored best counts and gathers
 * the changed tasks for a push to the client. `rise` is the one way up here, shared by card and
 * activation.
 */
import type { VipTaskDefine } from '@/config/rows/vip';
import { GameConst } from '@/core/const/GameConst';
import { TASKS_A_VIP_LEVEL, VIP_TASK_CLAIM } from '@/core/const/trade/vip';
import { msgViptask } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { tasksToGo } from '../../ledger/chain';
import { isFunctionOpen } from '../../ledger/functions';
import { gathered } from '../../ledger/gathered';
import { grantReward } from '../../ledger/grant';
import { setVip, vipOf } from '../../ledger/level';
import { recompute } from '../../ledger/power';
import { did, totalOf } from '../../ledger/progress';

type Task = VipTaskDefine['cfgData'];

const work = roleState('vipTasks', () => ({
  /** By task: the highest count that it has had, as a holding may shrink. */
  best: {} as Record<number, number>,
  claimed: [] as number[],
}));

const changed = gathered(
  () => new Set<Task>(),
  (role, tasks) => {
    // The level may have risen since.
    const held = tasksOf(role).filter(task => tasks.has(task));
    if (held.length > 0) role.push(msgViptask.SCViptaskChange, { taskDict: recordsOf(role, held) });
  },
);

/** The first level is a gift; each further one is earned by its tasks, for which the past counts too. */
export default feature({
  requests: [
    answer(msgViptask.CSViptaskQuery, role => ({ taskDict: recordsOf(role), isUseCard: vipOf(role) > 0 })),

    answer(msgViptask.CSViptaskUseCard, role => {
      if (vipOf(role) > 0) refuse(ResultCode.AlreadyClaimed);
      // This gate holds for the gift only; later levels ask for claimed tasks instead.
      if (tasksToGo(role, GameConst.XSYD_smxr, false) > 0) refuse(ResultCode.ConditionNotMet);
      return { ...rise(role), isUseCard: true };
    }),

    answer(msgViptask.CSViptaskClaim, (role, { taskId }) => {
      const task = tasksOf(role).find(({ id }) => id === taskId) ?? refuse(ResultCode.NotFound);
      if (isClaimed(role, task)) refuse(ResultCode.AlreadyClaimed);
      if (task.open && !isFunctionOpen(role, task.open)) refuse(ResultCode.NotOpen);
      // `countOf` stops at `taskMax`, so a task is done exactly when the two are equal.
      if (countOf(role, task) < task.taskMax) refuse(ResultCode.ConditionNotMet);
      work(role).claimed.push(taskId);
      // Counts the claim as progress of its own kind, whose total `onLogin` looks at.
      did(role, VIP_TASK_CLAIM);
      return { awards: grantReward(role, task.reward) };
    }),

    answer(msgViptask.CSViptaskActivate, role => {
      const tasks = tasksOf(role);
      // `every` is true for an empty list, so without the length test a role with no tasks left
      // could rise past the top.
      if (tasks.length === 0 || !tasks.every(task => isClaimed(role, task)))
        refuse(ResultCode.ConditionNotMet);
      return rise(role);
    }),
  ],

  /** Who was given the top level has no task left by which to pass the chain's lesson. */
  onLogin(role) {
    const isAtTop = vipOf(role) >= GameConst.vip_max;
    // Done once only, since the total is above zero from then on.
    if (isAtTop && totalOf(role, VIP_TASK_CLAIM) === 0) did(role, VIP_TASK_CLAIM);
  },

  onProgress(role, { kind }) {
    for (const task of tasksOf(role).filter(({ taskType }) => taskType === kind)) {
      const count = countOf(role, task);
      // Skips what the client already knows. A full task stays at `taskMax` and causes no more
      // pushes, while a task without a stored best passes even with a count of 0.
      if (count === work(role).best[task.id]) continue;
      work(role).best[task.id] = count;
      changed(role).add(task);
    }
  },
});

/**
 * The level is the task id divided by `TASKS_A_VIP_LEVEL`, rounded down. At level 0 these are the
 * tasks of level 1; above the last level with tasks the list is empty.
 */
function tasksOf(role: Role): Task[] {
  const next = vipOf(role) + 1;
  return role.tables.vipTaskContainer.vipTaskMap
    .values()
    .map(row => row.cfgData)
    .filter(({ id }) => Math.floor(id / TASKS_A_VIP_LEVEL) === next);
}

/**
 * With a `taskMax` of 10, a best of 7 and a total that fell to 5 give 7; a total of 12 gives 10.
 */
function countOf(role: Role, { id, taskType, taskMax }: Task): number {
  return Math.min(taskMax, Math.max(work(role).best[id] ?? 0, totalOf(role, taskType)));
}

function isClaimed(role: Role, { id }: Task): boolean {
  return work(role).claimed.includes(id);
}

function recordsOf(role: Role, tasks = tasksOf(role)) {
  return Object.fromEntries(
    tasks.map(task => [task.id, { num: countOf(role, task), claimed: isClaimed(role, task) }]),
  );
}

/**
 * The level must be set first, as `tasksOf` then yields the new level's tasks. Their best counts
 * start from the totals so far, and those of the level left behind are dropped. `claimed` keeps
 * its old ids, which no later level's tasks share.
 */
function rise(role: Role) {
  setVip(role, vipOf(role) + 1);
  work(role).best = Object.fromEntries(tasksOf(role).map(task => [task.id, countOf(role, task)]));
  recompute(role);
  return { vip: vipOf(role), taskDict: recordsOf(role) };
}
