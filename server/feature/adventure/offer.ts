/*
 * Keeps a board of offers on which heroes are sent out for a time and bring back a reward. An
 * offer is drawn by deal or Refresh, gets its heroes and end time from Start, and leaves the board
 * with Claim. The board is shared state and offers are asked for by their place in it, so the
 * replies carry the new list. deal runs on login, on a level change and on a new day, and isDealt
 * holds it to one hand a day.
 */
import { TaskType } from '@/core/const/TaskType';
import { msgOffer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { meetsNeeds, OfferState, offerLevelAt, offerState } from '@/services/task/offerRules';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { grantReward } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { addErrand, askedPartner, formOf } from '../../ledger/lineup/heroes';
import { pay } from '../../ledger/pay';
import { did } from '../../ledger/progress';

interface Bounty {
  taskId: number;
  awardId: number;
  /**
   * Empty while the offer waits; set together with endTime when it starts.
   */
  heroUids: number[];
  endTime?: number;
}

const board = roleState('offers', () => ({ tasks: [] as Bounty[], isDealt: false }));

/** Those who have come back are free again only with the claim. */
const uidsAway = (role: Role) => board(role).tasks.flatMap(task => task.heroUids);
addErrand(uidsAway);

export default feature({
  requests: [
    answer(msgOffer.CSOfferQuery, role => ({ tasks: board(role).tasks })),

    answer(msgOffer.CSOfferStart, (role, { taskIdx, heroUids }) => {
      const task = askedTask(role, taskIdx, OfferState.Waiting);
      const row = rowOf(role, task.taskId);
      // The whole party is checked before the offer is touched, so a refusal leaves it waiting. A
      // hero out on another offer is refused here.
      const party = heroUids.map(uid => {
        const { qual, star, same } = formOf(role, askedPartner(role, uid)).cfgData;
        if (uidsAway(role).includes(uid)) refuse(HeroCode.HERO_AWAY);
        return { uid, qual, star, same };
      });
      if (!meetsNeeds(party, row)) refuse(ResultCode.ConditionNotMet);
      // row.time is in seconds: 3600 puts the end 3,600,000 ms from now.
      Object.assign(task, { heroUids: [...heroUids], endTime: role.now + row.time * 1000 });
      did(role, TaskType.OfferDispatch);
      return { tasks: board(role).tasks };
    }),

    answer(msgOffer.CSOfferClaim, (role, { taskIdx }) => {
      const { awardId } = askedTask(role, taskIdx, OfferState.Finished);
      // Later offers move up: with A, B and C, claiming index 1 leaves C at index 1. It also takes
      // the heroes off the list of those away.
      board(role).tasks.splice(taskIdx, 1);
      return { tasks: board(role).tasks, awards: grantReward(role, awardId) };
    }),

    answer(msgOffer.CSOfferRefresh, role => {
      const level = levelRow(role) ?? refuse(ResultCode.NotOpen);
      const state = board(role);
      // With nothing left to redraw, an empty board included, it refuses before any payment.
      if (state.tasks.every(task => task.endTime)) refuse(ResultCode.ConditionNotMet);
      pay(role, level.refresh);
      state.tasks = state.tasks.map(task => (task.endTime ? task : draw(role)));
      return { tasks: state.tasks };
    }),
  ],

  onLogin: deal,
  // A new level may be the first to have a row, and the board is then dealt without waiting for a
  // login.
  onProgress(role, { kind }) {
    if (kind === TaskType.Level) deal(role);
  },
  onNewDay(role) {
    board(role).isDealt = false;
    deal(role);
  },
});

const levelRow = (role: Role) => offerLevelAt(role.tables.coreContainer, levelOf(role));
const rowOf = (role: Role, id: number) => role.tables.coreContainer.offerTaskMap.get(id)!.cfgData;

/**
 * Gives the offer at that place if it is in the wanted state. A place off the board is NotFound, a
 * wrong state ConditionNotMet.
 */
function askedTask(role: Role, index: number, state: OfferState): Bounty {
  const task = board(role).tasks[index] ?? refuse(ResultCode.NotFound);
  return offerState(task, role.now) === state ? task : refuse(ResultCode.ConditionNotMet);
}

/**
 * The level must have a row, which both callers check first. The reward is fixed at the draw, and
 * Claim pays that one.
 */
function draw(role: Role): Bounty {
  const [id] = pickByLots(Object.entries(levelRow(role)!.task), ([, lots]) => lots);
  return { taskId: Number(id), awardId: rowOf(role, Number(id)).reward, heroUids: [] };
}

/** Once a day. What has been started stays until it is claimed. */
function deal(role: Role): void {
  const level = levelRow(role);
  const state = board(role);
  // Without a row isDealt stays false, so a later level can still bring the day's offers.
  if (!level || state.isDealt) return;
  state.isDealt = true;
  // Waiting offers are dropped and the full number is drawn anew: two started and a total of 5
  // make seven.
  state.tasks = [
    ...state.tasks.filter(task => task.endTime),
    ...Array.from({ length: level.total }, () => draw(role)),
  ];
  role.push(msgOffer.SCOfferChange, { tasks: state.tasks });
}
