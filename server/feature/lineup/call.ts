/*
 * Runs the two kinds of summon, the exchange of gathered score for a superb hero, and the one-time
 * rewards for heroes in the handbook. Each summon request takes its price, then goes through
 * `summon`, which adds the score, reports progress and grants what a draw function yields; the
 * kinds differ in that function. The `calls` state holds the score, the hour of the next free
 * senior summon, the claimed rewards and the count towards a certain superb hero. Refusals end a
 * request early, so the checks stand before the changes they guard.
 */
import type { ZhaohuanDefine } from '@/config/rows/hero';
import { ActId, ActivityState } from '@/core/const/activity/activity';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { CallCode, CallKind, pullsOf } from '@/core/const/lineup/call';
import { TaskType } from '@/core/const/TaskType';
import { msgZhaohuan } from '@/generated/messages';
import { recordOf } from '../../activities/runs';
import { DAY } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { grant, grantReward } from '../../ledger/grant';
import { handbook, needRoomFor } from '../../ledger/lineup/heroes';
import { pay } from '../../ledger/pay';
import { did } from '../../ledger/progress';

interface Calls {
  score: number;
  freeTime: number;
  /**
   * The `sameId` of each reward already claimed; an id enters once, as a second claim is refused.
   */
  activates: number[];
  seniorCalls: number;
  /** Which senior summon from now is certain to be superb; none before the first. */
  superbNum?: number;
}

const calls = roleState('calls', (): Calls => ({ score: 0, freeTime: 0, activates: [], seniorCalls: 0 }));

/** Summons, the energy that they gather, and the rewards of the book. */
export default feature({
  requests: [
    answer(msgZhaohuan.CSZhaohuanQuery, callRecord),

    answer(msgZhaohuan.CSZhaohuanFriendlyCall, (role, { isTan }) => {
      const row = rowOf(role, CallKind.Friendly);
      pay(role, [row.priceOf(isTan)]);
      const awards = summon(role, row, pullsOf(isTan), () => pick(poolByChance(row)));
      return { awards, score: calls(role).score };
    }),

    answer(msgZhaohuan.CSZhaohuanSuperbCall, (role, { isTan }) => {
      const row = rowOf(role, CallKind.Senior);
      // `freeTime` starts at 0, so the first single senior summon is free, and the next free one
      // comes a DAY after the last was used. A summon with `isTan` is paid for even when the free
      // one is waiting, and leaves the hour as it is.
      if (!isTan && role.now >= calls(role).freeTime) calls(role).freeTime = role.now + DAY;
      else pay(role, [row.priceOf(isTan)]);
      const awards = summon(role, row, pullsOf(isTan), () => drawSenior(role, row));
      did(role, TaskType.GreatSummon, pullsOf(isTan));
      return { awards, ...callRecord(role) };
    }),

    answer(msgZhaohuan.CSZhaohuanScoreExchange, role => {
      // The exchange draws from the senior row's superb pool without `drawSenior`, so it neither
      // uses up nor resets `superbNum`.
      const { superb = [] } = rowOf(role, CallKind.Senior).cfgData;
      const firstCharge = recordOf(role, ActId.Act17);
      if (firstCharge?.status === ActivityState.Open && !firstCharge.act7?.time)
        refuse(CallCode.ZHAOHUAN_NO_FRISTRECHARGE);
      if (calls(role).score < GameConst.zhaohuan_score_max) refuse(CallCode.ZHAOHUAN_NO_SCORE);
      needRoomFor(role, 1);
      // Only the threshold is taken: a role that holds 40 more than it keeps 40.
      calls(role).score -= GameConst.zhaohuan_score_max;
      return { awards: grant(role, [pick(superb)]), score: calls(role).score };
    }),

    answer(msgZhaohuan.CSZhaohuanActivateClaims, (role, { sameId }) => {
      const { activates } = calls(role);
      const row =
        role.tables.materialContainer.getHeroActivate(sameId) ?? refuse(CallCode.ZHAOHUAN_NO_ACTIVATE);
      if (!handbook(role).includes(sameId)) refuse(CallCode.ZHAOHUAN_NO_GOT);
      if (activates.includes(sameId)) refuse(CallCode.ZHAOHUAN_GOT_ACTIVATE);
      // This is the state's own array, so the push is what records the claim.
      activates.push(sameId);
      return { activates, awards: grantReward(role, row.cfgData.reward) };
    }),
  ],

  onPrepare(role, account) {
    // With `superbNum` at 1 the very next senior summon is superb.
    if (account === 'rich') Object.assign(calls(role), { score: 1200, seniorCalls: 120, superbNum: 1 });
    if (account !== 'lv30') return;
    Object.assign(calls(role), { score: 160, seniorCalls: 16, superbNum: 35, freeTime: role.now + DAY / 4 });
    grant(role, [rowOf(role, CallKind.Friendly).priceOf(true)]);
  },
});

function callRecord(role: Role) {
  return { ...calls(role), handbooks: handbook(role) };
}

function rowOf(role: Role, kind: CallKind): ZhaohuanDefine {
  return role.tables.activityContainer.getCallDefine(kind)!;
}

/** Each award is granted by itself, so that twins stay two cards. */
function summon(role: Role, row: ZhaohuanDefine, pulls: number, draw: () => ItemRef): ItemRef[] {
  needRoomFor(role, pulls);
  calls(role).score += pulls * row.cfgData.score;
  did(role, TaskType.Summon, pulls);
  // A draw happens only after the previous award was granted, so `drawSenior` can see in the
  // handbook what the same batch has already brought.
  return Array.from({ length: pulls }, () => grant(role, [draw()])).flat();
}

/**
 * Walks the percentages until the roll falls below zero. With `prob` 70, 25, 5 a roll of 80
 * becomes 10, then -15, and the second pool is taken. If the percentages add up to less than the
 * roll, the first pool serves.
 */
function poolByChance({ cfgData: { prob, pools } }: ZhaohuanDefine): ItemRef[] {
  let lot = Math.random() * 100;
  for (const [index, percent] of prob.entries()) {
    lot -= percent;
    if (lot < 0) return pools[index];
  }
  return pools[0];
}

/** Any superb hero, promised or not, begins the count anew. */
function drawSenior(role: Role, row: ZhaohuanDefine): ItemRef {
  const { pools, first = [], superb = [], superbAt: [firstWait, wait] = [] } = row.cfgData;
  const state = calls(role);
  // A beginner meets only strangers; twins would also put another recipe before the one that the guide teaches.
  const isBeginner = state.seniorCalls++ <= firstWait;
  // For a beginner the pool is cut down to heroes outside the handbook. When nothing is left, the
  // pick is made from `otherwise` unfiltered, so a hero still comes out.
  const drawFrom = (pool: ItemRef[], otherwise = pool) =>
    pick(pool.filter(({ id }) => !isBeginner || !handbook(role).includes(id))) ?? pick(otherwise);
  // The first summon uses the `first` pool and only starts the count. With a `firstWait` of 10,
  // summon 2 finds 10, and summon 11 finds 1 and must be superb; `seniorCalls` is then 10, so the
  // beginner's rule still covers it.
  if (state.superbNum === undefined) {
    state.superbNum = firstWait;
    return drawFrom(first);
  }
  const award = state.superbNum <= 1 ? drawFrom(superb) : drawFrom(poolByChance(row), pools.at(-1));
  // A superb hero drawn by luck resets the count as well. After a reset to `wait`, the hero is
  // certain on the `wait`-th summon that follows, if luck is not quicker.
  state.superbNum = superb.some(({ id }) => id === award.id) ? wait : state.superbNum - 1;
  return award;
}
