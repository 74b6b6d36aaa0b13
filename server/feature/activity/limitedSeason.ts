/*
 * Sets up a season of activities and wires their requests and counters. Login days, recharges and
 * hunts share one pattern: progress raises a number in the state, prizes compares it with the
 * rows, and a claim adds to a list of ids. Gifts and exchanges instead count purchases in bought
 * and go through buyLimited. The challenge spends a daily try on a boss fight and pays by the
 * damage done.
 */
import { ActType } from '@/core/const/activity/activity';
import { huntDraw } from '@/core/const/activity/draws';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { exchanges } from '../../activities/exchange';
import { prizes } from '../../activities/prizes';
import { announce } from '../../activities/runs';
import { buyLimited, countLoginDay, firstLoginDay, rowAmong, sellForMoney } from '../../activities/shapes';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grantReward } from '../../ledger/grant';
import { powerOfRole } from '../../ledger/power';
import { spendTimes } from '../../ledger/times';

/** The challenge's boss is this much stronger than whoever comes, so that only a good line-up fells it. */
const BOSS_MIGHT = 1.5;

const tables = (role: Role) => role.tables.activityContainer;

const logins = new ActivityKind(ActType.ActType38, {
  start: role => ({ ...firstLoginDay(role), signIds: [] as number[] }),
  record: ({ day, signIds }) => ({ act38: { day, signIds } }),
  // The state counts days on which the player logged in, not calendar days since the start, so a
  // day missed delays the rows and does not lose them.
  prizes: ({ day, signIds }, role, actid) => [
    prizes(tables(role).act38Map.where({ actid }), signIds, row => row.day! <= day),
  ],
});

const challenges = new ActivityKind(ActType.ActType39);

const gifts = new ActivityKind(ActType.ActType40, {
  // Maps a gift's id to the number bought, which is held against the row's limit.
  start: () => ({ bought: {} as Record<number, number> }),
  record: ({ bought }) => ({ act40: { buyDict: bought } }),
});

const recharges = new ActivityKind(ActType.ActType42, {
  start: () => ({ rechargeNum: 0, gotIds: [] as number[] }),
  record: act42 => ({ act42 }),
  prizes: ({ rechargeNum, gotIds }, role, actid) => [
    prizes(tables(role).act42Map.where({ actid }), gotIds, row => row.rmb! <= rechargeNum),
  ],
});

const hunts = new ActivityKind(ActType.ActType43, {
  start: () => ({ num: 0, gotIds: [] as number[] }),
  record: act43 => ({ act43 }),
  prizes: ({ num, gotIds }, role, actid) => [
    prizes(tables(role).act43NumMap.where({ actid }), gotIds, row => row.times! <= num),
  ],
});

// Only rows with a recharge id become products; the empty list drops the others, which are bought
// through CSActivityAct40Buy instead.
sellForMoney(gifts, ({ activityContainer, recoveryContainer }) =>
  activityContainer.act40Map
    .values()
    .flatMap(({ cfgData: { id, actid, name, recharge, num, rmb, reward } }) =>
      recharge
        ? {
            id,
            actId: actid,
            rechargeId: recharge,
            name: name!,
            limit: num!,
            rmb: rmb!,
            reward: [...recoveryContainer.getShownItems(reward)],
          }
        : [],
    ),
);

/** The six activities that run together for a week: login gifts, a boss, packs, an exchange and two ladders. */
export default feature({
  activities: [logins, challenges, gifts, exchanges, recharges, hunts],

  requests: [
    logins.answer(msg.CSActivityAct38Claims, (role, _, { actId, act38Id }) =>
      logins.claim(role, actId, act38Id),
    ),

    answer(msg.CSActivityAct39Battle, (role, { actId }) => {
      challenges.stateOf(role, actId);
      const { role: boss, frequency } = tables(role).getAct39Define(actId)!.cfgData;
      // The try is spent before the fight, so a defeat uses it up too.
      spendTimes(role, frequency);
      // Its dot goes by the counter.
      announce(role, actId);
      const power = powerOfRole(role) * BOSS_MIGHT;
      const foes = monstersOf(role.tables, { monsters: [boss], power, hasBoss: true });
      const { battle, attackers } = fight(role.tables, fightersOf(role), foes);
      const prizes = tables(role).getAct39RewardDefines(actId);
      // The share of the boss's full health that was dealt, capped at 1 so that it cannot point
      // past the last reward.
      const share = Math.min(1, attackers.dealt / foes[0].prop.hpmax!);
      // Rewards must be listed from least to greatest. With five of them, half the health gives
      // floor(0.5 * 4), index 2, the third; the last is reached only by dealing the full amount.
      // No damage still pays the first.
      return { battle, awards: grantReward(role, prizes[Math.floor(share * (prizes.length - 1))].reward) };
    }),

    gifts.answer(msg.CSActivityAct40Buy, (role, { bought }, { actId, act40Id }) => {
      const { id, num, cost, reward } = rowAmong(tables(role).act40Map.where({ actid: actId }), act40Id);
      // A row without a cost is refused, so a pack sold for money cannot be had through this
      // request.
      const price = [cost ?? refuse(ResultCode.BadRequest)];
      return buyLimited(role, { id, limit: num!, price, goods: reward }, bought);
    }),

    exchanges.answer(msg.CSActivityAct41Buy, (role, { bought }, { actId, act41Id }) => {
      const { id, limit, cost, reward } = rowAmong(tables(role).act41Map.where({ actid: actId }), act41Id);
      return buyLimited(role, { id, limit: limit!, price: [cost!], goods: reward }, bought);
    }),

    recharges.answer(msg.CSActivityAct42Claims, (role, _, { actId, act42Id }) =>
      recharges.claim(role, actId, act42Id),
    ),

    hunts.answer(msg.CSActivityAct43Claims, (role, _, { actId, act43NumId }) =>
      hunts.claim(role, actId, act43NumId),
    ),
  ],

  onNewDay(role) {
    // A new day changes the tries left without any request from the player, so open challenges
    // have to be announced from here.
    for (const actId of challenges.openIds(role)) announce(role, actId);
  },

  onProgress(role, progress) {
    // Counts on the LoginDay event alone; other kinds of progress leave the day untouched.
    if (progress.kind === TaskType.LoginDay) logins.update(role, days => countLoginDay(role, days));
    recharges.count(role, progress, TaskType.Recharge, 'rechargeNum');
    for (const { cfgData } of tables(role).act43Map.values()) {
      // Each row names the kind of draw it follows, and progress of another kind passes it by.
      if (progress.kind !== huntDraw(cfgData.tanbao)) continue;
      hunts.update(role, (state, actId) => {
        // update visits the open hunts, and this test picks the one the row belongs to, so that
        // two running side by side with different draws keep separate counts.
        if (actId === cfgData.id) state.num = progress.advance(state.num);
      });
    }
  },
});
