/** The tasks that only ask for the story to go on. */

import { StoryAction } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { stagesOfChapter } from '../curve';
import type { Lesson } from './lessons';

/**
 * One shared object, the first stop for the story tasks and for the visit in the VIP table, so it
 * must not be changed in place.
 */
export const storyMap = { loc: LocationIds.Copy.MainCopyMapUI, map: 1 };

const ERRANDS = [
  (count: number) => `击退${count}波拦路妖怪`,
  (count: number) => `巡山除妖${count}次`,
  (count: number) => `历练中获胜${count}场`,
];

export function clearStages(id: number, count: number): Lesson {
  let [chapter, stage] = [1, count];
  // `count` runs on across chapters. If chapter 1 had 10 stages, 10 would stay stage 10 of chapter
  // 1 and 13 would become stage 3 of chapter 2.
  while (stage > stagesOfChapter(chapter)) stage -= stagesOfChapter(chapter++);
  const go = [storyMap, { act: StoryAction.FightBoss }];
  return { id, des: `通关第${chapter}章第${stage}关`, kind: TaskType.StoryStage, count, go };
}

export function winFights(id: number, count: number): Lesson {
  const go = [storyMap, { act: StoryAction.FirstFight }];
  // The id picks the wording, so neighbouring tasks read differently: id 4 gives 4 % 3 = 1, the
  // second errand.
  return { id, des: ERRANDS[id % ERRANDS.length](count), kind: TaskType.StoryFight, count, go };
}

export function reachLevel(id: number, count: number): Lesson {
  return { id, des: `修为提升至${count}级`, kind: TaskType.Level, count, go: [storyMap] };
}
