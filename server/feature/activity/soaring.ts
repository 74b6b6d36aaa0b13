/*
 * A season's pass gathers points from tasks and stages and pays by level, and a card bought with
 * money adds points and gifts. Requests reach the pass through answerPass, which finds the edition
 * that the activity belongs to, while progress news is offered to every edition. Task and stage
 * rewards go through payOut together with the pass, as do those of claimed levels. A payment ends
 * in giveCard, which works on the running season or, if that is over, on what is left of it.
 */
import { LATE_CARD_MAIL, ROAD_LESSON, SOARING_CARD } from '@/core/const/activity/soaring';
import { TaskType } from '@/core/const/TaskType';
import { RechargeType } from '@/core/const/trade/shop';
import { msgActivity } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { announce, runFor } from '../../activities/runs';
import {
  addPoints,
  claimLevels,
  editionOf,
  editions,
  headStart,
  type Pass,
  payOut,
  stagesOf,
  tasksOf,
} from '../../activities/soaringPass';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { type Answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { tasksToGo } from '../../ledger/chain';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { rewardItems } from '../../ledger/grant';
import { did } from '../../ledger/progress';
import { sendMail } from '../../ledger/social/mail';
import { addProducts } from '../../ledger/trade/orders';

const CARD_PRICE = 68;
/**
 * Keyed by account name. The 350 points are part of the ingots that the tests expect in their
 * mails, so the two have to change together.
 */
const PREPARED = { lv30: { points: 350, clearedStages: 3 }, rich: { points: 5880, clearedStages: 17 } };

addProducts(tables =>
  tables.activityContainer.act8resMap.values().map(({ cfgData: { id: actId, rechargeid } }) => ({
    rechargeId: rechargeid,
    type: RechargeType.Soaring,
    name: '飞升令',
    rmb: CARD_PRICE,
    // This governs the offer; an order opened during the season can still reach onPaid after its
    // end.
    isOffered: role => runFor(role, actId) !== undefined,
    // The comparison with true makes a missing pass count as one without the card.
    isHeld: role => passOf(role, actId)?.hasCard === true,
    onPaid: role => giveCard(role, actId),
  })),
);

/** The soaring pass in its two editions: tasks and stages earn points, and every level pays. */
export default feature({
  activities: editions,

  requests: [
    answerPass(msgActivity.CSActivityAct8TaskClaims, (role, pass, { actId, taskId }) => {
      const task = tasksOf(role, actId).find(({ id }) => id === taskId) ?? refuse(ResultCode.NotFound);
      if (task.open) requireFunction(role, task.open);
      if (pass.claimedTasks.includes(taskId)) refuse(ResultCode.AlreadyClaimed);
      // Tasks of one kind share a count, so a count of 5 fulfils a task that needs 3 and one that
      // needs 5. A kind without any news so far is read as 0.
      if ((pass.counts[task.taskType] ?? 0) < task.taskMax) refuse(ResultCode.ConditionNotMet);
      pass.claimedTasks.push(taskId);
      return { awards: payOut(role, actId, pass, [task.reward]) };
    }),

    answerPass(msgActivity.CSActivityAct8LevelClaims, (role, pass, { actId }) => ({
      awards: payOut(role, actId, pass, claimLevels(role, actId, pass)),
    })),

    answerPass(msgActivity.CSActivityAct8Battle, (role, pass, { actId }) => {
      // The number of cleared stages is also the index of the next one: with 3 cleared, the fourth
      // row is fought. Past the last row there is nothing to find, and the request is refused.
      const { group, reward } = stagesOf(role, actId)[pass.clearedStages] ?? refuse(ResultCode.AtTheLimit);
      const { battle, isWon } = fight(role.tables, fightersOf(role), monstersOf(role.tables, group));
      // The lesson asks for the attempt, so it is reported before the result is looked at and a
      // lost fight counts too.
      did(role, ROAD_LESSON.kind);
      // A loss leaves clearedStages as it is, so the next request fights the same stage.
      if (!isWon) return { battle };
      pass.clearedStages++;
      return { battle, awards: payOut(role, actId, pass, [reward]) };
    }),
  ],

  onProgress(role, { kind, advance }) {
    // Where paying is forbidden the client hides the pass, and the chain must still go on.
    if (kind === TaskType.StoryBossWin && tasksToGo(role, ROAD_LESSON.task, false) <= 0)
      did(role, ROAD_LESSON.kind);
    // Counts are kept just for kinds that some task asks for.
    if (!role.tables.activityContainer.act8taskMap.first({ taskType: kind })) return;
    for (const edition of editions) {
      edition.update(role, ({ counts }) => {
        counts[kind] = advance(counts[kind] ?? 0);
      });
    }
  },

  gm: {
    soaring: {
      param: '1000 5',
      desc: '飞升之路：增加的修炼点 破碎虚空已过关数',
      run(role, param) {
        const [points, stages] = gmNumbers(param);
        // Where stages is undefined, its comparison is false and the number of cleared stages is
        // kept below; a negative number is refused before any pass is changed.
        if (points < 0 || stages < 0) refuse(ResultCode.BadRequest);
        for (const edition of editions) {
          edition.update(role, (pass, actId) => {
            pass.clearedStages = stages ?? pass.clearedStages;
            addPoints(role, actId, pass, points);
          });
        }
        return `已增加${points}修炼点`;
      },
    },
  },

  onPrepare(role, account) {
    if (account !== 'new') Object.assign(headStart(role), PREPARED[account]);
  },
});

/** That of the running season, or what is left of the last one. */
function passOf(role: Role, actId: number): Pass | undefined {
  const edition = editionOf(role, actId);
  return runFor(role, actId) ? edition.stateOf(role, actId) : edition.lastStateOf(role, actId);
}

/** Where the season ended while the payment was under way, the card's gifts come by mail. */
function giveCard(role: Role, actId: number): void {
  const pass = passOf(role, actId);
  if (!pass) return;
  pass.hasCard = true;
  // The card's points are added before the levels are claimed for the mail, so it covers the
  // levels they lift the player to. In the tests, 350 points and the card's 1000 lead to level 11.
  addPoints(role, actId, pass, SOARING_CARD.points);
  announce(role, actId);
  // While the season runs, the player can claim the gifts by request, and no mail is needed.
  if (runFor(role, actId)) return;
  const awards = claimLevels(role, actId, pass).flatMap(id => rewardItems(role, id));
  sendMail(role, { id: LATE_CARD_MAIL, awards });
}

/** Both editions speak the same requests. */
function answerPass<Request extends { actId: number }, Reply extends object>(
  type: RequestType<Request, Reply>,
  handle: (role: Role, pass: Pass, request: Request) => Omit<Fields<Reply>, 'activity'>,
): Answer {
  return {
    type,
    // Which edition is meant is known from the request alone, so its answer is built anew for each
    // call and run at once. That answer also supplies the activity field of the reply, which the
    // handlers leave out.
    handle: (role, request: Request) =>
      editionOf(role, request.actId).answer(type, handle).handle(role, request),
  };
}
