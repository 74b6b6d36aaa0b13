/*
 * A sign-in calendar runs in rounds, with one table row for each day of a round. LoginDay news
 * raises the day counter, the player signs rows up to that day, and the number of signatures earns
 * the cumulative prizes. When the counter passes the last row, unclaimed prizes are mailed and the
 * state starts afresh with another round.
 */
import { ActType } from '@/core/const/activity/activity';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import { countLoginDay, firstLoginDay } from '../../activities/shapes';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';

const unsigned = (role: Role, round: number) => ({
  ...firstLoginDay(role),
  round,
  signIds: [] as number[],
  gotIds: [] as number[],
});

const signIn = new ActivityKind(ActType.ActType11, {
  start: role => unsigned(role, 1),
  // The fields are picked by name, so whatever else firstLoginDay puts into the state stays off
  // the record.
  record: ({ day, round, signIds, gotIds }) => ({ act11: { day, round, signIds, gotIds } }),
  prizes: ({ round, signIds, gotIds }, role, actId) => [
    prizes(
      daysOf(role, actId, round),
      gotIds,
      row => row.times <= signIds.length,
      row => row.cumulative,
    ),
  ],
});

const daysOf = (role: Role, actid: number, round: number) =>
  role.tables.activityContainer.act11Map.where({ actid, round });

/** Each day on which the player comes opens one more of the round. After the last round the first returns. */
export default feature({
  activities: [signIn],

  requests: [
    signIn.answer(
      msgActivity.CSActivityAct11SignClaims,
      (role, { day, round, signIds }, { actId, act11Id }) =>
        // Signing is what earns a day's gift, so none is owed for a day that was left.
        prizes(daysOf(role, actId, round), signIds, row => row.times <= day).claim(role, act11Id),
    ),

    signIn.answer(msgActivity.CSActivityAct11DayClaims, (role, _, { actId, act11Id }) =>
      signIn.claim(role, actId, act11Id),
    ),
  ],

  onProgress(role, { kind }) {
    if (kind !== TaskType.LoginDay) return;
    signIn.update(role, (state, actId) => {
      countLoginDay(role, state);
      // The last day still belongs to the round: with 7 rows, day 7 can be signed and day 8 ends
      // the round.
      if (state.day <= daysOf(role, actId, state.round).length) return;
      // This must come before the state is replaced, because the mail is worked out from the old
      // round's signatures and claimed ids.
      signIn.mailUnclaimed(role, actId, state);
      Object.assign(
        state,
        unsigned(role, daysOf(role, actId, state.round + 1).length > 0 ? state.round + 1 : 1),
      );
    });
  },
});
