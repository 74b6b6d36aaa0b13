/*
 * Declares task 59, taking three pills. The tour leads through the character window to the pill
 * window and stays on its use button.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { props } from '../amounts';
import { pillItemId } from '../ids';
import { lessons } from './lessons';
import { onBar, opened, tour } from './steps';

const { GeneralView: ROLE, DanYaoMainView: PILLS } = LocationIds.General;
const [CLOSE_ROLE, TO_PILLS] = [4, 13];
const [USE, CLOSE_PILLS] = [0, 100];

/**
 * Task 58 pays exactly the three pills that are counted. The last stop has no `until`, so one use
 * does not end it.
 */
export default lessons({
  id: 59,
  des: '服用3颗丹药',
  kind: TaskType.PillTaken,
  count: 3,
  go: [{ loc: PILLS }],
  needs: [props(pillItemId(1), 3)],
  steps: tour(
    59,
    [
      { at: onBar('role'), until: opened(ROLE), tip: '丹药可永久提升属性' },
      { at: [ROLE, TO_PILLS], until: opened(PILLS) },
      { at: [PILLS, USE], isFree: true },
    ],
    [
      [PILLS, CLOSE_PILLS],
      [ROLE, CLOSE_ROLE],
    ],
  ),
});
