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

/** The two lists of prizes: for each day, and for so many that were signed. */
const [DAYS, TOTALS] = [0, 1];

const signIn = new ActivityKind(ActType.ActType11, {
  start: role => unsigned(role, 1),
  record: ({ day, round, signIds, gotIds }) => ({ act11: { day, round, signIds, gotIds } }),
  prizes({ day, round, signIds, gotIds }, role, actId) {
    const rows = daysOf(role, actId, round);
    const signed = signIds.length;
    return [
      prizes(rows, signIds, row => row.times <= day),
      prizes(
        rows,
        gotIds,
        row => row.times <= signed,
        row => row.cumulative,
      ),
    ];
  },
});

const daysOf = (role: Role, actid: number, round: number) =>
  role.tables.activityContainer.act11Map.where({ actid, round });

/** Each day on which the player comes opens one more of the round. After the last round the first returns. */
export default feature({
  activities: [signIn],

  requests: [
    signIn.answer(msgActivity.CSActivityAct11SignClaims, (role, _, { actId, act11Id }) =>
      signIn.claim(role, actId, act11Id, DAYS),
    ),

    signIn.answer(msgActivity.CSActivityAct11DayClaims, (role, _, { actId, act11Id }) =>
      signIn.claim(role, actId, act11Id, TOTALS),
    ),
  ],

  onProgress(role, { kind }) {
    if (kind !== TaskType.LoginDay) return;
    signIn.update(role, (state, actId) => {
      countLoginDay(role, state);
      if (state.day <= daysOf(role, actId, state.round).length) return;
      signIn.mailUnclaimed(role, actId, state);
      Object.assign(
        state,
        unsigned(role, daysOf(role, actId, state.round + 1).length > 0 ? state.round + 1 : 1),
      );
    });
  },
});
