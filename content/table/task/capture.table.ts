/*
 * Defines the lesson for catching a monster while the story goes on. Its go entries return to the
 * story map and start the catching there, while the guide taps through the main screen and the
 * catch window.
 */
import { StoryAction } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';
import { storyMap } from './storyTasks';

const CATCH = LocationIds.Battle.CatchMain;
const QUICK_BUTTON = 1;

/**
 * The second step waits for the start of the catch, not for its window to close; no exits are
 * given to tour.
 */
export default lessons({
  id: 6,
  des: '在野外捉妖1次',
  kind: TaskType.HeroCapture,
  count: 1,
  go: [storyMap, { act: StoryAction.CatchMonsters }],
  steps: tour(6, [
    { at: onMainUI(QUICK_BUTTON), until: opened(CATCH), tip: '战斗间隙，去收服路边的高手', isFree: true },
    { at: [CATCH, 0], until: GuideTrigger.TriggerStartCatch, isFree: true },
  ]),
});
