/*
 * Builds the story tasks of the new player's chain and the guide steps that lead through some of
 * them. The helpers of storyTasks supply a task's id, text, kind, count and ways to go; here a
 * spread adds steps or replaces the text. Steps are tied together by events: one waits for its
 * trigger, and the event that ends it can start the next. In each task here, the id passed to
 * `tour` is the task's own.
 */
import { FirstTaskId, GuidePointer, GuideType } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { levelOfChapter } from '../curve';
import { type Lesson, lessons } from './lessons';
import { stagesAt } from './plan';
import { closed, completed, opened, type Step, showing, toTaskBox, tour } from './steps';
import { clearStages, reachLevel, storyMap, winFights } from './storyTasks';

const { MainCopyMapUI: STORY, MainCopyChapterView: CHAPTERS } = LocationIds.Copy;
const { BattleMain } = LocationIds.Battle;
const { FirstGuideView } = LocationIds.Guide;
const { TriggerBattleSceneClick, TriggerBattleStart } = GuideTrigger;

const [BOSS, AUTO_FIGHT, NEXT_MAP] = [1, 2, 3];
/**
 * The first battle remark completes with this string and the second is triggered by it, so both
 * must use the same text to play in order.
 */
const SECOND_REMARK = 'trigger_battle_scene_click_1';

/** A remark on the battle that waits; a tap, or a few seconds, ends it. */
const remark = (from: string, complete: string, param: Step['param']): Step => ({
  type: GuideType.Free,
  locId: BattleMain,
  show: 1,
  trigger: [from],
  finish: [TriggerBattleSceneClick],
  complete,
  param,
});

/**
 * `des` has to stay below the spread, as it replaces the errand wording that `winFights` picks.
 */
const firstFight: Lesson = {
  ...winFights(FirstTaskId, 1),
  des: '初试身手，击退妖怪',
  steps: [
    showing(FirstGuideView, opened(STORY), completed(FirstTaskId)),
    {
      type: GuideType.Free,
      locId: FirstGuideView,
      trigger: [opened(FirstGuideView)],
      finish: [closed(FirstGuideView)],
      param: { arraw: GuidePointer.Finger },
    },
    remark(opened(BattleMain), SECOND_REMARK, {
      nIdx: 0,
      arraw: GuidePointer.Down,
      des: '速度越快，出手越早\n点击屏幕继续',
    }),
    remark(SECOND_REMARK, TriggerBattleStart, {
      nIdx: 1,
      arraw: GuidePointer.Up,
      pos: { x: 0, y: -170 },
      des: '这就是你，会自行出招\n点击屏幕开战',
    }),
    toTaskBox(),
  ],
};

/** The last stage of a chapter, the next one's level where the chain hasn't paid for it, and the way there. */
function nextChapter(chapter: number, id: number): Lesson[] {
  const steps = tour(id, [
    { at: [STORY, NEXT_MAP], until: opened(CHAPTERS), tip: '此地已经平定，前往新地图', isFree: true },
    { at: [CHAPTERS, chapter], isFree: true },
  ]);
  const level = chapter > 2 ? [reachLevel(id - 1, levelOfChapter(chapter))] : [];
  // Counts back from `id` past the level task, if there is one. Chapter 3 with id 56 gives stage
  // task 54, level task 55 and the new chapter at 56; chapter 2 with id 20 has no level task and
  // gives 19 and 20.
  const lastStage = id - 1 - level.length;
  return [clearStages(lastStage, stagesAt(lastStage)), ...level, { ...clearStages(id, stagesAt(id)), steps }];
}

export default lessons(
  firstFight,
  {
    ...clearStages(2, 1),
    steps: tour(2, [{ at: [STORY, BOSS], tip: '小妖已清，挑战本关首领！', isFree: true }]),
  },
  {
    id: 11,
    des: '开启自动战斗',
    kind: TaskType.StoryAutoFight,
    count: 1,
    go: [storyMap],
    steps: tour(11, [{ at: [STORY, AUTO_FIGHT] }]),
  },
  ...nextChapter(2, 20),
  ...nextChapter(3, 56),
  ...nextChapter(4, 106),
  ...nextChapter(5, 152),
  ...nextChapter(6, 184),
);
