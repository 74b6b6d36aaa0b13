/*
 * Runs an activity with a gift for each weekday, counted tasks and a turntable. Progress made
 * anywhere in the game arrives in `onProgress`, which raises the counters and pays each completed
 * round at once, without a claim. The gifts have to be claimed on their day. `anew` is hooked to
 * midnight for the state, which carries the day it was started on.
 */
import { ActType } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { anew, today, turnTable } from '../../activities/draws';
import { prizes } from '../../activities/prizes';
import { announce } from '../../activities/runs';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { grantReward } from '../../ledger/grant';

/** Day 0 of the calendar was a Thursday. */
const weekdayOf = (role: Role) => (today(role).day + 4) % 7;

const tasksOf = (role: Role, actId: number) =>
  role.tables.activityContainer.getAct31SurpriseDefines(actId).map(row => row.cfgData);

/**
 * How many rounds of a task a count amounts to. With `taskMax` 3 and `times` 2, a count of 4 gives
 * 1, and a count of 7 still gives 2.
 */
const completions = ({ taskMax, times }: { taskMax: number; times: number }, count = 0) =>
  Math.min(times, Math.floor(count / taskMax));

const carnival = new ActivityKind(ActType.ActType31, {
  start: role => ({ ...today(role), giftGotIds: [] as number[], counts: {} as Record<number, number> }),
  record: ({ giftGotIds, counts }, role, actId) => ({
    act31: {
      giftGotIds,
      taskDict: Object.fromEntries(
        tasksOf(role, actId).map(task => [task.id, { completeNum: completions(task, counts[task.id]) }]),
      ),
    },
  }),
});

/** The weekend: a gift a day, and a turntable whose tokens drop wherever the player plays. */
export default feature({
  activities: [carnival],

  requests: [
    carnival.answer(msgActivity.CSActivityAct31Claims, (role, { giftGotIds }, { actId, giftId }) => {
      // Who isn't there on its day has no claim to it.
      const gifts = role.tables.activityContainer.getAct31GiftDefines(actId);
      return prizes(gifts, giftGotIds, gift => gift.day === weekdayOf(role)).claim(role, giftId);
    }),

    answer(msgActivity.CSActivityAct31Loot, (role, { actId, isTen }) => {
      const { getAct31CostDefine, getAct31TurntableDefines } = role.tables.activityContainer;
      carnival.stateOf(role, actId);
      announce(role, actId);
      return turnTable(role, getAct31CostDefine(actId)!.cfgData, getAct31TurntableDefines(actId), isTen);
    }),
  ],

  onProgress(role, { kind, advance }) {
    // Most progress concerns none of these tasks, so it is turned away before any state is
    // touched.
    if (!role.tables.activityContainer.act31SurpriseMap.first({ taskType: kind })) return;
    carnival.update(role, ({ counts }, actId) => {
      for (const task of tasksOf(role, actId).filter(({ taskType }) => taskType === kind)) {
        // The rounds must be counted before the counter is overwritten, as the reward is paid for
        // the difference. With `taskMax` 3 and `times` 2, going from 2 to 7 stores 6 and pays two
        // rounds; going from 3 to 5 pays none.
        const before = completions(task, counts[task.id]);
        counts[task.id] = Math.min(advance(counts[task.id] ?? 0), task.times * task.taskMax);
        grantReward(role, task.reward, completions(task, counts[task.id]) - before);
      }
    });
  },

  onMidnight: anew(carnival),
});
