/** Rows of the daily window. A feature spreads `dailyTasks(…)` into its own table file, and the world counts by them. */
import type { ActType } from '@/core/const/activity/activity';
import { DailyTaskType } from '@/core/const/adventure/dailyTask';
import type { ItemRef } from '@/core/const/items';
import type { Tables } from '../defineTables';
import functions from '../function.table';
import type { JumpId } from '../ids';
import jumps from '../jump.table';

interface Entry {
  id: number;
  name: string;
  /** Lends its icon and its steps. */
  way: JumpId;
  /** Where those end short of it: the window that leads on. */
  window?: { loc: number; param: Record<string, number> };
  /** The function that must be open. */
  open: number;
  des: string;
  /** What the activity itself yields, for its card. */
  yields?: ItemRef[];
}

interface DailyTask extends Entry {
  /** A use counter, or a deed and how many of it make a completion. */
  counts: { frequency: number } | { taskType: number; taskMax: number };
  /** The points of a completion. */
  active: number;
  max?: number;
  /** Outside of this activity there is no way to it. */
  during?: { acttype: ActType; when: string };
  /** Lets missed uses of its counter be bought back, at `cost` points each. */
  retrieve?: { id: number; cost: number };
}

function rowOf({ id, name, way, window, open, des, yields }: Entry, time: string) {
  const { icon, guide } = jumps.cfgJump!.find(row => row.id === way)!;
  const { condition, openDes } = functions.cfgFunOpen!.find(row => row.id === open)!;
  const dailyDes1 = condition?.taskId ? `进行到第${condition.taskId}个目标任务时开启` : openDes;
  return {
    id,
    name,
    icon: icon.replace('tb_', ''),
    open,
    guide: window ? [window] : guide,
    time,
    dailyDes1,
    dailyDes2: des,
    reward: yields,
  };
}

export function dailyTasks(...all: DailyTask[]) {
  const rows = all.map(task => ({
    ...rowOf(task, task.during?.when ?? '全天'),
    ...task.counts,
    acttype: task.during?.acttype,
    type: 'frequency' in task.counts ? DailyTaskType.Counted : DailyTaskType.Goal,
    active: task.active,
    max: task.max,
  }));
  return {
    cfgDailyTask: rows,
    cfgDailyTaskRetrieve: all.flatMap(({ name, counts, retrieve }, index) =>
      retrieve && 'frequency' in counts ? { ...retrieve, ...counts, name, icon: rows[index].icon } : [],
    ),
  } satisfies Tables;
}

/** A row of `cfgDailyTaskTime`; its button works while an activity of `acttype` runs, or without one the sect war. */
export function timedEvent(event: Entry & { acttype?: number; when: string }) {
  return { ...rowOf(event, event.when), type: DailyTaskType.Goal, acttype: event.acttype, des: event.when };
}
