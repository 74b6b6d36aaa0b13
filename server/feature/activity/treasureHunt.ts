/*
 * Runs an activity of several separate hunts, each with a turntable, a luck score, the milestones
 * already claimed and the time of the next free refresh. The prize behind each slot is picked when
 * the turntable is shuffled, and a later draw only chooses the slot. Looting pays, draws and
 * raises the score; the score opens milestones, and claiming the last of them begins a new round.
 * Refreshing shuffles the turntable and leaves score and milestones alone.
 */
import { ActType } from '@/core/const/activity/activity';
import { HUNT_FUNCTION, HUNT_GATES, HUNT_POINTS, huntDraw } from '@/core/const/activity/draws';
import { MaterialType } from '@/core/const/items';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { DrawLog, payWins } from '../../activities/draws';
import { prizes } from '../../activities/prizes';
import { rowAmong } from '../../activities/shapes';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { grant } from '../../ledger/grant';
import { pay } from '../../ledger/pay';
import { did } from '../../ledger/progress';

/**
 * Keyed by slot id: the prize fixed for the slot, and how often it has been drawn since the last
 * shuffle.
 */
type Turntable = Record<string, { awardId: number; gotNum: number }>;

interface Hunt {
  score: number;
  gotIds: string[];
  freeTime: number;
  turntable: Turntable;
}

const rowsOf = (role: Role, actId: number) => role.tables.activityContainer.getACt15Defines(actId);

/** A slot is as likely as all that it may hold together, so the odds list is true of a fresh turntable. */
const slotsOf = (role: Role, actId: number, huntId: number) =>
  role.tables.activityContainer
    .getAct15RewardDefines(actId)
    .filter(({ cfgData }) => cfgData.id.startsWith(`${huntId}-`))
    .map(({ cfgData }) => ({
      ...cfgData,
      weight: Object.values(cfgData.reward).reduce((sum, lots) => sum + lots),
    }));

/**
 * Each key is a prize id and its value the lots it holds: with { 7: 1, 8: 3 }, prize 8 comes up
 * three times in four. Object keys are strings, hence the conversion.
 */
const pickPrize = (prizes: Record<number, number>) =>
  Number(pickByLots(Object.entries(prizes), ([, lots]) => lots)[0]);

const shuffled = (role: Role, actId: number, huntId: number): Turntable =>
  Object.fromEntries(
    slotsOf(role, actId, huntId).map(({ id, reward }) => [id, { awardId: pickPrize(reward), gotNum: 0 }]),
  );

/**
 * Makes an entry without touching a turntable. Drawing the slot by its summed lots and then the
 * prize within it gives each prize its share of all lots: with slots { 7: 1, 8: 3 } and { 9: 4 },
 * prize 8 has 4/8 × 3/4 = 3/8.
 */
const log = new DrawLog((role, actId, huntId) => ({
  awardId: pickPrize(pickByLots(slotsOf(role, actId, huntId), slot => slot.weight).reward),
}));

const byHunt = <T>(role: Role, actId: number, make: (huntId: number) => T): Record<number, T> =>
  Object.fromEntries(rowsOf(role, actId).map(({ cfgData: { id } }) => [id, make(id)]));

const luckOf = (role: Role, { score, gotIds }: Hunt, huntId: number) =>
  prizes(role.tables.activityContainer.getAct15LuckyDefines(huntId), gotIds, row => row.lucky <= score);

const hunts = new ActivityKind<Record<number, Hunt>>(ActType.ActType15, {
  start: (role, actId) =>
    byHunt(role, actId, id => ({ score: 0, gotIds: [], freeTime: 0, turntable: shuffled(role, actId, id) })),
  record: (state, role, actId) => ({
    act15: { tanbaoDict: byHunt(role, actId, id => ({ ...state[id], logs: log.lines(role, actId, id) })) },
  }),
  prizes: (state, role, actId) => Object.values(byHunt(role, actId, id => luckOf(role, state[id], id))),
});

/** Refuses a hunt that is unknown, or not open to the player. */
function openHunt(role: Role, actId: number, huntId: number) {
  const row = rowAmong(rowsOf(role, actId), huntId);
  // The gates are listed in the order of the hunts, so hunt 1 reads entry 0. A missing or zero
  // gate asks for nothing.
  for (const funId of [HUNT_FUNCTION, HUNT_GATES[huntId - 1]]) if (funId) requireFunction(role, funId);
  return row;
}

/** Three turntables of eight slots; every draw adds luck, whose milestones pay. */
export default feature({
  activities: [hunts],

  requests: [
    hunts.answer(msgActivity.CSActivityAct15Loot, (role, state, { actId, act15Id, costIdx }) => {
      const row = openHunt(role, actId, act15Id);
      const { num, cost } = row.cost[costIdx] ?? refuse(ResultCode.BadRequest);
      const { turntable } = state[act15Id];
      const slots = slotsOf(role, actId, act15Id);
      const draw = () => {
        // Worked out afresh for every draw, so that a slot used up in the middle of a multiple
        // draw drops out of the rest. A times of 0 means no limit.
        const left = slots.filter(({ id, times }) => times === 0 || turntable[id].gotNum < times);
        const { id, weight } = pickByLots(left, slot => slot.weight);
        turntable[id].gotNum++;
        return { id, weight, reward: turntable[id].awardId };
      };
      // The price is taken before any draw raises a gotNum.
      pay(role, [cost]);
      const { wins, awards } = payWins(role, Array.from({ length: num }, draw));
      state[act15Id].score += num * row.lucky;
      grant(role, [{ t: MaterialType.Resource, ...HUNT_POINTS }], num);
      // Only the first win of a multiple draw enters the log.
      log.add(role, actId, { awardId: wins[0].reward }, act15Id);
      did(role, huntDraw(act15Id), num);
      return { awards, claimsRewardIds: wins.map(({ id }) => id) };
    }),

    hunts.answer(msgActivity.CSActivityAct15Claims, (role, state, { actId, luckyId }) => {
      // The number before the first non-digit names the hunt: '2-3' belongs to hunt 2.
      const { id, maxlucky } = openHunt(role, actId, Number.parseInt(luckyId, 10));
      const hunt = state[id];
      const reply = luckOf(role, hunt, id).claim(role, luckyId);
      // Runs after the claim, since it counts the id just claimed. Once every milestone is taken
      // the round's luck is deducted and the surplus stays: 130 with a maxlucky of 100 goes on at
      // 30.
      if (hunt.gotIds.length === role.tables.activityContainer.getAct15LuckyDefines(id).length)
        Object.assign(hunt, { score: hunt.score - maxlucky, gotIds: [] });
      return reply;
    }),

    hunts.answer(msgActivity.CSActivityAct15Refresh, (role, state, { actId, act15Id }) => {
      const { refresh, time } = openHunt(role, actId, act15Id);
      const hunt = state[act15Id];
      // freeTime starts at 0, so the first refresh is free. The wait is given in seconds and the
      // clock in milliseconds; a paid refresh doesn't move the free one.
      if (role.now >= hunt.freeTime) hunt.freeTime = role.now + time * 1000;
      else pay(role, refresh);
      hunt.turntable = shuffled(role, actId, act15Id);
      return {};
    }),
  ],
});
