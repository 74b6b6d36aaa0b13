/*
 * Keeps each player's daily and timed tasks, the points they pay, the boxes those points open, and
 * the uses of other features that went unspent. Progress events raise completions, and a claim
 * turns one completion into points. At the change of day the unspent uses are noted before the
 * daily part of the state is reset. Saved points can then buy missed uses back, which lowers
 * today's spent count on the feature's own counter.
 */
import type { DailyTaskDefine, DailyTaskRetrieveDefine } from '@/config/rows/task';
import { DailyTaskType, RETRIEVE_DAYS, TOO_FEW_POINTS } from '@/core/const/adventure/dailyTask';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { msgDailytask } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { isFunctionOpen, requireFunction } from '../../ledger/functions';
import { gathered } from '../../ledger/gathered';
import { grantReward } from '../../ledger/grant';
import { askedCount } from '../../ledger/pay';
import { did } from '../../ledger/progress';
import { counterOf, setSpent, timesLeft } from '../../ledger/times';

type Task = DailyTaskDefine['cfgData'];
type Counts = { num: number; completeNum: number; claimsNum: number };
/** Uses by the id of their retrieve row. */
type Uses = Record<number, number>;

/**
 * The part of the state that each new day replaces; score and missed outlive it.
 */
const freshDay = () => ({
  dayScore: 0,
  boxIds: [] as number[],
  /** Of daily and timed tasks, whose ids differ. */
  counts: {} as Record<number, Counts>,
  retrieved: {} as Uses,
});

const daily = roleState('dailyTasks', () => ({
  ...freshDay(),
  score: 0,
  /** What each of the last days left unspent, the oldest first. */
  missed: [] as Uses[],
}));

/**
 * Collects touched tasks in a set, so one that advances repeatedly is named once, with the counts
 * it has when the message is built.
 */
const changed = gathered(
  () => new Set<Task>(),
  (role, tasks) =>
    role.push(msgDailytask.SCDailytaskChange, {
      ...scoresOf(role),
      ...dictsOf(role, task => tasks.has(task)),
    }),
);

/** The points of the prepared accounts: saved up, and earned today. */
const PREPARED = { lv30: { score: 24, dayScore: 24 }, rich: { score: 480, dayScore: 112 } };

export default feature({
  // What a day left unspent is read before the counters begin anew.
  order: -1,

  requests: [
    answer(msgDailytask.CSDailytaskQuery, role => ({
      ...scoresOf(role),
      ...dictsOf(role, () => true),
      boxIds: daily(role).boxIds,
      retrieveDict: Object.fromEntries(retrieveRows(role).map(({ id }) => [id, missedOf(role, id)])),
    })),

    answer(msgDailytask.CSDailytaskClaims, (role, { taskId }) => {
      // An unknown id leaves the argument undefined, and the default value of claim's parameter
      // then refuses.
      const counts = claim(role, role.tables.dailyTaskContainer.getDailyTaskMapDefine(taskId)?.cfgData);
      return { ...scoresOf(role), dailytaskDict: { [taskId]: counts } };
    }),

    answer(msgDailytask.CSDailytasktimeClaims, (role, { taskId }) => {
      const counts = claim(role, role.tables.dailyTaskContainer.getDailyTaskTimeMapDefine(taskId)?.cfgData);
      // The reply has no room for the points.
      changed(role);
      return { timetaskDict: { [taskId]: counts } };
    }),

    answer(msgDailytask.CSDailytaskBoxClaims, (role, { boxId }) => {
      const box =
        role.tables.dailyTaskContainer.getDailyTaskBoxMapDefine(boxId) ?? refuse(ResultCode.NotFound);
      const { boxIds, dayScore } = daily(role);
      if (boxIds.includes(boxId)) refuse(ResultCode.AlreadyClaimed);
      // A box's id is also the number of points it needs: box 30 opens at a dayScore of 30.
      if (dayScore < boxId) refuse(ResultCode.ConditionNotMet);
      boxIds.push(boxId);
      return { boxIds, awards: grantReward(role, box.reward) };
    }),

    answer(msgDailytask.CSDailytasktimeRetrieve, (role, { id, num }) => {
      const row = role.tables.dailyTaskContainer.getDailyTaskRetrieveMapDefine(id);
      retrieve(role, row ?? refuse(ResultCode.NotFound), num);
      return { retrieveDict: { [id]: missedOf(role, id) }, score: daily(role).score };
    }),
  ],

  onProgress(role, { kind, advance }) {
    for (const task of allTasks(role).filter(other => kindOf(other) === kind)) {
      const { max = Infinity, taskMax = 1 } = task;
      const counts = countsOf(role, task);
      // A task at its cap is left alone, so no remainder builds up behind it.
      if (counts.completeNum >= max) continue;
      const num = advance(counts.num);
      // With a taskMax of 300, a remainder of 250 advanced to 650 gives two completions and leaves
      // 50. Without a taskMax every step is a completion.
      counts.completeNum = Math.min(max, counts.completeNum + Math.floor(num / taskMax));
      counts.num = num % taskMax;
      // countsOf may have returned a new object that isn't in the state yet, so it has to be
      // stored.
      daily(role).counts[task.id] = counts;
      changed(role).add(task);
    }
  },

  onNewDay(role, daysPassed) {
    const state = daily(role);
    // A use that was bought back and left lying is not missed a second time.
    const lastSeen = usesOf(role, row => timesLeft(role, row.frequency) - (state.retrieved[row.id] ?? 0));
    // Days on which the player never came count in full: a daysPassed of 3 adds two of them after
    // the day last seen. Older days than RETRIEVE_DAYS would be cut off anyway.
    const away = Array.from({ length: Math.min(daysPassed - 1, RETRIEVE_DAYS) }, () => wholeDay(role));
    Object.assign(state, freshDay(), { missed: [...state.missed, lastSeen, ...away].slice(-RETRIEVE_DAYS) });
    for (const task of allTasks(role)) changed(role).add(task);
  },

  onPrepare(role, account) {
    if (account === 'new') return;
    Object.assign(daily(role), PREPARED[account]);
    if (account === 'rich')
      daily(role).missed = [Object.fromEntries(retrieveRows(role).map(({ id }) => [id, 2]))];
  },
});

