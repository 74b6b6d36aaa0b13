/*
 * Declares the end of the chain's levelling: task 198 asks for the last level before rebirth, and
 * task 199 for the rebirth itself. Both take that level from the plan, so a change of its
 * milestones moves them together.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { props, resource } from '../amounts';
import { expToComplete } from '../curve';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { levelAt } from './plan';
import { LEAVE_ROLE, onBar, opened, tour } from './steps';
import { reachLevel } from './storyTasks';

const { GeneralView: ROLE, GeneralZhuangsheng: REBIRTH } = LocationIds.General;
const [TO_REBIRTH, BE_REBORN] = [14, 1];
const TASK = 199;
/**
 * Gives 89, the level of the milestone at task 199. Task 198 asks for it although the plan expects
 * only 88 on arrival there.
 */
const LAST_MORTAL_LEVEL = levelAt(TASK);

/**
 * The full experience of level 89 takes the place of the usual experience in the reward of task
 * 198.
 */
export default lessons(reachLevel(TASK - 1, LAST_MORTAL_LEVEL), {
  id: TASK,
  des: '完成1次转生',
  kind: TaskType.Rebirths,
  count: 1,
  go: [{ loc: ROLE }],
  // The button comes only with the level's whole experience.
  needs: [props(PropsId.RebirthPill, 5), resource(ResourceId.Exp, expToComplete(LAST_MORTAL_LEVEL))],
  steps: tour(
    TASK,
    [
      { at: onBar('role'), until: opened(ROLE), tip: '修为圆满，可以转生了' },
      { at: [ROLE, TO_REBIRTH], until: opened(REBIRTH), isFree: true },
      { at: [REBIRTH, BE_REBORN], isFree: true },
    ],
    [LEAVE_ROLE],
  ),
});
