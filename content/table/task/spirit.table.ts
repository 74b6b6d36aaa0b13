/*
 * Declares the two spirit lessons, sending one out (39) and raising it to grade 2 (45). They share
 * the way in and out and differ only in the node pressed at the end.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SpiritTask } from '@/core/const/lineup/spirit';
import { props } from '../amounts';
import { PropsId } from '../ids';
import { lessons } from './lessons';
import { LEAVE_ROLE, throughGrowthRow, tour } from './steps';

const SPIRITS = LocationIds.Spirit.SpiritMainView;
const TO_SPIRITS = 21;
const [PUT_ON, UPGRADE, CLOSE] = [0, 1, 100];

/**
 * `throughGrowthRow` supplies three stops: the role button, the arrow that scrolls the row, and
 * the spirit button. The stop on `node` comes fourth and ends with the task.
 */
const press = (task: number, node: number, tip: string) =>
  tour(
    task,
    [...throughGrowthRow(TO_SPIRITS, SPIRITS, tip), { at: [SPIRITS, node], isFree: true }],
    [[SPIRITS, CLOSE], LEAVE_ROLE],
  );

export default lessons(
  {
    id: 39,
    des: '让精灵出战',
    kind: SpiritTask.Worn,
    count: 1,
    go: [{ loc: SPIRITS }],
    steps: press(39, PUT_ON, '一尾锦鲤愿随你同行'),
  },
  {
    id: 45,
    des: '精灵升至2阶',
    kind: SpiritTask.Grade,
    count: 2,
    go: [{ loc: SPIRITS }],
    needs: [props(PropsId.SpiritSweet, 40)],
    steps: press(45, UPGRADE, '精灵爱吃糖果'),
  },
);
