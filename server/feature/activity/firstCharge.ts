/*
 * Sells four recharge products and turns a player's first payment into gifts claimed day by day.
 * Login opens the run through offer, a Recharge event stamps the time into its state, and prizes
 * counts the days from that stamp. Claims fill gotIds until it is as long as the table; the run is
 * then finished, and offer does not open it again.
 */
import { ActId, ActType } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { RechargeType } from '@/core/const/trade/shop';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import { finishFor, hasFinished, openFor } from '../../activities/runs';
import { calendarDayOf } from '../../kit/calendar';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { END_OF_TIME } from '../../kit/timetable';
import { resource } from '../../ledger/grant';
import { addProducts } from '../../ledger/trade/orders';

const FIRST_PRODUCT = 100701;
const PRICES = [6, 30, 98, 198];
/** Twice the usual. */
const DIAMONDS_A_YUAN = 20;

const firstCharge = new ActivityKind(ActType.ActType7, {
  start: (): { time?: number; gotIds: number[] } => ({ gotIds: [] }),
  record: act7 => ({ act7 }),
  prizes({ time, gotIds }, role, actId) {
    // The day of payment counts as 1: paid on calendar day 100 and asked on day 102 gives 3.
    // Before a payment it is 0, which holds back rows of day 1 and later.
    const today = time ? calendarDayOf(role.now) - calendarDayOf(time) + 1 : 0;
    return [prizes(role.tables.activityContainer.getAct7Defines(actId), gotIds, row => row.day <= today)];
  },
});

// Position in PRICES decides the id and the icon: 30 has index 1, so it is product 100702 with 600
// diamonds. Reordering the list would give existing ids other prices.
addProducts(() =>
  PRICES.map((rmb, index) => ({
    rechargeId: FIRST_PRODUCT + index,
    type: RechargeType.FirstCharge,
    name: `首充${rmb}元`,
    rmb,
    icon: `tb_zuanshi${index + 1}`,
    reward: [resource(ResourceId.Diamond, rmb * DIAMONDS_A_YUAN)],
    isOffered: role => firstCharge.openIds(role).some(actId => !firstCharge.stateOf(role, actId).time),
  })),
);

/** Open from a player's first login until he has had the gifts of the three days after any first payment. */
export default feature({
  activities: [firstCharge],

  requests: [
    firstCharge.answer(msgActivity.CSActivityAct7Claims, (role, { gotIds }, { actId, act7Id }) => {
      const reply = firstCharge.claim(role, actId, act7Id);
      // Relies on the claim adding to this same array, since the length is read only afterwards.
      if (gotIds.length === role.tables.activityContainer.getAct7Defines(actId).length)
        finishFor(role, actId);
      return reply;
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    offer(role);
    finishFor(role, ActId.Act17);
  },

  // Not in the course of play: its opening would throw a window over the guide.
  onLogin: offer,

  onProgress(role, { kind }) {
    if (kind !== TaskType.Recharge) return;
    firstCharge.update(role, state => {
      // Later payments leave the first moment standing, so the day count never starts over.
      state.time ??= role.now;
    });
  },
});

function offer(role: Role): void {
  if (!hasFinished(role, ActId.Act17)) openFor(role, ActId.Act17, END_OF_TIME);
}
