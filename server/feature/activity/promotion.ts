/*
 * Two activities pay a reward once the client has reported a deed, and both take the same path:
 * one request sets canClaims, another checks it, clears it and grants the reward. An invite can be
 * repeated within its cooldown and its counter of times, while a promotion is finished for the
 * player by its claim.
 */
import { ActType } from '@/core/const/activity/activity';
import { msgActivity as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { announce, finishFor, recordOf } from '../../activities/runs';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grantReward } from '../../ledger/grant';
import { spendTimes } from '../../ledger/times';

const tables = (role: Role) => role.tables.activityContainer;

const invites = new ActivityKind(ActType.ActType32, {
  // Until the first invite cd is missing; after that it holds the moment from which the next is
  // allowed, not a duration.
  start: (): { canClaims: boolean; cd?: number } => ({ canClaims: false }),
  record: act32 => ({ act32 }),
});

const promotions = new ActivityKind(ActType.ActTypePromotion, {
  start: () => ({ canClaims: false }),
  record: actPromotion => ({ actPromotion }),
});

function claim(role: Role, state: { canClaims: boolean }, reward: number) {
  if (!state.canClaims) refuse(ResultCode.ConditionNotMet);
  state.canClaims = false;
  return grantReward(role, reward);
}

/** Rewards for sharing the game, adding it to the desktop and subscribing. The client's word is all there is to go by. */
export default feature({
  activities: [invites, promotions],

  requests: [
    invites.answer(msg.CSActivityAct32Invite, (role, state, { actId }) => {
      const { times, cd } = tables(role).getAct32Define(actId)!.cfgData;
      // The flag can hold one reward, so an unclaimed one blocks the next invite. This check
      // stands before spendTimes, so a refused try costs nothing.
      if (state.canClaims || role.now < (state.cd ?? 0)) refuse(ResultCode.ConditionNotMet);
      spendTimes(role, times);
      state.canClaims = true;
      // The table gives seconds and the clock runs in milliseconds: a cd of 60 allows the next
      // invite 60000 later.
      state.cd = role.now + cd * 1000;
      return {};
    }),

    invites.answer(msg.CSActivityAct32Claims, (role, state, { actId }) => ({
      awards: claim(role, state, tables(role).getAct32Define(actId)!.cfgData.reward),
    })),

    answer(msg.CSActivityActPromotionSuccess, (role, { ID }) => {
      promotions.stateOf(role, ID).canClaims = true;
      return { activity: recordOf(role, ID) };
    }),

    answer(msg.CSActivityActPromotionClaims, (role, { ID }) => {
      const state = promotions.stateOf(role, ID);
      const awards = claim(role, state, tables(role).getActPromotionDefine(ID)!.cfgData.reward);
      // Finishing has to follow the claim, which refuses a reward that was not earned; the other
      // way round the activity would end unpaid.
      finishFor(role, ID);
      return { awards, activity: recordOf(role, ID) };
    }),
  ],

  // The entrance and its dot go by the counter.
  onNewDay(role) {
    for (const actId of invites.openIds(role)) announce(role, actId);
  },
});
