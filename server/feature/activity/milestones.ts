import { Act18Prize, ActType, TOWER_CHAMPION_MAIL, WelfareDeed } from '@/core/const/activity/activity';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { firstKills, killersOf, noteFirstKill } from '../../activities/firstKills';
import { announce } from '../../activities/runs';
import { claimPrize, rowAmong } from '../../activities/shapes';
import { TaskKind } from '../../activities/TaskKind';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { gmNumbers } from '../../ledger/gmNumbers';
import { rewardItems } from '../../ledger/grant';
import { did, holdingOf } from '../../ledger/progress';
import { sendMail } from '../../ledger/social/mail';

const tables = (role: Role) => role.tables.activityContainer;

const honour = new TaskKind(
  ActType.ActType24,
  // The usual lookup orders the rows by a client's claims.
  (role, actid) => tables(role).act24Map.where({ actid }),
  act24 => ({ act24 }),
);

const summons = new ActivityKind(ActType.ActType16, {
  start: () => ({ num: 0, gotIds: [] as number[] }),
  record: act16 => ({ act16 }),
});

const tower = new ActivityKind(ActType.ActType18, {
  start: () => ({ gotIds: [] as number[] }),
  record: act18 => ({ act18 }),
});

const hasPassed = (role: Role, floor: number) => holdingOf(role, TaskType.StartowerFloor) >= floor;

/** The activities that reward what is done elsewhere: chapters, summons, floors of the star tower, first kills. */
export default feature({
  activities: [honour, summons, tower, firstKills],

  requests: [
    honour.answer(msgActivity.CSActivityAct24Claims, (role, _, { actId, act24Id }) => {
      did(role, WelfareDeed.HonourClaim);
      return honour.claim(role, actId, act24Id);
    }),

    summons.answer(msgActivity.CSActivityAct16Claims, (role, { num, gotIds }, { actId, act16Id }) => {
      const row = rowAmong(tables(role).getAct16Defines(actId), act16Id);
      return claimPrize(role, row, gotIds, num >= row.times);
    }),

    tower.answer(msgActivity.CSActivityAct18Claims, (role, { gotIds }, { actId, act18Id }) => {
      const row = rowAmong(tables(role).getAct18Defines(actId), act18Id);
      return claimPrize(role, row, gotIds, hasPassed(role, row.floor));
    }),

    firstKills.answer(msgActivity.CSActivityAct20ServerClaims, (role, state, { actId, act20Id }) => {
      const { id, server } = rowAmong(tables(role).getAct20Defines(actId), act20Id);
      return claimPrize(role, { id, reward: server }, state.serverGotIds, id in killersOf(role, actId));
    }),

    firstKills.answer(msgActivity.CSActivityAct20PersonalClaims, (role, state, { actId, act20Id }) => {
      const { id, personal } = rowAmong(tables(role).getAct20Defines(actId), act20Id);
      return claimPrize(
        role,
        { id, reward: personal },
        state.personalGotIds,
        state.personalKillIds.includes(id),
      );
    }),
  ],

  gm: {
    firstkill: {
      param: '10000',
      desc: '首杀活动：记为击败了这只冥域BOSS',
      run(role, param) {
        noteFirstKill(role, gmNumbers(param)[0]);
        return '已记录';
      },
    },
  },

  onProgress(role, progress) {
    honour.hear(role, progress);
    summons.count(role, progress, TaskType.GreatSummon, 'num');
    if (progress.kind !== TaskType.StartowerFloor) return;
    crownChampion(role);
    // The record knows nothing of floors, but only news of it makes page and dot look at them again.
    for (const actId of tower.openIds(role)) announce(role, actId);
  },

  // The robots have felled one more boss.
  onNewDay(role) {
    for (const actId of firstKills.openIds(role)) announce(role, actId);
  },
});

/** The page has no button for the tower's last reward. */
function crownChampion(role: Role): void {
  tower.update(role, ({ gotIds }, actid) => {
    const row = tables(role).act18Map.first({ actid, type: Act18Prize.Champion })?.cfgData;
    if (!row || gotIds.includes(row.id) || !hasPassed(role, row.floor)) return;
    gotIds.push(row.id);
    sendMail(role, {
      id: TOWER_CHAMPION_MAIL,
      params: [`${row.floor}`],
      awards: rewardItems(role, row.reward),
    });
  });
}