const tasksIn = (table: { values(): { cfgData: Task }[] }) => table.values().map(row => row.cfgData);
const retrieveRows = (role: Role) => role.tables.dailyTaskContainer.dailyTaskRetrieveMap.values();

function allTasks(role: Role): Task[] {
  const { dailyTaskMap, dailyTaskTimeMap } = role.tables.dailyTaskContainer;
  return [...tasksIn(dailyTaskMap), ...tasksIn(dailyTaskTimeMap)];
}

/**
 * A counted task follows the spending of its counter; any other follows its own task type.
 */
function kindOf({ type, frequency, taskType }: Task): number | undefined {
  return type === DailyTaskType.Counted && frequency ? timesSpent(frequency) : taskType;
}

function countsOf(role: Role, { id }: Task): Counts {
  return daily(role).counts[id] ?? { num: 0, completeNum: 0, claimsNum: 0 };
}

function scoresOf(role: Role) {
  const { score, dayScore } = daily(role);
  return { score, dayScore };
}

function dictsOf(role: Role, isNamed: (task: Task) => boolean) {
  const { dailyTaskMap, dailyTaskTimeMap } = role.tables.dailyTaskContainer;
  const dictOf = (tasks: Task[]) =>
    Object.fromEntries(tasks.filter(isNamed).map(task => [task.id, countsOf(role, task)]));
  return { dailytaskDict: dictOf(tasksIn(dailyTaskMap)), timetaskDict: dictOf(tasksIn(dailyTaskTimeMap)) };
}

/** Pays one completion. */
function claim(role: Role, task: Task = refuse(ResultCode.NotFound)): Counts {
  if (task.open) requireFunction(role, task.open);
  const counts = countsOf(role, task);
  // Also turns away a task without stored counts, as 0 >= 0. Past this line the counts are
  // therefore the stored object, and raising claimsNum changes the state itself.
  if (counts.claimsNum >= counts.completeNum) refuse(ResultCode.ConditionNotMet);
  counts.claimsNum++;
  // score is saved up and pays for retrievals; dayScore only opens boxes and goes back to 0 with
  // the day.
  daily(role).score += task.active ?? 0;
  daily(role).dayScore += task.active ?? 0;
  // The claim is progress in its own right and may advance other tasks.
  did(role, TaskType.DailyTaskClaim);
  return counts;
}

function missedOf(role: Role, id: number): number {
  return daily(role).missed.reduce((sum, day) => sum + (day[id] ?? 0), 0);
}

/** Nobody misses what is not open to him yet: the task on the same counter names the gate. */
function usesOf(role: Role, count: (row: DailyTaskRetrieveDefine) => number): Uses {
  const rows = retrieveRows(role).filter(({ frequency }) => {
    // A counter without a task, or whose task names no gate, counts as open.
    const gate = role.tables.dailyTaskContainer.dailyTaskMap.first({ frequency })?.cfgData.open;
    return !gate || isFunctionOpen(role, gate);
  });
  // Never below 0, as uses bought back may outnumber those left.
  return Object.fromEntries(rows.map(row => [row.id, Math.max(0, count(row))]));
}

function wholeDay(role: Role): Uses {
  // Left and spent together make the day's full allowance: 1 left and 2 spent are 3.
  return usesOf(role, ({ frequency }) => timesLeft(role, frequency) + counterOf(role, frequency).num);
}

/** Gives back uses that were spent today, as a purchase does; the oldest missed ones go first. */
function retrieve(role: Role, { id, frequency, cost }: DailyTaskRetrieveDefine, num: number): void {
  const state = daily(role);
  // The window offers none to who can't pay for one, and asks all the same.
  if (state.score < cost) refuse(TOO_FEW_POINTS);
  // What today's spent count will be afterwards. It can't fall below 0: with 1 spent, a request
  // for 2 gives -1 and is refused.
  const stillSpent = counterOf(role, frequency).num - askedCount(num);
  if (num > missedOf(role, id) || stillSpent < 0) refuse(ResultCode.AtTheLimit);
  if (state.score < num * cost) refuse(TOO_FEW_POINTS);
  state.score -= num * cost;
  // Remembered so that the change of day can subtract it from what is left.
  state.retrieved[id] = (state.retrieved[id] ?? 0) + num;
  setSpent(role, frequency, stillSpent);
  let owed = num;
  // The list begins with the oldest day: with 1 and 2 missed, a request for 2 takes 1 from each.
  for (const day of state.missed) {
    const taken = Math.min(owed, day[id] ?? 0);
    // A day may have no entry for this id; subtracting 0 from undefined would store NaN.
    if (taken > 0) day[id] -= taken;
    owed -= taken;
  }
}
