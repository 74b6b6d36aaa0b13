/*
 * Decides, type by type, whether an activity has something for the player to collect, buy or do.
 * Each rule combines the configured rows with the activity's record, and some leave the question
 * to the activity service. A rule takes the id of an activity that has a record. Nothing is
 * stored, so each call reflects the records, the bag and the counters of that moment.
 */
import {
  Act18Prize,
  Act26Plan,
  type ActivityId,
  ActType,
  FIRST_CHARGE_DAYS,
} from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';
import { ActivityUtil } from './ActivityUtil';

/**
 * Functions rather than constants, so that the services are looked up when a rule runs.
 */
const service = () => ServiceCenter.activityService;
const tables = () => ServiceCenter.cfgService.activityContainer;
/**
 * The assertion is a precondition: without a record, the rules that read a part of it throw.
 */
const recordOf = (actId: number) => service().getActivityDataByActId(actId)!;

const some = <Data>(rows: { cfgData: Data }[], test: (row: Data) => boolean) =>
  rows.some(row => test(row.cfgData));

/** Whether some row that isn't among the claimed ones is reached. */
const waits = <Data extends { id: number }>(
  rows: { cfgData: Data }[],
  gotIds: readonly number[] | undefined,
  isReached: (row: Data) => boolean,
) => some(rows, row => !gotIds?.includes(row.id) && isReached(row));

/**
 * Each item of a list must be held in its full amount, so 5 of something is owned with 7 in the
 * bag but not with 4. No price at all counts as not owned.
 */
export const owns = (price: ItemRef | readonly ItemRef[] | undefined) =>
  price !== undefined && [price].flat().every(item => MaterialUtil.getMeterialCount(item) >= item.n);

