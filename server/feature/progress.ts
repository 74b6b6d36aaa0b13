/*
 * Feeds general task progress: level, power, VIP, rebirths and a card after each recompute, and
 * one login per day. Values that describe a state go through `has`, events through `did`.
 */
import { TaskType } from '@/core/const/TaskType';
import { ResultCode } from '@/net/ResultCode';
import { dayOf } from '../kit/calendar';
import { feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';
import { gmNumbers } from '../ledger/gmNumbers';
import { levelOf, rebirthOf, vipOf } from '../ledger/level';
import { addShare, powerOfRole } from '../ledger/power';
import { did, has, totalOf } from '../ledger/progress';
import { cards } from '../ledger/trade/cards';

/**
 * Splits the task types for the GM command: smaller numbers are reported with `has`, this one and
 * larger ones with `did`.
 */
const FIRST_DEED = 10_000;

const lastCounted = roleState('loginDay', () => ({ day: 0 }));

addShare({
  onRecomputed(role) {
    has(role, TaskType.Level, levelOf(role));
    has(role, TaskType.Power, powerOfRole(role));
    has(role, TaskType.Vip, vipOf(role));
    has(role, TaskType.Rebirths, rebirthOf(role)?.id ?? 0);
    has(role, TaskType.ZhizunCard, cards(role).zhizun ? 1 : 0);
  },
});

/** The progress that belongs to no feature in particular. */
export default feature({
  // The day's login counts after the features have reset their daily tasks.
  order: 9,

  gm: {
    progress: {
      param: `${TaskType.Summon} 10`,
      desc: '计入任务进度：任务类型 次数或数值（省略则只查看）',
      run(role, param) {
        const [kind, amount] = gmNumbers(param);
        if (kind <= 0 || amount < 0) refuse(ResultCode.BadRequest);
        // An omitted amount is undefined; it passes the check for negatives, skips this line, and
        // the command only shows the total.
        if (amount !== undefined) (kind < FIRST_DEED ? has : did)(role, kind, amount);
        return `${TaskType[kind] ?? kind}：${totalOf(role, kind)}`;
      },
    },
  },

  onLogin: countLogin,
  onNewDay(role) {
    // A role that is offline at the change of day is counted by `onLogin` when it returns.
    if (role.isOnline) countLogin(role);
  },
});

function countLogin(role: Role): void {
  // Login and day change may both call this on one day; the stored day lets only the first count.
  if (dayOf(role.now) <= lastCounted(role).day) return;
  lastCounted(role).day = dayOf(role.now);
  did(role, TaskType.LoginDay);
}
