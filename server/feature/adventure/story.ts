/*
 * Moves a role through the story's stages and pays it for fights and for time away. A fight takes
 * two requests: Begin decides it and notes a win in the journey's won, and End pays for that win,
 * clears it and counts the kill or moves to the next stage. Changes of stage go through standAt,
 * which keeps chapter, index, kills and pass flag in step. Absence is measured from since, which
 * login, logout and End set to the present.
 */
import { TaskType } from '@/core/const/TaskType';
import { msgStory } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { stageAward } from '@/services/maincopy/stageAward';
import { HOUR } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { did, has } from '../../ledger/progress';
import { challenge } from '../../story/challenge';
import { chapterOf, journey, passedStages, stageOf } from '../../story/journey';
import { payForAbsence, payForFight } from '../../story/spoils';

/**
 * Chapter and stage by account, both counted from 1 as in the gm command; the journey's idx is one
 * less than the stage.
 */
const PREPARED = { new: [1, 1], lv30: [2, 6], rich: [7, 12] };

/** `since` moves with every fight too, so that a world that dies without a logout doesn't pay for them twice. */
const absence = roleState('absence', (): { since?: number; hook?: Fields<msgStory.Hook> } => ({}));

/** Idle fights, their bosses and chapters, and what they earn while the player is away. */
export default feature({
  requests: [
    answer(msgStory.CSStoryQuery, role => ({
      ...placeOf(role),
      passIds: passedStages(role),
      claimIds: journey(role).claimIds,
      hook: absence(role).hook,
    })),

    answer(msgStory.CSStoryEnter, (role, { isNext }) => {
      // Runs first, so a refused move does not reach the lines below; a win that is not yet ended
      // is lost on entering.
      if (isNext) moveOn(role);
      dropFight(role);
      return placeOf(role);
    }),

    answer(msgStory.CSStoryQuit, dropFight),

    answer(msgStory.CSStoryBattleBegin, (role, { isBoss }) => {
      const way = journey(role);
      // The pass flag has to be checked by itself, because a passed chapter keeps its kills full.
      if (isBoss && (way.chapterPass || way.killNum < stageOf(role).kill)) refuse(ResultCode.ConditionNotMet);
      const { battle, isWon } = challenge(role, isBoss);
      // Clears an earlier win that was not ended, so a loss now leaves nothing for End to pay.
      dropFight(role);
      if (isWon) way.won = isBoss ? 'boss' : 'idle';
      return { battle };
    }),

    answer(msgStory.CSStoryBattleEnd, role => {
      const way = journey(role);
      // Which kind of fight is paid comes from the win noted by Begin, not from the End request.
      const isBoss = (way.won ?? refuse(ResultCode.ConditionNotMet)) === 'boss';
      // Must come before standAt, while the role still stands in the stage it has won.
      const awards = payForFight(role, isBoss);
      dropFight(role);
      absence(role).since = role.now;
      did(role, TaskType.StoryFight);
      if (isBoss) did(role, TaskType.StoryBossWin);
      // standAt sets the kills anew, so a boss win does not raise them.
      if (isBoss) standAt(role, way.chapterId, way.idx + 1);
      else way.killNum++;
      return { ...placeOf(role), passIds: passedStages(role), awards, isBoss };
    }),

    answer(msgStory.CSStoryClaim, (role, { stageId }) => {
      const { claimIds } = journey(role);
      if (!passedStages(role).includes(stageId)) refuse(ResultCode.ConditionNotMet);
      if (claimIds.includes(stageId)) refuse(ResultCode.AlreadyClaimed);
      // This is the journey's own array, so the push is what records the claim.
      claimIds.push(stageId);
      return { claimIds, awards: grant(role, stageAward(role.tables, stageId)) };
    }),
  ],

  gm: {
    story: {
      param: '2 5',
      desc: '跳到主线关卡：章 关（超过末关则为本章已通关）；重新进入主线地图后生效',
      run(role, param) {
        const [chapterId, stage = 1] = gmNumbers(param);
        // A stage that is too high is let through, since standAt turns it into a passed chapter.
        if (!role.tables.copyContainer.getStoryChapterDefine(chapterId) || stage < 1)
          refuse(ResultCode.NotFound);
        standAt(role, chapterId, stage - 1);
        return `已到 ${chapterOf(role).name} 第${journey(role).idx + 1}关`;
      },
    },
    offline: {
      param: '8',
      desc: '立即结算离线收益：小时数',
      run(role, param) {
        absence(role).hook = payForAbsence(role, gmNumbers(param)[0] * HOUR) ?? refuse(ResultCode.BadRequest);
        return '离线收益已发放';
      },
    },
  },

  onPrepare(role, account) {
    const [chapterId, stage] = PREPARED[account];
    standAt(role, chapterId, stage - 1);
  },

  onLogin(role) {
    const away = absence(role);
    dropFight(role);
    // Without a since, as on a first login, the absence is now minus now, which is 0.
    away.hook = payForAbsence(role, role.now - (away.since ?? role.now));
    away.since = role.now;
  },

  onLogout(role) {
    absence(role).since = role.now;
  },
});

function placeOf(role: Role) {
  const { chapterId, idx, killNum, chapterPass } = journey(role);
  return { chapterId, idx, killNum, chapterPass };
}

function dropFight(role: Role): void {
  journey(role).won = undefined;
}

/** Past the last stage, the role stays in that one with the chapter passed. */
function standAt(role: Role, chapterId: number, idx: number): void {
  // The chapter goes in first, because the number of stages is then read through the role's
  // chapter.
  const way = Object.assign(journey(role), { chapterId, won: undefined });
  // With eight stages last is 7: idx 7 stays open with 0 kills, while idx 8 becomes 7 with the
  // chapter passed and the kills full.
  const last = chapterOf(role).stage.length - 1;
  way.idx = Math.min(idx, last);
  way.chapterPass = idx > last;
  way.killNum = way.chapterPass ? stageOf(role).kill : 0;
  has(role, TaskType.StoryStage, passedStages(role).length);
}

function moveOn(role: Role): void {
  // A chapter whose nest leads to no row has no successor and is refused like one that is not
  // passed.
  const next = role.tables.copyContainer.getStoryChapterDefine(chapterOf(role).nest)?.cfgData;
  if (!next || !journey(role).chapterPass) refuse(ResultCode.ConditionNotMet);
  if (levelOf(role) < next.level) refuse(ResultCode.LevelTooLow);
  standAt(role, next.id, 0);
}
