/*
 * Leads a role along a chain of tasks, of which one is current. The shared state is goal(role),
 * the current id and its progress: onProgress raises the number, Claim checks it and pays, and
 * begin moves on to the next id. Both ways of changing it leave the notice to tell, which runs
 * through atEnd and sends the state as it is by then.
 */
import { FirstTaskId } from '@/core/const/adventure/task';
import { TaskType, visitTo } from '@/core/const/TaskType';
import { msgGoaltask } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { CHAIN_END, goal, tasksToGo } from '../../ledger/chain';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grantReward } from '../../ledger/grant';
import { did, totalOf } from '../../ledger/progress';

const PREPARED = { new: FirstTaskId, lv30: 38, rich: 200 };

/**
 * Leaving out the id, or passing undefined, means the current task. Once the chain has ended there
 * is no row.
 */
const rowOf = (role: Role, id = goal(role).id) => role.tables.coreContainer.getTargetTaskDefine(id)?.cfgData;

/** The chain of target tasks: a role has one at a time. */
export default feature({
  // The prepared accounts have their holdings by then.
  order: 8,

  requests: [
    answer(msgGoaltask.CSGoaltaskQuery, records),

    answer(msgGoaltask.CSGoaltaskClaim, (role, { taskId }) => {
      const task = rowOf(role);
      if (!task || task.id !== taskId || goal(role).num < task.taskMax) refuse(ResultCode.ConditionNotMet);
      const awards = grantReward(role, task.reward);
      // Comes after the reward, so whatever that has added to the totals counts for the next task.
      begin(role, task.next ?? CHAIN_END);
      return { awards };
    }),

    answer(msgGoaltask.CSGoaltaskStoryAutoBattle, role => did(role, TaskType.StoryAutoFight)),

    answer(msgGoaltask.CSGoaltaskVisit, (role, { npcId }) => {
      // The id comes from the client; one without a row is passed over in silence and counts for
      // nothing.
      if (role.tables.battleContainer.getNpcDefine(npcId)) did(role, visitTo(npcId));
    }),
  ],

  gm: {
    task: {
      param: '21',
      desc: '跳到某个主线任务，并领取跳过任务的奖励；0 为全部完成，不发奖励',
      run(role, param) {
        const [id] = gmNumbers(param);
        if (id !== CHAIN_END && !rowOf(role, id)) refuse(ResultCode.NotFound);
        // Follows the next links from the current task and pays for each one passed; left says how
        // many.
        for (let left = tasksToGo(role, id, false), task = rowOf(role); task && left > 0; left--) {
          grantReward(role, task.reward);
          task = rowOf(role, task.next);
        }
        begin(role, id);
        return rowOf(role)?.taskDes ?? '主线任务已全部完成';
      },
    },
  },

  onPrepare(role, account) {
    if (!role.turn.world.skipsTasks) begin(role, PREPARED[account]);
  },

  onProgress(role, { kind, advance }) {
    const task = rowOf(role);
    if (task?.taskType !== kind) return;
    // With a taskMax of 5 and 4 done, three more give 5 and not 7. Further deeds change nothing
    // and send no notice.
    const num = Math.min(advance(goal(role).num), task.taskMax);
    if (num === goal(role).num) return;
    goal(role).num = num;
    role.atEnd(tell);
  },
});

/** What was done before counts, since a day's tries may be gone by now. Only fights never run out. */
function begin(role: Role, id: number): void {
  const task = rowOf(role, id);
  const before = task && task.taskType !== TaskType.StoryFight ? totalOf(role, task.taskType) : 0;
  // With 12 done before and a taskMax of 5 the task begins at 5 and can be claimed at once.
  // Without a row it is 0.
  Object.assign(goal(role), { id, num: Math.min(before, task?.taskMax ?? 0) });
  role.atEnd(tell);
}

function records(role: Role) {
  const { id, num } = goal(role);
  // claimed can be a constant, since a claim replaces the task at once.
  return { taskDict: rowOf(role) ? { [id]: { num, claimed: false } } : {} };
}

function tell(role: Role): void {
  role.push(msgGoaltask.SCGoaltaskChange, records(role));
}
