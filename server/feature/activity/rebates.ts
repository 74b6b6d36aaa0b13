/*
 * Four activities turn recharges into rewards. A recharge arrives through onProgress, which adds
 * it to the running totals of two kinds and to the daily takings of the other two, where passing a
 * daily mark earns a rebate day or a gift. The requests weigh these counters against the table
 * rows and pay. A new day empties the daily takings, while rebate days and gifts already earned
 * stay on the state.
 */
import { ActType, CUSTOM_GIFT_CHOICES } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import { finishFor } from '../../activities/runs';
import { rowAmong } from '../../activities/shapes';
import { dayOf } from '../../kit/calendar';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grantReward } from '../../ledger/grant';
import { pay } from '../../ledger/pay';

/** The yuan of one game day. */
interface Takings {
  /**
   * The game day to which the sum belongs; turnDay compares it with today to tell a stale sum from
   * a fresh one.
   */
  day: number;
  rechargeNum: number;
}

const tables = (role: Role) => role.tables.activityContainer;
const giftOf = (role: Role, actId: number) => tables(role).getAct34Defines(actId)!.cfgData;
const noTakings = (role: Role): Takings => ({ day: dayOf(role.now), rechargeNum: 0 });
const noChoice = () => ({ gotAwards: [] as ItemRef[], optionalIdxs: [] as number[] });

const dayRebates = new ActivityKind(ActType.ActType25, {
  start: role => ({ ...noTakings(role), rechargeDay: 0, gotIds: [] as string[] }),
  record: ({ day, ...act25 }) => ({ act25 }),
  // The rows go by how many days reached the mark, not by days in a row. After three such days
  // with gaps between them, the rows for days 1 to 3 are open.
  prizes: ({ rechargeDay, gotIds }, role, actId) => [
    prizes(tables(role).getAct25Defines(actId), gotIds, row => row.day <= rechargeDay),
  ],
});

const totals = new ActivityKind(ActType.ActType30, {
  start: () => ({ rechargeNum: 0, gotIds: [] as number[] }),
  record: act30 => ({ act30 }),
  prizes: ({ rechargeNum, gotIds }, role, actid) => [
    prizes(tables(role).act30Map.where({ actid }), gotIds, row => row.rmb <= rechargeNum),
  ],
});

const oneDiamond = new ActivityKind(ActType.ActType28, {
  // The state names the one row now on offer, starting with the row whose id ends in "-1"; a
  // purchase moves it on.
  start: (_, actId) => ({ act28Id: `${actId}-1`, rechargeNum: 0 }),
  record: act28 => ({ act28 }),
});

const customGift = new ActivityKind(ActType.ActType34, {
  start: role => ({ ...noTakings(role), ...noChoice(), claimsNum: 0, isClaimsFree: false }),
  record: ({ day, ...act34 }) => ({ act34 }),
  // Whoever has chosen nothing gets the first of the choices.
  takeUnclaimed(state, role, actId) {
    const { reward, optional } = giftOf(role, actId);
    const gift = [reward, ...optional.slice(0, CUSTOM_GIFT_CHOICES)];
    // Two unclaimed gifts give the same list of rewards twice, flattened into one; with none left
    // the result is empty.
    const left = Array.from({ length: state.claimsNum }, () => gift);
    // Set to zero so that a second call has nothing more to hand out.
    state.claimsNum = 0;
    return left.flat();
  },
});

