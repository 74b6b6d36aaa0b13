/*
 * Lets a role fight its way up a list of stages, one foe at a time, and pays for each win. A
 * battle request reads the current stage, fights its monsters and, on a win, moves the stored
 * progress up, tells the tasks and puts the next foe on the map. The week's progress is reached
 * through `ladder`, which empties it on the first use in a new week. The id of a stage doubles as
 * the number of stages cleared and so as the index of the next, which needs the rows in order with
 * ids from 1.
 */
import { CopyFunction, CopyMap, CopyNpc } from '@/core/const/adventure/copy';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgXtqj } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { startOfWeek, weekOf } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant, rewardItems } from '../../ledger/grant';
import { has } from '../../ledger/progress';
import { spendTimes, timesLeft } from '../../ledger/times';
import type { Scene } from '../../scene/Scene';
import { onSceneEntered, scenes } from '../../scene/Scenes';

const FOE_CELL = { x: 18, y: 21 };
const RICH = { cleared: 22, topId: 30 };

/**
 * `week` tells which week `cleared` belongs to. `topId` is the best stage ever and outlives the
 * week.
 */
const stored = roleState('west', () => ({ week: 0, cleared: 0, topId: 0 }));

/** The west copy: a ladder that begins anew every week. */
export default feature({
  requests: [
    answer(msgXtqj.CSXtqjQuery, recordOf),

    answer(msgXtqj.CSXtqjBattle, role => {
      requireFunction(role, CopyFunction.West);
      if (recordOf(role).isPass) refuse(ResultCode.AtTheLimit);
      // Challenges are not limited; the counter only tells the tasks of the day's first.
      if (timesLeft(role, TimesId.XtqjChallenge) > 0) spendTimes(role, TimesId.XtqjChallenge);
      const foes = monstersOf(role.tables, { ...stageOf(role), hasBoss: true });
      const { battle, isWon } = fight(role.tables, fightersOf(role), foes);
      const awards = isWon ? climb(role) : [];
      // The record is read after `climb`, so a win answers with the next stage and not with the
      // one just beaten.
      return { ...recordOf(role), battle, awards };
    }),
  ],

  gm: {
    west: {
      param: '8 8',
      desc: '设置西天取经进度：本周已过关数 历史最高关数；重新登录后生效',
      run(role, param) {
        const [cleared, topId = cleared] = gmNumbers(param);
        // A lone number sets both values, so `8` means 8 this week and 8 as the best. The best may
        // not lie below the week's count or above the number of stages.
        if (cleared < 0 || topId < cleared || topId > stagesOf(role).length) refuse(ResultCode.BadRequest);
        // `ladder` stamps the current week first. Otherwise the next read would take the new count
        // for an old week's and reset it.
        Object.assign(ladder(role), { cleared, topId });
        return `本周已过${cleared}关`;
      },
    },
  },

  onPrepare(role, account) {
    if (account !== 'rich') return;
    Object.assign(ladder(role), RICH);
    has(role, TaskType.WestStage, RICH.topId);
  },

  onNewDay(role) {
    // Compares the raw state, because `ladder` would write the current week and the difference
    // would be gone. On a new day within the same week the foe stays as it is.
    if (stored(role).week !== weekOf(role.now)) showNextFoe(role);
  },
});

onSceneEntered(placeFoe);

function ladder(role: Role) {
  const week = weekOf(role.now);
  return stored(role).week === week ? stored(role) : Object.assign(stored(role), { week, cleared: 0 });
}

function stagesOf(role: Role) {
  return role.tables.copyContainer.getAllRewardDefines();
}

/** A passed ladder stays at its last stage. */
function stageOf(role: Role) {
  // With 0 cleared this is row 0, the stage with id 1. Once all are cleared the index runs past
  // the end and the last row is taken.
  return (stagesOf(role)[ladder(role).cleared] ?? stagesOf(role).at(-1)).cfgData;
}

function recordOf(role: Role) {
  const { week, cleared, topId } = ladder(role);
  const { id, power } = stageOf(role);
  // Normally `cleared` is one less than the id of the stage. Only on a finished ladder, where the
  // last stage is kept, are they equal: 30 of 30 gives a pass.
  return { id, power, topId, isPass: cleared >= id, endTime: startOfWeek(week + 1) };
}

function climb(role: Role) {
  const way = ladder(role);
  const { id, firstReward, reward } = stageOf(role);
  // Must be decided before `topId` is raised. With 22 cleared and a best of 30, a win at stage 23
  // pays the ordinary reward alone; the first reward needs a stage above 30.
  const rewards = id > way.topId && firstReward ? [firstReward, reward] : [reward];
  way.cleared = id;
  way.topId = Math.max(way.topId, id);
  has(role, TaskType.WestStage, way.topId);
  showNextFoe(role);
  return grant(
    role,
    rewards.flatMap(rewardId => rewardItems(role, rewardId)),
  );
}

/** To a player who stands on the map already. */
function showNextFoe(role: Role): void {
  scenes(role.turn).withPerson(role, scene => placeFoe(role, scene));
}

function placeFoe(role: Role, scene: Scene): void {
  if (scene.map.cfgData.id !== CopyMap.West) return;
  // The old foe goes before the pass is checked, so redrawing never leaves two foes and a finished
  // ladder leaves none.
  scene.removeNpcs();
  if (!recordOf(role).isPass) scene.addNpc(CopyNpc.WestFoe, FOE_CELL, { heroCid: stageOf(role).monsters[0] });
}
