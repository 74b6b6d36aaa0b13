/*
 * Defines the two tower tasks, one for each kind of tower, both played in the same window. A
 * shared helper fills in what they have in common and appends a step that leaves the result view
 * after a won floor.
 */
import { TOWER_WINDOW } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { type Lesson, lessons } from './lessons';
import { afterwards, closed, opened, outAndBack, type Stop } from './steps';

const FLOOR_WON = LocationIds.Common.CommonBattleResultView2;
const [STAR_TAB, CLOSE, START, START_STAR, STOP_CLIMBING] = [1, 2, 3, 4, 0];

/**
 * `count` and `go` are left out of the parameter type because they are set here. The extra step
 * waits for the result view to open and lasts until it closes.
 */
const lesson = (task: Omit<Lesson, 'count' | 'go'>, ...stops: Stop[]): Lesson => ({
  ...task,
  count: 1,
  go: [{ loc: TOWER_WINDOW }],
  steps: outAndBack(task.id, [TOWER_WINDOW, CLOSE], stops, [
    afterwards(opened(FLOOR_WON), { at: [FLOOR_WON, STOP_CLIMBING], until: closed(FLOOR_WON) }),
  ]),
});

/**
 * STAR_TAB serves both as the button to press and as the value expected with the tab event, so the
 * two agree.
 */
export default lessons(
  lesson(
    { id: 53, des: '通关通天塔第1层', kind: TaskType.ImmortalFloor },
    { at: [TOWER_WINDOW, START], tip: '以后在主城找镇塔天兵登塔' },
  ),
  lesson(
    { id: 153, des: '通关摘星楼第1层', kind: TaskType.StartowerFloor },
    {
      at: [TOWER_WINDOW, STAR_TAB],
      until: [GuideTrigger.TriggerTowerTabChange, STAR_TAB],
      tip: '摘星楼已开启',
      isFree: true,
    },
    { at: [TOWER_WINDOW, START_STAR] },
  ),
);
