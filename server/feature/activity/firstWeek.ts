/*
 * Runs two activities for a new player and ties them together. The seven-day login releases rows
 * by the days since the role was created, while the goddess's tasks advance with the progress
 * passed to goddess.hear. Her closing reward needs both a full list of claimed tasks and, through
 * hasComeBack, a certain claim made in the seven-day login. Each run is finished by the request
 * that takes its last reward.
 */
import { ActType, NEXT_DAY_TASK, WelfareDeed } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import { finishFor } from '../../activities/runs';
import { rowAmong } from '../../activities/shapes';
import { TaskKind } from '../../activities/TaskKind';
import { calendarDayOf } from '../../kit/calendar';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grantReward } from '../../ledger/grant';
import { did } from '../../ledger/progress';

const sevenDays = new ActivityKind(ActType.ActType12, {
  start: () => ({ gotIds: [] as number[] }),
  record: act12 => ({ act12 }),
  prizes({ gotIds }, role, actId) {
    // Counts calendar days, with the day of creation as 1: a role made late in the evening reaches
    // day 2 at the next change of date, not 24 hours later.
    const today = calendarDayOf(role.now) - calendarDayOf(role.createTime) + 1;
    return [prizes(role.tables.activityContainer.getAct12Defines(actId), gotIds, row => row.day <= today)];
  },
});

const goddess = new TaskKind(
  ActType.ActType21,
  (role, actId) => role.tables.activityContainer.getAct21TaskDefines(actId),
  act21 => ({ act21 }),
);

/** The seven-day login and the goddess's tasks. Each waits for its player, and ends once he has had all of it. */
export default feature({
  activities: [sevenDays, goddess],

  requests: [
    sevenDays.answer(msgActivity.CSActivityAct12Claims, (role, { gotIds }, { actId, act12Id }) => {
      const reply = sevenDays.claim(role, actId, act12Id);
      did(role, WelfareDeed.SevenDayClaim);
      // The array is read after the claim and must already hold the new id, or the last gift would
      // leave the run open.
      if (gotIds.length === role.tables.activityContainer.getAct12Defines(actId).length)
        finishFor(role, actId);
      return reply;
    }),

    goddess.answer(msgActivity.CSActivityAct21TaskClaims, (role, _, { actId, taskId }) =>
      goddess.claim(role, actId, taskId),
    ),

    goddess.answer(msgActivity.CSActivityAct21EndClaims, (role, { gotIds }, { actId }) => {
      // Both conditions are checked before the run is finished, so a refusal here leaves it open
      // for another try.
      if (gotIds.length < goddess.tasksOf(role, actId).length || !hasComeBack(role))
        refuse(ResultCode.ConditionNotMet);
      finishFor(role, actId);
      const { reward } = rowAmong(role.tables.activityContainer.getAct21Defines(actId), actId);
      return { awards: grantReward(role, reward) };
    }),
  ],

  onProgress: (role, progress) => goddess.hear(role, progress),
});

/**
 * With no seven-day run open, every() holds for the empty list, so a player who has finished that
 * activity passes. While one is open, its gotIds must include a row of NEXT_DAY_TASK's day; an id
 * without a row gives undefined and does not match.
 */
function hasComeBack(role: Role): boolean {
  const dayOfRow = (id: number) => role.tables.activityContainer.getAct12Define(id)?.cfgData.day;
  return sevenDays
    .openIds(role)
    .every(actId => sevenDays.stateOf(role, actId).gotIds.some(id => dayOfRow(id) === NEXT_DAY_TASK.day));
}