/** By type, when an open activity has a red dot. The types that are missing never have one, or a dot of their own. */
export const RED_RULES: Partial<Record<ActType, (actId: ActivityId) => boolean>> = {
  [ActType.ActType7](actId) {
    // Without a payment time there is nothing to collect. A day after paying, daySince gives 2, so
    // unclaimed rows of days 1 and 2 light the dot, as far as FIRST_CHARGE_DAYS allows.
    const { act7 } = recordOf(actId);
    if (!act7?.time) return false;
    const today = Math.min(ActivityUtil.daySince(act7.time), FIRST_CHARGE_DAYS);
    return waits(tables().getAct7Defines(actId), act7.gotIds, ({ day }) => day <= today);
  },

  [ActType.ActType11]: actId => service().act11Claimed(actId) || service().act11SingRecieve(actId),

  [ActType.ActType13]: actId =>
    some(
      tables().getAct13Defines(actId),
      ({ id, level }) =>
        level <= ServiceCenter.playerService.userInfo.level && service().act13RedRecieve(id, actId),
    ),

  // Red if the first cost option of some hunt can be paid, or if a hunt's milestone waits.
  [ActType.ActType15]: actId =>
    some(tables().getACt15Defines(actId), ({ cost }) => owns(cost[0]?.cost)) ||
    Object.entries(recordOf(actId).act15?.tanbaoDict ?? {}).some(([huntId, { score, gotIds }]) => {
      // Looks at the highest milestone reached and no lower one: with milestones at 10 and 20, a
      // score of 15 checks the one at 10.
      const reached = ActivityUtil.getAct15LuckyIdByScore(Number(huntId), score);
      return reached !== '' && !gotIds.includes(reached);
    }),

  [ActType.ActType16]: actId =>
    some(tables().getAct16Defines(actId), ({ id }) => service().isAct16Claimes(id, actId)),

  // The champion's reward comes by mail, so nothing on the page could put its dot out.
  [ActType.ActType18]: actId =>
    some(
      tables().getAct18Defines(actId),
      ({ id, type }) => type === Act18Prize.Floor && service().isAct18Claimes(id, actId),
    ),

  [ActType.ActType19]: actId =>
    some(tables().getAct19Defines(actId), ({ id }) => service().canAct19Claim(id, actId)),

  [ActType.ActType20]: actId =>
    some(
      tables().getAct20Defines(actId),
      ({ id }) => service().isAllSerGet(id, actId) || service().isSelfGet(id, actId),
    ),

  [ActType.ActType21]: actId =>
    some(tables().getAct21TaskDefines(actId), ({ id }) => service().isCanAct21Claimed(actId, id)) ||
    service().canAct21EndClaim(actId),

  // A missing part counts as 0, so the dot stays lit until num rises above it.
  [ActType.ActType23]: actId => (recordOf(actId).act23?.num ?? 0) <= 0,

  [ActType.ActType24]: actId =>
    some(tables().getAct24Defines(actId), ({ id, taskMax }) => {
      // A task that the record doesn't list is not ready. With a taskMax of 3, a num of 3 lights
      // the dot until it is claimed, and 2 doesn't.
      const task = recordOf(actId).act24?.taskDict[id];
      return !!task && !task.claimed && task.num >= (taskMax ?? 0);
    }),

  [ActType.ActType25]: actId =>
    some(
      tables().getAct25Defines(actId),
      ({ id }) => service().canAct25Claim(actId, id) && !service().isAct25Claim(actId, id),
    ),

  [ActType.ActType26]: actId =>
    [Act26Plan.Enjoy, Act26Plan.Glory].some(plan => service().act26RedType(actId, plan)),

  [ActType.ActType28]: actId => service().isCanAct28Buy(actId),

  [ActType.ActType30](actId) {
    // The recharged total is compared with each row: 60 reaches the rows at 30 and 60 but not at
    // 100, and the dot goes out when both are claimed.
    const { act30 } = recordOf(actId);
    return waits(
      tables().getAct30Defines(actId),
      act30?.gotIds,
      ({ rmb }) => rmb <= (act30?.rechargeNum ?? 0),
    );
  },

  [ActType.ActType31]: actId =>
    service().checkAct31DailyRewardRedState(actId) || service().checkAct31LuckyTurntableRedState(actId),

  [ActType.ActType32](actId) {
    const { act32 } = recordOf(actId);
    // A reward ready to claim is enough. Otherwise a share must be left on the configured counter,
    // and cd must pass the time check; without a configured counter there are no shares.
    if (act32?.canClaims) return true;
    const counter = tables().getAct32Define()?.cfgData.times;
    const hasShares = counter !== undefined && ServiceCenter.timesService.getSubNumById(counter) > 0;
    return hasShares && ServerTimeUtil.before(act32?.cd ?? 0);
  },

  [ActType.ActType33]: actId => ActivityUtil.getAct33SubNum(actId) > 0,

  // The free gift lights the dot by itself, even for a player who has recharged nothing.
  [ActType.ActType34]: actId =>
    service().getAct34RechargeCanClaims(actId) || !service().getAct34FreeRechargeIsClaimed(actId),

  [ActType.ActType35]: actId =>
    owns(tables().getAct35Define(actId)?.cfgData.cost1) || service().checkAct35TaskRedState(actId),

  // The price depends on num; where no row matches it, owns gets undefined and the dot stays dark.
  [ActType.ActType36]: actId =>
    owns(tables().getAct36DefineByNum(recordOf(actId).act36?.num, actId)?.cfgData.cost),

  [ActType.ActType38](actId) {
    // Just the row of the current day counts, so a missed earlier day doesn't light the dot,
    // unlike in ActType7.
    const { act38 } = recordOf(actId);
    return waits(tables().getAct38Defines(actId), act38?.signIds, ({ day }) => day === act38?.day);
  },

  [ActType.ActType39]: actId =>
    some(
      tables().getAct39Defines(actId),
      ({ frequency }) => ServiceCenter.timesService.getSubNumById(frequency) > 0,
    ),

  [ActType.ActType42](actId) {
    const { act42 } = recordOf(actId);
    // A row without an rmb counts as 0 and is reached before anything is paid.
    const paid = act42?.rechargeNum ?? 0;
    return waits(tables().getAct42Defines(actId), act42?.gotIds, ({ rmb = 0 }) => rmb <= paid);
  },

  [ActType.ActType43](actId) {
    const { act43 } = recordOf(actId);
    // Works like ActType42, with the number of hunts in place of the sum paid.
    const hunts = act43?.num ?? 0;
    return waits(tables().getAct43NumDefines(actId), act43?.gotIds, ({ times = 0 }) => times <= hunts);
  },

  [ActType.ActType44]: () => service().activityAct44Login(),

  // Lit whenever it is asked about, whatever the record says.
  [ActType.ActTypePromotion]: () => true,
};
