/*
 * Declares two lessons about special equipment, tasks 58 and 143, each with a window reached from
 * the character window. `byRole` builds both tours from the button that opens the window and the
 * stop to be made inside it.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { SET_PIECES_TASK } from '@/services/partset/PartSet';
import { props } from '../amounts';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { onBar, opened, type Stop, tour } from './steps';

const {
  GeneralView: ROLE,
  GeneralShenZhuangView: GOD,
  GeneralLxEquipMainView: LINGXIAO,
} = LocationIds.General;
const [CLOSE_ROLE, TO_GOD, TO_LINGXIAO] = [4, 15, 16];
/**
 * Both windows use these same two node numbers, which is why `byRole` can close either with
 * `CLOSE`.
 */
const [ACT, CLOSE] = [0, 100];
const LINGXIAO_SWORD = 120600002;

function byRole(task: number, door: number, tip: string, last: Stop) {
  // The last stop alone decides which window the tour is about: its view is the one waited for
  // after the door and the first to be closed. With `[GOD, ACT]` the way is role, node 15, `GOD`,
  // and back out through `GOD` and role.
  const [viewId] = last.at;
  const stops: Stop[] = [
    { at: onBar('role'), until: opened(ROLE), tip },
    { at: [ROLE, door], until: opened(viewId) },
    last,
  ];
  return tour(task, stops, [
    [viewId, CLOSE],
    [ROLE, CLOSE_ROLE],
  ]);
}

/**
 * Lesson 58 ends its last stop on the press itself, while 143 names no cue and so keeps its stop
 * until the task is complete or the window closes.
 */
export default lessons(
  {
    id: 58,
    des: '穿戴1件神装',
    kind: TaskType.WornGodEquips,
    count: 1,
    go: [{ loc: GOD }],
    // Enough for the second piece of a chain too, for one whose weapon is better than the first.
    needs: [props(PropsId.GodFragment, 35)],
    steps: byRole(58, TO_GOD, '红装碎片可以打造神装', {
      at: [GOD, ACT],
      until: GuideTrigger.TriggerShenZhuangActiviteClick,
    }),
  },
  {
    id: 143,
    des: '打造1件凌霄装备',
    kind: SET_PIECES_TASK,
    count: 1,
    go: [{ loc: LINGXIAO }],
    needs: [props(LINGXIAO_SWORD, 1), props(PropsId.LingxiaoStone, 20)],
    steps: byRole(143, TO_LINGXIAO, '凌霄套装已开启', { at: [LINGXIAO, ACT], isFree: true }),
  },
);
