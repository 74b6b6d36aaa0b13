/*
 * Defines the lesson of hunting one ghost in the wild. The guide goes from the task box to the
 * ghost's window and its fight button, and ends by closing the card offer.
 */
import { StoryAction } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';
import { storyMap } from './storyTasks';

const GHOST = LocationIds.Activity.GrabGhostInfoView;
const CARD_OFFER = LocationIds.Soaring.SoaringBuyView;
/**
 * All zero, yet not interchangeable: each is a node of a different screen, the main one, the ghost
 * window and the offer.
 */
const [TASK_BOX, FIGHT, CLOSE] = [0, 0, 0];

export default lessons({
  id: 77,
  des: '在野外抓鬼1次',
  kind: timesSpent(TimesId.Hunts),
  count: 1,
  go: [storyMap, { act: StoryAction.CatchGhosts }],
  steps: tour(
    77,
    [
      { at: onMainUI(TASK_BOX), until: opened(GHOST), tip: '路边有鬼怪出没', isFree: true },
      { at: [GHOST, FIGHT], isFree: true },
    ],
    // The first hunt ends with this offer.
    [[CARD_OFFER, CLOSE]],
    [opened(CARD_OFFER)],
  ),
});
