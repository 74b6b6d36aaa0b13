/*
 * Keeps a board of four timed tasks for each role in a sect: starting one sets its end time, and
 * once that has passed its reward can be claimed. The board is filled on first use and redrawn in
 * place by a paid refresh or a new day. Tasks that were started but not yet claimed survive both,
 * so a reward in progress isn't lost.
 */
import { GameConst } from '@/core/const/GameConst';
import { SectRefusal } from '@/core/const/sect/sect';
import { TimesId } from '@/core/const/TimesId';
import { VIP_SECT_TASK_STARS } from '@/core/const/trade/vip';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick, pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { rewardItems } from '../../ledger/grant';
import { vipOf } from '../../ledger/level';
import { pay } from '../../ledger/pay';
import { grantForSect, requireSect } from '../../ledger/sect/sects';
import { spendTimes, timesLeft } from '../../ledger/times';

/**
 * `id` picks the story and `star` the row with duration and reward. A task without endTime hasn't
 * been started; once isGot is set it keeps its slot until the next draw.
 */
interface Task {
  id: number;
  star: number;
  endTime?: number;
  isGot?: boolean;
}

const SLOTS = 4;
/** By star, from 1. */
const LOTS = [20, 24, 22, 16, 10, 6, 2];

const board = roleState('sectTasks', () => ({ tasks: [] as Task[] }));

/** Four errands that take their time. The sect's level tells how many may run at once. */
export default feature({
  requests: [
    answer(msgSect.CSSecttaskQuery, role => ({ tasks: tasksOf(role) })),

    answer(msgSect.CSSecttaskStart, (role, { taskIdx }) => {
      const task = askedTask(role, taskIdx);
      if (task.endTime) refuse(ResultCode.BadRequest);
      // A task that has run out no longer counts, even if its reward is still waiting, so it
      // doesn't block a new start.
      const running = tasksOf(role).filter(({ endTime = 0 }) => endTime > role.now);
      const { task: mostAtOnce } = role.tables.sectContainer.getSectDefine(requireSect(role).level)!.cfgData;
      if (running.length >= mostAtOnce) refuse(SectRefusal.TooManyTasks);
      spendTimes(role, TimesId.SectTask);
      // The row's time is in seconds and the clock in milliseconds: 3600 becomes 3,600,000.
      task.endTime = role.now + rowOf(role, task).time * 1000;
      return { task };
    }),

    answer(msgSect.CSSecttaskClaim, (role, { taskIdx }) => {
      const task = askedTask(role, taskIdx);
      if (task.isGot) refuse(ResultCode.AlreadyClaimed);
      if (!task.endTime || task.endTime > role.now) refuse(ResultCode.ConditionNotMet);
      task.isGot = true;
      return {
        tasks: tasksOf(role),
        awards: grantForSect(role, rewardItems(role, rowOf(role, task).reward)),
      };
    }),

    answer(msgSect.CSSecttaskRefresh, role => {
      // Without tries left today no new task could be started, so the refresh is refused before
      // the price is taken.
      if (timesLeft(role, TimesId.SectTask) === 0) refuse(ResultCode.NoTimesLeft);
      // If all four are owed, the draw would skip every slot and the player would pay for nothing.
      if (tasksOf(role).every(isOwed)) refuse(SectRefusal.NothingToRefresh);
      pay(role, [GameConst.crops_task_refresh_cost]);
      drawAnew(role);
      return { tasks: tasksOf(role) };
    }),
  ],

  onNewDay(role) {
    // An empty board is left alone; tasksOf fills it when the role first looks.
    if (board(role).tasks.length > 0) drawAnew(role);
  },
});

/** Accepted, and its reward not yet taken. */
function isOwed(task: Task): boolean {
  return Boolean(task.endTime) && !task.isGot;
}

function tasksOf(role: Role): Task[] {
  requireSect(role);
  if (board(role).tasks.length === 0) drawAnew(role);
  return board(role).tasks;
}

function askedTask(role: Role, taskIdx: number): Task {
  return tasksOf(role)[taskIdx] ?? refuse(ResultCode.NotFound);
}

function rowOf(role: Role, { star }: Task) {
  return role.tables.sectContainer.getSectTaskDefine(star)!.cfgData;
}

/** Fills every slot whose task isn't owed; no two tell the same story. */
function drawAnew(role: Role): void {
  const { tasks } = board(role);
  const { sectTaskDesMap, sectTaskMap } = role.tables.sectContainer;
  const leastStars = vipOf(role) > 0 ? VIP_SECT_TASK_STARS : 1;
  const grades = sectTaskMap.values().filter(({ cfgData }) => cfgData.id >= leastStars);
  for (let slot = 0; slot < SLOTS; slot++) {
    if (tasks[slot] && isOwed(tasks[slot])) continue;
    // Worked out anew for each slot, because the draws before it have changed the board. The
    // slot's old story is still on it and so can't return at once; redrawing a full board
    // therefore needs at least five stories.
    const stories = sectTaskDesMap
      .values()
      .filter(({ cfgData }) => !tasks.some(({ id }) => id === cfgData.id));
    const star = pickByLots(grades, ({ cfgData }) => LOTS[cfgData.id - 1]).cfgData.id;
    tasks[slot] = { id: pick(stories).cfgData.id, star };
  }
}
