/*
 * Sells a pack that pays ingots once a day for a set number of days. A payment writes
 * rechargeTime, a claim writes claimedDay, and followCalendar clears both marks as the days pass.
 * The state is back at unbought when the days run out, which is also what the record shows as an
 * empty act37.
 */
import { ActType } from '@/core/const/activity/activity';
import { RechargeType } from '@/core/const/trade/shop';
import { INGOT_PACK } from '@/core/const/trade/vip';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { calendarDayOf } from '../../kit/calendar';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grantReward } from '../../ledger/grant';
import { addProducts } from '../../ledger/trade/orders';

const unbought = () => ({ rechargeTime: 0, claimedDay: 0 });

const pack = new ActivityKind(ActType.ActType37, {
  start: unbought,
  record: ({ rechargeTime, claimedDay }) => ({
    act37: rechargeTime ? { rechargeTime, isClaims: claimedDay > 0 } : {},
  }),
});

const rowOf = (role: Role) => role.tables.activityContainer.getAct37Define(INGOT_PACK)!.cfgData;

addProducts(() => [
  {
    rechargeId: INGOT_PACK,
    type: RechargeType.Nomal,
    name: '元宝礼包',
    rmb: 18,
    icon: 'tb_yuanbao',
    isOffered: role => pack.openIds(role).length > 0,
    isHeld: role => pack.openIds(role).some(actId => pack.stateOf(role, actId).rechargeTime > 0),
    // A payment begins a fresh term from now and clears claimedDay, so the ingots can be claimed
    // on the day of purchase.
    onPaid: role => pack.update(role, state => Object.assign(state, unbought(), { rechargeTime: role.now })),
  },
]);

/** Bought once, it pays ingots on each of some days, and can then be bought again. */
export default feature({
  activities: [pack],

  requests: [
    pack.answer(msgActivity.CSActivityAct37Claims, (role, state) => {
      if (!state.rechargeTime) refuse(ResultCode.ConditionNotMet);
      if (state.claimedDay) refuse(ResultCode.AlreadyClaimed);
      // Holds the calendar day rather than a flag, so that the midnight pass can tell an old claim
      // from one made today.
      state.claimedDay = calendarDayOf(role.now);
      return { awards: grantReward(role, rowOf(role).reward) };
    }),
  ],

  onMidnight: followCalendar,
});

/** The client counts the pack's days from midnight, not from the reset. */
function followCalendar(role: Role): void {
  const today = calendarDayOf(role.now);
  pack.update(role, state => {
    if (state.claimedDay < today) state.claimedDay = 0;
    // The day of purchase counts: with days at 3 and a purchase on day 100, days 100 to 102 pay
    // and day 103 resets the pack. An unbought pack has time 0, lies far past its term and is
    // merely reset to the same values.
    if (today - calendarDayOf(state.rechargeTime) >= rowOf(role).days) Object.assign(state, unbought());
  });
}
