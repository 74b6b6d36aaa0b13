/*
 * Sells investments that pay out in steps: two plans bought with money, and a fund bought through
 * pay. For the plans, a payment stamps boughtAt, prizes opens the rungs of each bought plan, and
 * claims collect in one gotIds list. The sale starts only when the function is open, so endTime
 * stays 0 until then and a story fight may set it later. finishIfSpent closes a run with nothing
 * left to buy or claim, and a late payment resumes it. The fund keeps a simpler state of its own,
 * with one purchase and rows by day.
 */
import { Act26Plan, ActType } from '@/core/const/activity/activity';
import { INVESTMENT_FUNCTION, PLAN_PRICES, PLAN_PRODUCTS } from '@/core/const/activity/investment';
import { GameConst } from '@/core/const/GameConst';
import { TaskType } from '@/core/const/TaskType';
import { RechargeType } from '@/core/const/trade/shop';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import { finishFor, resumeFor } from '../../activities/runs';
import { calendarDayOf, DAY } from '../../kit/calendar';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { isFunctionOpen } from '../../ledger/functions';
import { pay } from '../../ledger/pay';
import { holdingOf } from '../../ledger/progress';
import { addProducts } from '../../ledger/trade/orders';

interface Investment {
  /** When each plan was bought. */
  boughtAt: Partial<Record<Act26Plan, number>>;
  gotIds: number[];
  /** The plans are sold for a week from when the player can first see them; 0 before that. */
  endTime: number;
}

const SALE_TIME = 7 * DAY;
const PLAN_NAMES = { [Act26Plan.Enjoy]: '尊享投资', [Act26Plan.Glory]: '荣耀投资' };
const PLANS = [Act26Plan.Enjoy, Act26Plan.Glory];

/** The day of a moment is the first. */
const daySince = (role: Role, time: number) => calendarDayOf(role.now) - calendarDayOf(time) + 1;

const saleEnd = (role: Role) => (isFunctionOpen(role, INVESTMENT_FUNCTION) ? role.now + SALE_TIME : 0);

const investments = new ActivityKind<Investment>(ActType.ActType26, {
  start: role => ({ boughtAt: {}, gotIds: [], endTime: saleEnd(role) }),
  // While endTime is still 0 the client is given a full week from now, so the sale does not look
  // over before it has begun.
  record: ({ boughtAt, gotIds, endTime }, role) => ({
    act26: {
      gotIds,
      endTime: endTime || role.now + SALE_TIME,
      isEnjoyRecharge: Act26Plan.Enjoy in boughtAt,
      isGloryRecharge: Act26Plan.Glory in boughtAt,
      gloryRechargeTime: boughtAt[Act26Plan.Glory],
    },
  }),
  prizes({ boughtAt, gotIds }, role, actId) {
    const rungs = role.tables.activityContainer.getAct26Defines(actId);
    return [
      prizes(rungs, gotIds, ({ type, condition }) => {
        const since = boughtAt[type as Act26Plan];
        // Enjoy rungs are measured by the player's Vip holding, Glory rungs by days since
        // purchase: bought yesterday gives 2, so conditions 1 and 2 are met. For an unbought plan
        // the fallback 0 yields a meaningless count, which the test for undefined below discards.
        const reached = type === Act26Plan.Enjoy ? holdingOf(role, TaskType.Vip) : daySince(role, since ?? 0);
        return since !== undefined && condition <= reached;
      }),
    ];
  },
});

const funds = new ActivityKind(ActType.ActType19, {
  start: () => ({ buyTime: 0, gotIds: [] as number[] }),
  record: ({ buyTime, gotIds }) => ({ act19: { gotIds, ...(buyTime > 0 && { buyTime }) } }),
  prizes({ buyTime, gotIds }, role, actId) {
    // Days run from the server's opening, not from the purchase: whoever buys on the server's
    // fifth day can claim the rows of days 1 to 5 at once.
    const today = buyTime > 0 ? daySince(role, role.serverOpenTime) : 0;
    return [prizes(role.tables.activityContainer.getAct19Defines(actId), gotIds, row => row.day <= today)];
  },
});

/**
 * Goes by type and not by what is open, so it also finds runs that have already been finished.
 */
const actIdsOf = (role: Role) => role.tables.activityContainer.getActIdsByActTypeId(investments.type);

/**
 * An endTime of 0 counts as on sale here; whether the function is open is checked separately by
 * isOffered.
 */
const isOnSale = (role: Role, { boughtAt, endTime }: Investment, plan: Act26Plan) =>
  !boughtAt[plan] && (!endTime || role.now < endTime);

/** An investment ends for a player who can neither buy nor claim anything of it any more. */
function finishIfSpent(role: Role, actId: number): void {
  const state = investments.stateOf(role, actId);
  // Only rungs of a bought plan are owed, even if their condition is not met yet. A player with
  // Glory alone is therefore not held back by unclaimed Enjoy rungs once the sale is over.
  const isOwed = ({ type, id }: { type: Act26Plan; id: number }) =>
    state.boughtAt[type] && !state.gotIds.includes(id);
  const rungs = role.tables.activityContainer.getAct26Defines(actId);
  if (!PLANS.some(plan => isOnSale(role, state, plan)) && !rungs.some(row => isOwed(row.cfgData)))
    finishFor(role, actId);
}

addProducts(() =>
  PLANS.map(plan => ({
    rechargeId: PLAN_PRODUCTS[plan],
    type: RechargeType.Activity,
    name: PLAN_NAMES[plan],
    rmb: PLAN_PRICES[plan],
    isOffered: role =>
      isFunctionOpen(role, INVESTMENT_FUNCTION) &&
      investments.openIds(role).some(actId => isOnSale(role, investments.stateOf(role, actId), plan)),
    // Reads the last state, since a plan remains held after its run has been finished.
    isHeld: role => actIdsOf(role).some(actId => investments.lastStateOf(role, actId)?.boughtAt[plan]),
    onPaid(role) {
      // The sale may have ended while the payment was under way.
      for (const actId of actIdsOf(role)) resumeFor(role, actId);
      // Comes after the resuming so that a run closed in the meantime receives the purchase as
      // well.
      investments.update(role, ({ boughtAt }) => {
        boughtAt[plan] = role.now;
      });
    },
  })),
);

/** One payment that unlocks a ladder of claims: the two plans of the zero-cost investment, and the hundred fund. */
export default feature({
  activities: [investments, funds],

  requests: [
    investments.answer(msgActivity.CSActivityAct26Claims, (role, _, { actId, act26Id }) => {
      const reply = investments.claim(role, actId, Number(act26Id));
      // Must follow the claim, whose id may be the last one owed.
      finishIfSpent(role, actId);
      return reply;
    }),

    funds.answer(msgActivity.CSActivityAct19Buy, (role, fund) => {
      if (fund.buyTime) refuse(ResultCode.AtTheLimit);
      pay(role, [GameConst.activity_Act19_cost].flat());
      fund.buyTime = role.now;
      return {};
    }),

    funds.answer(msgActivity.CSActivityAct19Claims, (role, _, { actId, act19Id }) =>
      funds.claim(role, actId, act19Id),
    ),
  ],

  onProgress(role, { kind }) {
    if (kind !== TaskType.StoryFight) return;
    investments.update(role, state => {
      // Sets the end only while it is 0, so further fights do not prolong the week.
      state.endTime ||= saleEnd(role);
    });
  },

  onLogin(role) {
    // A sale can run out without any claim to trigger the check, so each login makes it too.
    for (const actId of investments.openIds(role)) finishIfSpent(role, actId);
  },
});