/** The activities that count what a player recharges: by the day, or over their whole run. */
export default feature({
  activities: [dayRebates, totals, oneDiamond, customGift],

  requests: [
    dayRebates.answer(msgActivity.CSActivityAct25Claims, (role, _, { actId, act25Id }) =>
      dayRebates.claim(role, actId, act25Id),
    ),

    totals.answer(msgActivity.CSActivityAct30Claims, (role, _, { actId, act30Id }) =>
      totals.claim(role, actId, act30Id),
    ),

    oneDiamond.answer(msgActivity.CSActivityAct28Buy, (role, state, { actId }) => {
      const { order, rmb, cost, reward } = rowAmong(tables(role).getAct28Defines(actId), state.act28Id);
      // The sum covers the whole run and is not lowered by a purchase, so one large recharge can
      // open several rows in turn.
      if (state.rechargeNum < rmb) refuse(ResultCode.ConditionNotMet);
      pay(role, cost);
      // The rows form a chain by order, and after the last one the activity ends for this player.
      // The reward was read before act28Id moves on, so what is granted below still belongs to the
      // row just paid for.
      const next = tables(role).act28Map.first({ actid: actId, order: order + 1 });
      if (next) state.act28Id = next.cfgData.id;
      else finishFor(role, actId);
      return { awards: grantReward(role, reward) };
    }),

    customGift.answer(msgActivity.CSActivityAct34Claims, (role, state, { actId, optionalIdxs }) => {
      const { reward, optional } = giftOf(role, actId);
      const chosen = optional.filter((_, index) => optionalIdxs.includes(index));
      // Both lengths are needed. The filter drops unknown indexes and takes a repeated one once,
      // so if three were to be chosen, [0, 0, 1] would yield two and fail the first test, while
      // [0, 1, 2, 2] would yield three and fail the second.
      if (chosen.length !== CUSTOM_GIFT_CHOICES || optionalIdxs.length !== chosen.length)
        refuse(ResultCode.BadRequest);
      if (state.claimsNum <= 0) refuse(ResultCode.ConditionNotMet);
      const awards = [reward, ...chosen].flatMap(id => grantReward(role, id));
      // A choice on the record is final for the page, so it is only kept with the last claim.
      if (--state.claimsNum === 0) Object.assign(state, { gotAwards: awards, optionalIdxs });
      return { awards };
    }),

    customGift.answer(msgActivity.CSActivityAct34ClaimsFree, (role, state, { actId }) => {
      if (state.isClaimsFree) refuse(ResultCode.AlreadyClaimed);
      state.isClaimsFree = true;
      return { awards: grantReward(role, giftOf(role, actId).free ?? refuse(ResultCode.NotFound)) };
    }),
  ],

  onProgress(role, progress) {
    if (progress.kind !== TaskType.Recharge) return;
    totals.count(role, progress, TaskType.Recharge, 'rechargeNum');
    oneDiamond.count(role, progress, TaskType.Recharge, 'rechargeNum');
    // Adds the recharge to the day's sum and tells whether this very recharge reached the mark.
    // With a mark of 30, going from 10 to 30 crosses it and going from 30 to 60 does not, so one
    // day's sum earns once. The sum changes even when the answer is false, so this must be called
    // exactly once for each state.
    const crosses = (takings: Takings, mark: number) => {
      const before = takings.rechargeNum;
      takings.rechargeNum = progress.advance(before);
      return before < mark && mark <= takings.rechargeNum;
    };
    dayRebates.update(role, (state, actId) => {
      // The first row's money serves as the daily mark for the whole activity.
      if (crosses(state, tables(role).getAct25Defines(actId)[0].cfgData.money)) state.rechargeDay++;
    });
    customGift.update(role, (state, actId) => {
      // A newly earned gift is added to those still unclaimed, and the old choice is wiped so that
      // the page lets the player choose again.
      if (crosses(state, giftOf(role, actId).rmb))
        Object.assign(state, noChoice(), { claimsNum: state.claimsNum + 1 });
    });
  },

  onNewDay: turnDay,
});

/** A custom gift that was earned and not claimed stays. */
function turnDay(role: Role): void {
  // Takings of the current day are not old, so running this twice within a day loses nothing.
  const isOld = ({ day }: Takings) => day < dayOf(role.now);
  dayRebates.update(role, state => {
    // Just the day and its sum are replaced; rechargeDay and gotIds span the whole run and must
    // survive.
    if (isOld(state)) Object.assign(state, noTakings(role));
  });
  customGift.update(role, state => {
    if (isOld(state)) Object.assign(state, noTakings(role), noChoice(), { isClaimsFree: false });
  });
}
