import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { TOWER_WINDOW } from '@/core/const/tower';
import { lessons } from './lessons';
import { afterwards, closed, opened, outAndBack } from './steps';

const FLOOR_WON = LocationIds.Common.CommonBattleResultView2;
const [CLOSE, START, STOP_CLIMBING] = [2, 3, 0];

export default lessons({
  id: 53,
  des: '通关通天塔第1层',
  kind: TaskType.ImmortalFloor,
  count: 1,
  go: [{ loc: TOWER_WINDOW }],
  steps: outAndBack(
    53,
    [TOWER_WINDOW, CLOSE],
    [{ at: [TOWER_WINDOW, START], tip: '以后在主城找镇塔天兵即可登塔' }],
    [afterwards(opened(FLOOR_WON), { at: [FLOOR_WON, STOP_CLIMBING], until: closed(FLOOR_WON) })],
  ),
});
