import { ActType } from '@/core/const/activity';
import { defineTables } from './defineTables';

/** The runs of one event in a day have ids that follow each other. */
const runs = (type: ActType, name: string, firstId: number, count = 1) =>
  Array.from({ length: count }, (_, index) => ({ id: firstId + index, type, name }));

/** The timed events of the world. They have no window of their own: other features ask whether they are open. */
export default defineTables({
  cfgActivity: [
    ...runs(ActType.ActType1, '抓妖', 10001, 6),
    ...runs(ActType.ActType2, '抓鬼', 10101),
    ...runs(ActType.ActType3, '怪物攻城', 10201, 4),
    ...runs(ActType.ActType4, '大闹天宫', 10301, 3),
    ...runs(ActType.ActType5, '三界行镖', 10401),
    ...runs(ActType.ActType6, '守卫宗门', 10501),
  ],
});
