/*
 * Declares the lesson that leads from the main screen to a stage and into its fight. Its id and
 * kind come from `ROAD_LESSON`, so whatever else reads that constant agrees with the chain.
 */
import { ROAD_INDEX, ROAD_LESSON } from '@/core/const/activity/soaring';
import { LocationIds } from '@/core/const/LocationIds';
import { lessons } from './lessons';
import { closed, onMainUI, opened, tour } from './steps';

const { SoaringMainView: PASS, SoaringStageView: STAGE } = LocationIds.Soaring;
const { CommonBattleResultView, CommonBattleFailView } = LocationIds.Common;
const ENTRANCE = 20104;
const [CLOSE, TO_STAGE] = [0, 1];
const FIGHT = 0;

/**
 * The way out waits for either battle window to close, after a win or a loss, and not for the
 * completed task. `tour` makes one row for the close button per cue.
 */
export default lessons({
  id: ROAD_LESSON.task,
  des: '挑战破碎虚空或首领',
  kind: ROAD_LESSON.kind,
  count: 1,
  go: [{ loc: PASS, param: { actId: 20101, index: ROAD_INDEX } }],
  steps: tour(
    ROAD_LESSON.task,
    [
      { at: onMainUI(ENTRANCE), until: opened(PASS), isFree: true },
      { at: [PASS, TO_STAGE], until: opened(STAGE) },
      { at: [STAGE, FIGHT] },
    ],
    [[PASS, CLOSE]],
    [closed(CommonBattleResultView), closed(CommonBattleFailView)],
  ),
});
