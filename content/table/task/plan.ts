/** The pace of the chain of target tasks, and what all its rows share. A task's id is its place in the chain. */
import { type ItemRef, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, range, resource, rewardOf, rounded } from '../amounts';
import { expToComplete } from '../curve';
import type { RawRows } from '../defineTables';
import { ownId } from '../shared';

export const LAST_TASK = 200;

/** On reaching a task: the level that is expected, and the stages that have been asked for. */
const MILESTONES: [task: number, level: number, stages: number][] = [
  [1, 1, 0],
  [2, 2, 1],
  [6, 5, 3],
  [11, 10, 3],
  [12, 11, 4],
  [18, 17, 7],
  [19, 18, 8],
  [20, 20, 9],
  [54, 39, 28],
  [55, 39, 28],
  [56, 40, 29],
  [104, 59, 48],
  [105, 59, 48],
  [106, 60, 49],
  [150, 69, 68],
  [151, 69, 68],
  [152, 70, 69],
  [182, 79, 98],
  [183, 79, 98],
  [184, 80, 99],
  [197, 88, 125],
  [198, 88, 125],
  [199, 89, 125],
  [LAST_TASK, 90, 125],
];

function along(column: 1 | 2, task: number): number {
  const next = MILESTONES.findIndex(([id]) => id >= task);
  if (next <= 0) return MILESTONES.at(next)![column];
  const [from, to] = [MILESTONES[next - 1], MILESTONES[next]];
  return Math.floor(from[column] + ((to[column] - from[column]) * (task - from[0])) / (to[0] - from[0]));
}

export const levelAt = (task: number) => along(1, task);
export const stagesAt = (task: number) => along(2, task);

const rewardId = (task: number) => ownId(LocationIds.Guide.FirstGuideView, task);

export type TaskRow = RawRows['cfgTask'];

export function taskRow(id: number, columns: Omit<TaskRow, 'id' | 'reward'>): TaskRow {
  return { id, previous: id - 1, next: id < LAST_TASK ? id + 1 : 0, reward: rewardId(id), ...columns };
}

/** How much of a level's experience the chain pays. At first all, so that nothing waits; later fights and time do. */
const paidShare = (level: number) => [1, 0.7, 0.5][Math.floor(level / 20)] ?? 0.25;

/** The tasks at one level share the experience that leads to the next. */
function experienceFor(task: number): number {
  const level = levelAt(task);
  const sharing = range(1, LAST_TASK).filter(other => levelAt(other) === level);
  const levels = range(level, Math.max(level, levelAt(sharing.at(-1)! + 1) - 1));
  const share = levels.reduce((sum, each) => sum + expToComplete(each), 0) / sharing.length;
  return 10 * Math.ceil((paidShare(level) * share) / 10);
}

/** What a task pays; `first` is what the next one needs, and is shown first. */
export function rewardRow(task: number, first: readonly ItemRef[] = []): RawRows['cfgReward'] {
  const purse = coins(rounded(500 + 12 * levelAt(task) ** 2, 2));
  const usual = [resource(ResourceId.Exp, experienceFor(task)), purse];
  return rewardOf(rewardId(task), ...first, ...usual.filter(item => !first.some(({ id }) => id === item.id)));
}
