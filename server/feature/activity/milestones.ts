/*
 * Four activities pay a player for things done elsewhere in the game, and this code joins them to
 * the requests, progress news and new days that move them. A claim hands the id sent by the client
 * to its kind; for summons and the tower, the kind's prizes list pairs the table rows with the ids
 * already taken and a test of whether a row is earned. Progress news runs the other way: it feeds
 * the stored counts, and news of a tower floor also triggers the champion's mail and a fresh look
 * at the open tower activities.
 */
import { Act18Prize, ActType, TOWER_CHAMPION_MAIL, WelfareDeed } from '@/core/const/activity/activity';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { firstKills, KillPrize, noteFirstKill } from '../../activities/firstKills';
import { prizes } from '../../activities/prizes';
import { announce } from '../../activities/runs';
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
  prizes: ({ num, gotIds }, role, actId) => [
    prizes(tables(role).getAct16Defines(actId), gotIds, row => row.times <= num),
  ],
});

/**
 * The state holds the claimed ids and no floor. The floor is read from the role's progress
 * whenever a row is tested, so nothing has to be counted while the activity runs.
 */
const tower = new ActivityKind(ActType.ActType18, {
  start: () => ({ gotIds: [] as number[] }),
  record: act18 => ({ act18 }),
  prizes: ({ gotIds }, role, actId) => [
    prizes(tables(role).getAct18Defines(actId), gotIds, row => hasPassed(role, row.floor)),
  ],
});

/**
 * The floor of a row counts as passed once the player holds that very number: a row for floor 20
 * opens at 20, not at 21.
 */
const hasPassed = (role: Role, floor: number) => holdingOf(role, TaskType.StartowerFloor) >= floor;

/** The activities that reward what is done elsewhere: chapters, summons, floors of the star tower, first kills. */
export default feature({
  activities: [honour, summons, tower, firstKills],

  requests: [
    honour.answer(msgActivity.CSActivityAct24Claims, (role, _, { actId, act24Id }) => {
      did(role, WelfareDeed.HonourClaim);
      return honour.claim(role, actId, act24Id);
    }),

    summons.answer(msgActivity.CSActivityAct16Claims, (role, _, { actId, act16Id }) =>
      summons.claim(role, actId, act16Id),
    ),

    tower.answer(msgActivity.CSActivityAct18Claims, (role, _, { actId, act18Id }) =>
      tower.claim(role, actId, act18Id),
    ),

    firstKills.answer(msgActivity.CSActivityAct20ServerClaims, (role, _, { actId, act20Id }) =>
      firstKills.claim(role, actId, act20Id, KillPrize.Server),
    ),

    firstKills.answer(msgActivity.CSActivityAct20PersonalClaims, (role, _, { actId, act20Id }) =>
      firstKills.claim(role, actId, act20Id, KillPrize.Personal),
    ),
  ],

  gm: {
    firstkill: {
      param: '10000',
      desc: '首杀活动：记为击败了这只冥域BOSS',
      run(role, param) {
        // Further numbers in the parameter are ignored.
        noteFirstKill(role, gmNumbers(param)[0]);
        return '已记录';
      },
    },
  },

  onProgress(role, progress) {
    honour.hear(role, progress);
    summons.count(role, progress, TaskType.GreatSummon, 'num');
    if (progress.kind !== TaskType.StartowerFloor) return;
    // The crowning comes before the announcements, so they already find the champion's row among
    // the claimed ids.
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
    // The id in gotIds keeps the mail to one for each state, as it is pushed in the same step that
    // sends it. With a champion row at floor 100, news of 99 returns here, 100 sends the mail, and
    // 101 finds the id taken.
    if (!row || gotIds.includes(row.id) || !hasPassed(role, row.floor)) return;
    gotIds.push(row.id);
    sendMail(role, {
      id: TOWER_CHAMPION_MAIL,
      params: [`${row.floor}`],
      awards: rewardItems(role, row.reward),
    });
  });
}
