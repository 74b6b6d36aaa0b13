/*
 * Declares task 51, joining or founding a sect. The way in is a walk to an NPC, so the tour first
 * points at the task box, whose press starts that walk, and then at a button in the sect window.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const SECT = LocationIds.Sect.SectMainView;
const GATEKEEPER = 11001;
const [TASK_BOX, APPLY_ANYWHERE, CLOSE] = [0, 6, 100];

export default lessons({
  id: 51,
  des: '加入或创建一个宗门',
  kind: TaskType.InSect,
  count: 1,
  go: [{ loc: LocationIds.MainCity.MainCityMapView, map: 1 }, { npc: GATEKEEPER }],
  steps: tour(
    51,
    [
      { at: onMainUI(TASK_BOX), until: opened(SECT), tip: '去主城拜入山门', isFree: true },
      { at: [SECT, APPLY_ANYWHERE], tip: '自有宗门愿意收你', isFree: true },
    ],
    [[SECT, CLOSE]],
  ),
});
