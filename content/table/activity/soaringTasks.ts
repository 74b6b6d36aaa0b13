/*
 * Lists the tasks that each season of the soaring activity offers, grouped by tab. The helper
 * ladder takes what a kind of task has in common and returns a function that turns a row of counts
 * into tasks. The soaring table then adds ids, season and reward, and numbers tasks by tab and
 * place, so inserting or moving a count renumbers the tasks after it.
 */
import { COPY_WINDOW, CopyFunction, CopyTab } from '@/core/const/adventure/copy';
import { ARENA_FUNCTION, ARENA_TRAINER } from '@/core/const/contest/arena';
import { BossFunction, BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import type { RawRows } from '../defineTables';

/**
 * Only the columns that don't depend on the season; the table that uses the tasks supplies the
 * rest.
 */
type Task = Pick<RawRows['cfgAct8_task'], 'des' | 'taskType' | 'taskMax' | 'guide' | 'open'>;

const SUMMON_FUNCTION = 1;

/** A task for each of the counts. */
const ladder =
  (taskType: TaskType, des: (count: number) => string, guide: Task['guide'], open?: number) =>
  (...counts: number[]): Task[] =>
    counts.map(taskMax => ({ des: des(taskMax), taskType, taskMax, guide, open }));

/**
 * A guide is a list of steps, so even a single window is wrapped in an array.
 */
const toCopy = (tab: CopyTab) => [{ loc: COPY_WINDOW, param: { tab } }];

const toBosses = (tab: BossType) => [{ loc: LocationIds.Boss.BossMainView, param: { tab } }];

/**
 * Counts are given later, in SOARING_TASKS: summons(1, 10) would make two tasks that differ only
 * in taskMax and text.
 */
const summons = ladder(
  TaskType.Summon,
  n => `召唤伙伴${n}次`,
  [{ loc: LocationIds.Call.CallMainView }],
  SUMMON_FUNCTION,
);
/**
 * Without the last argument, open stays undefined on these tasks.
 */
const awakenings = ladder(TaskType.HeroAwaken, n => `觉醒伙伴${n}次`, [
  { loc: LocationIds.Partner.PartnerMainView },
]);
/**
 * The guide has two steps, first the city map and then the trainer on it.
 */
const duels = ladder(
  TaskType.ArenaWin,
  n => `竞技场获胜${n}次`,
  [{ loc: LocationIds.MainCity.MainCityMapView, map: 1 }, { npc: ARENA_TRAINER }],
  ARENA_FUNCTION,
);
const worldBosses = ladder(
  TaskType.WorldBossKill,
  n => `击杀${n}次世界BOSS`,
  toBosses(BossType.WorldBoss),
  BossFunction.World,
);
/**
 * Shares the window of the world bosses but opens another tab, with its own function for open.
 */
const mingyuBosses = ladder(
  TaskType.MingyuBossKill,
  n => `击杀${n}次冥域BOSS`,
  toBosses(BossType.MingYuBoss),
  BossFunction.Mingyu,
);
const west = ladder(TaskType.WestStage, n => `西天取经通过第${n}关`, toCopy(CopyTab.West), CopyFunction.West);

/** The tasks of a season, by their tab. */
export const SOARING_TASKS: Task[][] = [
  [
    ...summons(1, 10, 20, 30, 45, 60, 80, 100, 120, 140, 160, 180, 200, 230, 260),
    ...awakenings(1, 2, 3, 4, 6, 8),
  ],
  duels(1, 5, 10, 20, 30, 45, 60, 75, 90, 105, 120, 140, 160, 180, 200),
  [
    ...worldBosses(3, 8, 14, 20, 28, 36, 44, 52, 60, 70, 80, 90, 100),
    ...mingyuBosses(1, 3, 6, 10, 15, 20, 25, 30, 36, 42, 50, 60),
  ],
  west(1, 3, 6, 9, 12, 15, 18, 21, 24, 27, 30, 33, 36, 40, 45),
];
