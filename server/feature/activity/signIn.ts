import { ActType } from '@/core/const/activity/activity';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { claimPrize, countLoginDay, firstLoginDay, rowAmong } from '../../activities/shapes';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';

const unsigned = (role: Role, round: number) => ({
  ...firstLoginDay(role),
  round,
  signIds: [] as number[],
  gotIds: [] as number[],
});

const signIn = new ActivityKind(ActType.ActType11, {
  start: role => unsigned(role, 1),
  record: ({ day, round, signIds, gotIds }) => ({ act11: { day, round, signIds, gotIds } }),
});

const daysOf = (role: Role, actid: number, round: number) =>
  role.tables.activityContainer.act11Map.where({ actid, round });

/** Each day on which the player comes opens one more of the round. After the last round the first returns. */
export default feature({
  activities: [signIn],

  requests: [
    signIn.answer(msgActivity.CSActivityAct11SignClaims, (role, state, { actId, act11Id }) => {
      const row = rowAmong(daysOf(role, actId, state.round), act11Id);
      return claimPrize(role, row, state.signIds, row.times <= state.day);
    }),

    signIn.answer(msgActivity.CSActivityAct11DayClaims, (role, state, { actId, act11Id }) => {
      const { id, times, cumulative } = rowAmong(daysOf(role, actId, state.round), act11Id);
      const reward = cumulative ?? refuse(ResultCode.NotFound);
      return claimPrize(role, { id, reward }, state.gotIds, times <= state.signIds.length);
    }),
  ],

  onProgress(role, { kind }) {
    if (kind !== TaskType.LoginDay) return;
    signIn.update(role, (state, actId) => {
      countLoginDay(role, state);
      if (state.day <= daysOf(role, actId, state.round).length) return;
      Object.assign(
        state,
        unsigned(role, daysOf(role, actId, state.round + 1).length > 0 ? state.round + 1 : 1),
      );
    });
  },
});
