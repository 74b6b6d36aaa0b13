/*
 * Activates and shows titles, and rewards the tasks tied to them. Ownership and the shown title
 * live in the wardrobe of looks, while rewarded remembers which tasks are settled. Progress of a
 * matching kind schedules settleTasks through role.atEnd, which hands out rewards and pushes the
 * new task state. Titles whose time is over are taken at login and on ticks.
 */
import { AttireRefusal } from '@/core/const/lineup/attire';
import { TaskType } from '@/core/const/TaskType';
import { msgTitle } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { grant } from '../../ledger/grant';
import { showLook, wardrobe } from '../../ledger/lineup/looks';
import {
  giveTitle,
  takeEndedTitles,
  titleRecord,
  titlesChanged,
  wornTitle,
} from '../../ledger/lineup/titles';
import { pay } from '../../ledger/pay';
import { addLineupShare } from '../../ledger/power';
import { has, totalOf } from '../../ledger/progress';

/** The titles whose task has been rewarded. */
const rewarded = roleState('titleTasks', (): number[] => []);

addLineupShare({
  // An owned id without a row in the tables adds no gains.
  gains: role => wardrobe(role, 'title').owned.flatMap(id => rowOf(role, id) ?? []),
  onRecomputed: role => has(role, TaskType.Titles, wardrobe(role, 'title').owned.length),
});

/** Titles. A task pays the item that activates its title, or the title itself where that has no item. */
export default feature({
  requests: [
    answer(msgTitle.CSTitleQuery, role => ({ ...titleRecord(role), taskDict: taskDict(role) })),

    answer(msgTitle.CSTitleActive, (role, { titleId }) => {
      const { cost } = rowOf(role, titleId) ?? refuse(AttireRefusal.TitleNotFound);
      if (owns(role, titleId)) refuse(AttireRefusal.TitleActivated);
      // A title without a cost can't be activated by request; the refusal comes before any
      // payment.
      pay(role, cost ?? refuse(AttireRefusal.TitleNotActivatable));
      giveTitle(role, titleId);
      // A new title is put on only if none is worn, so it doesn't replace the player's choice.
      if (!wornTitle(role)) showLook(role, 'title', titleId);
      return { titleDict: titleRecord(role).titleDict };
    }),

    answer(msgTitle.CSTitleShow, (role, { titleId }) => {
      if (titleId && !rowOf(role, titleId)) refuse(AttireRefusal.TitleNotFound);
      if (titleId && !owns(role, titleId)) refuse(ResultCode.ConditionNotMet);
      // An id of 0 takes the title off: it skips both checks above and becomes undefined.
      showLook(role, 'title', titleId || undefined);
      titlesChanged(role);
    }),
  ],

  card: role => ({ title: wornTitle(role) }),

  onProgress(role, { kind }) {
    // A task is open while it is unrewarded, even if its goal isn't reached yet, so partial
    // progress also gets pushed to the client.
    const isOpen = ({ id, taskType }: Task) => taskType === kind && !rewarded(role).includes(id);
    if (tasksOf(role).some(isOpen)) role.atEnd(settleTasks);
  },

  onLogin: takeEndedTitles,

  onTick(turn) {
    for (const role of turn.onlinePlayers()) takeEndedTitles(role);
  },
});

type Task = ReturnType<typeof tasksOf>[number];

function rowOf(role: Role, titleId: number) {
  return role.tables.userContainer.getTitleDefine(titleId)?.cfgData;
}

function owns(role: Role, titleId: number): boolean {
  return wardrobe(role, 'title').owned.includes(titleId);
}

/**
 * Titles lacking a task type or a goal have no task and are left out.
 */
function tasksOf(role: Role) {
  return role.tables.userContainer.titleMap
    .values()
    .flatMap(({ cfgData: { id, cost, taskType, taskMax } }) =>
      taskType && taskMax ? { id, cost, taskType, taskMax } : [],
    );
}

function progressOf(role: Role, { id, taskType, taskMax }: Task): number {
  // A rewarded task stays full whatever the total says. Otherwise the total is capped at the goal:
  // 12 of 10 shows as 10.
  return rewarded(role).includes(id) ? taskMax : Math.min(totalOf(role, taskType), taskMax);
}

function taskDict(role: Role) {
  return Object.fromEntries(tasksOf(role).map(task => [task.id, { num: progressOf(role, task) }]));
}

function settleTasks(role: Role): void {
  for (const task of tasksOf(role)) {
    if (rewarded(role).includes(task.id) || progressOf(role, task) < task.taskMax) continue;
    // Noted before the reward is given, so progress that the reward itself causes finds the task
    // already settled.
    rewarded(role).push(task.id);
    // Whoever owns the title already gets nothing more, yet the task stays marked as rewarded.
    if (owns(role, task.id)) continue;
    if (task.cost) grant(role, task.cost);
    else giveTitle(role, task.id);
  }
  role.push(msgTitle.SCTitleTaskChangeNoitfy, { taskDict: taskDict(role) });
}
