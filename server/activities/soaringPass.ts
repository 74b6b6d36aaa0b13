import { ActType } from '@/core/const/activity/activity';
import { FIRST_SOARING_TITLE, LEVELS_A_TITLE } from '@/core/const/activity/soaring';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgPlayer } from '@/generated/messages';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { awardsOf, grant, rewardItems } from '../ledger/grant';
import { showLook, wardrobe } from '../ledger/lineup/looks';
import { has, holdingOf } from '../ledger/progress';
import { ActivityKind } from './ActivityKind';

/** One player's season. */
export interface Pass {
  /** All that he has earned in it; the level follows from them. */
  points: number;
  hasCard: boolean;
  /** By the kind that tasks count. */
  counts: Record<number, number>;
  claimedTasks: number[];
  gotIds: number[];
  upgradeIds: number[];
  clearedStages: number;
}

/** What a prepared account begins its first season with; it is made before any season has opened. */
export const headStart = roleState('soaringHeadStart', () => ({ points: 0, clearedStages: 0 }));

export const tasksOf = (role: Role, actId: number) =>
  role.tables.activityContainer.getAct8taskDefines(actId).map(row => row.cfgData);

export const levelsOf = (role: Role, actId: number) =>
  role.tables.activityContainer.getAct8rewardDefines(actId).map(row => row.cfgData);

export const stagesOf = (role: Role, actId: number) =>
  role.tables.activityContainer.getAct8stageDefines(actId).map(row => row.cfgData);

export const editions = [ActType.ActType8, ActType.ActType9].map(
  type =>
    new ActivityKind<Pass>(type, {
      start,
      record: (pass, role, actId) => ({ act8: recordOf(role, actId, pass) }),
      takeUnclaimed: (pass, role, actId) => (pass.hasCard ? claimLevels(role, actId, pass) : []),
    }),
);

/** The edition that an activity belongs to; the first refuses any other id. */
export function editionOf(role: Role, actId: number): ActivityKind<Pass> {
  const type = role.tables.activityContainer.getActivityDefine(actId)?.cfgData.type;
  return editions.find(edition => edition.type === type) ?? editions[0];
}

/** Whether the card of a running season is held. */
export function holdsSoaringCard(role: Role): boolean {
  return editions.some(edition => edition.openIds(role).some(actId => edition.stateOf(role, actId).hasCard));
}

/** The level that the points have reached, what is left of them in it, and its title. */
export function standingOf(role: Role, actId: number, { points }: Pass) {
  let [level, exp] = [0, points];
  for (const row of levelsOf(role, actId)) {
    level = row.level;
    if (row.exp === 0) exp = 0;
    if (exp < row.exp) break;
    exp -= row.exp;
  }
  return { level, exp, title: FIRST_SOARING_TITLE + Math.floor(level / LEVELS_A_TITLE) };
}

/** A title that is earned stays before the player's name when the season has ended. */
export function addPoints(role: Role, actId: number, pass: Pass, points: number): void {
  pass.points += points;
  const { title } = standingOf(role, actId, pass);
  has(
    role,
    TaskType.SoaringTitle,
    Math.max(title - FIRST_SOARING_TITLE, holdingOf(role, TaskType.SoaringTitle)),
  );
  if (title <= (wardrobe(role, 'label').shown ?? FIRST_SOARING_TITLE)) return;
  showLook(role, 'label', title);
  role.push(msgPlayer.SCPlayerLabelChange, { label: title });
}

/** Notes the gifts of all levels reached as claimed, the card's too where it is held; returns their packages. */
export function claimLevels(role: Role, actId: number, pass: Pass): number[] {
  const { level } = standingOf(role, actId, pass);
  const reached = levelsOf(role, actId).filter(row => row.level <= level);
  const claim = (claimed: number[], column: 'reward' | 'upgrade') => {
    const due = reached.filter(row => row[column] && !claimed.includes(row.id));
    claimed.push(...due.map(({ id }) => id));
    return due.map(row => row[column]!);
  };
  return [...claim(pass.gotIds, 'reward'), ...(pass.hasCard ? claim(pass.upgradeIds, 'upgrade') : [])];
}

/** Gives reward packages; the points among them go to the pass, not into the bag. */
export function payOut(role: Role, actId: number, pass: Pass, rewardIds: readonly number[]): ItemRef[] {
  const awards = awardsOf(
    role,
    rewardIds.flatMap(id => rewardItems(role, id)),
  );
  const points = awards.find(({ id }) => id === ResourceId.Act8Exp);
  grant(
    role,
    awards.filter(item => item !== points),
  );
  if (points) addPoints(role, actId, pass, points.n);
  return awards;
}

function start(role: Role, actId: number): Pass {
  const counts = Object.fromEntries(
    tasksOf(role, actId).map(({ taskType }) => [taskType, holdingOf(role, taskType)]),
  );
  const pass = { ...headStart(role), hasCard: false, counts, claimedTasks: [], gotIds: [], upgradeIds: [] };
  Object.assign(headStart(role), { points: 0, clearedStages: 0 });
  return pass;
}

function recordOf(role: Role, actId: number, pass: Pass) {
  const { hasCard, counts, claimedTasks, gotIds, upgradeIds, clearedStages } = pass;
  const stages = stagesOf(role, actId);
  const tasks = tasksOf(role, actId).map(({ id, taskType, taskMax }) => [
    id,
    { num: Math.min(counts[taskType] ?? 0, taskMax), claimed: claimedTasks.includes(id) },
  ]);
  return {
    ...standingOf(role, actId, pass),
    isUpgarde: hasCard,
    taskDict: Object.fromEntries(tasks),
    gotIds,
    upgradeIds,
    stageId: (stages[clearedStages] ?? stages.at(-1))?.id,
    stagePass: stages.length > 0 && clearedStages >= stages.length,
  };
}
