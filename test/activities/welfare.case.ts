/*
 * Plays the activities that cost the player nothing but play: signing in, levels, summons, towers,
 * first kills and stages. The GM brings about the feat, then the first row of the list is claimed
 * and compared with the tables. Entries without `progress` are due as soon as they are open.
 */
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

export default [
  {
    actId: 20201,
    take: game => game.doubleTap('DailySingInItem#0'),
    request: ask(msg.CSActivityAct11SignClaims, { actId: 20201, act11Id: 1001 }),
    prize: () => shown(tables().getAct11Define(1001)?.cfgData.reward),
  },
  {
    actId: 20301,
    take: game => game.doubleTap('btnClaim'),
    request: ask(msg.CSActivityAct12Claims, { actId: 20301, act12Id: 1001 }),
    prize: () => shown(tables().getAct12Define(1001)?.cfgData.reward),
    // This one is judged by a check of its own, not by the activity's general red rule.
    isLit: () => ServiceCenter.activityService.checkAct12Red(),
  },
  {
    actId: 20401,
    progress: game => game.gm('level', 30),
    take: game => game.doubleTap('LevelRewardItem#0/btnClaim'),
    request: ask(msg.CSActivityAct13Claims, { actId: 20401, act13Id: 1001 }),
    prize: () => shown(tables().act13Map.get(1001)?.cfgData.reward),
  },
  {
    actId: 20701,
    // Ten summons are reported to the task counter; no summon is really made, so nothing else
    // enters the bag.
    progress: game => game.gm('progress', TaskType.GreatSummon, 10),
    take: game => game.doubleTap('CallActItem#0/btnClaim'),
    request: ask(msg.CSActivityAct16Claims, { actId: 20701, act16Id: 1001 }),
    prize: () => shown(tables().act16Map.get(1001)?.cfgData.reward),
  },
  {
    actId: 20901,
    async progress(game) {
      await game.gm('towers', 0, 10, 0);
      // The GM moves only the world's tower: the client has to ask for it, and to hear of the activity again.
      ServiceCenter.starTowerService.starTowerQuery();
      await game.gm('activity', 20901);
    },
    take: game => game.doubleTap('CallActItem#0/btnClaim'),
    request: ask(msg.CSActivityAct18Claims, { actId: 20901, act18Id: 1001 }),
    prize: () => shown(tables().act18Map.get(1001)?.cfgData.reward),
  },
  {
    actId: 21101,
    progress: game => game.gm('firstkill', 10000),
    // The server's reward goes first, because left unclaimed it could keep the dot lit. Its
    // request is of another type, so the test counts only the personal one.
    async take(game) {
      await game.doubleTap('server/btnClaim');
      await game.doubleTap('personal/btnClaim');
    },
    request: ask(msg.CSActivityAct20PersonalClaims, { actId: 21101, act20Id: 1001 }),
    // Only the first item of the personal reward is compared.
    prize: () => shown(tables().act20Map.get(1001)?.cfgData.personal).slice(0, 1),
  },
  {
    actId: 21201,
    progress: game => game.gm('progress', TaskType.StoryStage, 28),
    take: game => game.doubleTap('btnReady'),
    request: ask(msg.CSActivityAct21TaskClaims, { actId: 21201, taskId: 1001 }),
    prize: () => shown(tables().getAct21TaskDefine(1001)?.cfgData.reward),
  },
  {
    actId: 21401,
    // Due without progress. It names no prize, so only the request and the dot are checked, and a
    // second shake may rightly succeed.
    take: game => game.doubleTap('btnShake'),
    request: ask(msg.CSActivityAct23Buy, { actId: 21401 }),
    repeats: true,
  },
  {
    actId: 21501,
    // Counts the same task as 21201 does, but 8 stages are enough here where that one is given 28.
    progress: game => game.gm('progress', TaskType.StoryStage, 8),
    take: game => game.doubleTap('ActHonourItem#0/btnClaim'),
    request: ask(msg.CSActivityAct24Claims, { actId: 21501, act24Id: 10001 }),
    prize: () => shown(tables().getAct24Define(10001)?.cfgData.reward),
  },
] satisfies ActivityCase[];
