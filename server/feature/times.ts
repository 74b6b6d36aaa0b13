/*
 * Keeps the counters of limited uses: it lists them, sells spent uses back, and lets them recover.
 * A purchase pays through payForUse for each use and only then lowers the spent count. The daily
 * reset runs on a new day, while recovery runs at login for the time away and on each tick for
 * players online.
 */
import { MaterialType } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgTimes } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { gmNumbers } from '../ledger/gmNumbers';
import { askedCount, countOf, pay } from '../ledger/pay';
import {
  counterOf,
  recoverTimes,
  resetDailyTimes,
  setSpent,
  spendTimes,
  timesLeft,
  timesRow,
} from '../ledger/times';

export default feature({
  requests: [
    answer(msgTimes.CSTimesQuery, role => ({
      allTimes: role.tables.coreContainer.timesMap.values().map(row => counterOf(role, row.cfgData.id)),
    })),

    answer(msgTimes.CSTimesBuy, (role, { timesId, buyNum }) => {
      // A purchase gives back a use that is spent; there is no saving them up.
      const stillSpent = counterOf(role, timesId).num - askedCount(buyNum);
      // With 3 spent, buying 2 leaves 1 spent; buying 4 would leave -1 and is refused.
      if (stillSpent < 0) refuse(ResultCode.AtTheLimit);
      // Paid one at a time, because the means may change midway: with two single tickets held and
      // three uses bought, two cost a ticket and the third is paid in money.
      for (let bought = 0; bought < buyNum; bought++) payForUse(role, timesId);
      setSpent(role, timesId, stillSpent);
      return { times: counterOf(role, timesId) };
    }),
  ],

  gm: {
    times: {
      param: `${TimesId.AreanChallenge} 0`,
      desc: '设置已用次数：次数ID 已用次数',
      run(role, param) {
        const [id, num] = gmNumbers(param, 2);
        timesRow(role, id);
        // Zero goes around askedCount, since it is the value that gives back all uses.
        setSpent(role, id, num === 0 ? 0 : askedCount(num));
        return `次数 ${id} 已用 ${num}，剩余 ${timesLeft(role, id)}`;
      },
    },
  },

  onNewDay: resetDailyTimes,
  onLogin: recoverTimes,
  onTick(turn) {
    for (const role of turn.onlinePlayers()) recoverTimes(role);
  },
});

/** A ticket that is held goes first, and without limit; what is paid in money counts as a purchase. */
function payForUse(role: Role, timesId: number): void {
  const { firstCost, cost, buyId } = timesRow(role, timesId).cfgData;
  // A counter without a first cost cannot be bought at all.
  const first = firstCost?.[0] ?? refuse(ResultCode.ConditionNotMet);
  const isTicket = first.t !== MaterialType.Resource;
  if (isTicket && countOf(role, first) >= first.n) {
    pay(role, [first]);
    return;
  }
  // Only this way is bounded by purchases: they have a counter of their own, under buyId, and the
  // ticket branch has returned before it.
  if (buyId) spendTimes(role, buyId);
  // Someone short of tickets pays the other cost. If there is none, or the first cost is money
  // already, the first cost is charged.
  pay(role, [(isTicket && cost?.[0]) || first]);
}
