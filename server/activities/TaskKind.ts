/*
 * Runs activities made of tasks by keeping one count per task type, not per task. A new run starts
 * each count from `holdingOf`, `hear` then advances it through `update`, and both the record and
 * the prizes work out each task's progress from the shared counts. Claimed ids are kept in
 * `gotIds`.
 */
import type { ActType } from '@/core/const/activity/activity';
import type { msgActivity } from '@/generated/messages';
import type { Role } from '../kit/Role';
import { holdingOf, type Progress } from '../ledger/progress';
import { ActivityKind } from './ActivityKind';
import { prizes } from './prizes';
import type { ActivityRecord } from './runs';

interface Task {
  id: number;
  reward: number;
  taskType?: number;
  taskMax?: number;
}

interface TaskBook {
  /** By the kind that tasks count. */
  counts: Record<number, number>;
  gotIds: number[];
}

type TasksOf = (role: Role, actId: number) => { cfgData: Task }[];

/**
 * Capped, so that the prizes can test for equality: a count of 7 against a `taskMax` of 5 gives 5,
 * which is reached.
 */
const countOf = ({ counts }: TaskBook, { taskType = 0, taskMax = 0 }: Task) =>
  Math.min(counts[taskType] ?? 0, taskMax);

/** A kind whose rows are tasks with a reward each. Rows without a `taskType` are not its concern. */
export class TaskKind extends ActivityKind<TaskBook> {
  readonly tasksOf: TasksOf;

  constructor(
    type: ActType,
    rowsOf: TasksOf,
    recordOf: (tasks: { taskDict: Record<number, msgActivity.TaskProgress> }) => ActivityRecord,
  ) {
    // A local constant, since the rules need it before `super` returns and `this` exists.
    const tasksOf: TasksOf = (role, actId) => rowsOf(role, actId).filter(row => row.cfgData.taskType);
    super(type, {
      start(role, actId) {
        const kinds = tasksOf(role, actId).map(row => row.cfgData.taskType!);
        // Tasks of the same type fall together into one key, so three rows of one type share one
        // count.
        return { counts: Object.fromEntries(kinds.map(kind => [kind, holdingOf(role, kind)])), gotIds: [] };
      },
      record(book, role, actId) {
        const entries = tasksOf(role, actId).map(({ cfgData: task }) => [
          task.id,
          { num: countOf(book, task), claimed: book.gotIds.includes(task.id) },
        ]);
        return recordOf({ taskDict: Object.fromEntries(entries) });
      },
      prizes: (book, role, actId) => [
        prizes(tasksOf(role, actId), book.gotIds, task => countOf(book, task) === task.taskMax),
      ],
    });
    this.tasksOf = tasksOf;
  }

  /** For `onProgress`. */
  hear(role: Role, { kind, advance }: Progress): void {
    this.update(role, ({ counts }, actId) => {
      // A run that began before a task was added has no count for it yet.
      const isCounted = this.tasksOf(role, actId).some(({ cfgData }) => cfgData.taskType === kind);
      if (isCounted) counts[kind] = advance(counts[kind] ?? 0);
    });
  }
}
