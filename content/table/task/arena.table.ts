/*
 * Defines the lesson that sends a player into one arena duel. The guide goes from the task box to
 * the arena window and on to a rival, and finally closes the window.
 */
import { ARENA_TRAINER } from '@/core/const/contest/arena';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const ARENA = LocationIds.Arena.ArenaMainView;
const [TASK_BOX, NEAREST_RIVAL, CLOSE] = [0, 5, 100];

/**
 * The go entries lead through the city map to the trainer, while the guide opens the arena
 * straight from the task box.
 */
export default lessons({
  id: 60,
  des: '在竞技场挑战1次',
  kind: TaskType.ArenaFight,
  count: 1,
  go: [{ loc: LocationIds.MainCity.MainCityMapView, map: 1 }, { npc: ARENA_TRAINER }],
  steps: tour(
    60,
    [
      { at: onMainUI(TASK_BOX), until: opened(ARENA), tip: '擂台教头在主城等你', isFree: true },
      { at: [ARENA, NEAREST_RIVAL], tip: '战胜他，名次就归你', isFree: true },
    ],
    [[ARENA, CLOSE]],
    // The window comes back by itself after the duel.
    [opened(ARENA)],
  ),
});
