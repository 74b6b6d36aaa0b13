/*
 * Defines the lesson of claiming activity from the daily tasks. The guide opens their window from
 * the main screen, taps the first row and closes the window again.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const DAILY = LocationIds.DailyTask.DailyTaskMainView;
/**
 * A node of the main screen, unlike the row and the close button, which belong to the daily
 * window.
 */
const ENTRANCE = 50104;
const [FIRST_ROW, CLOSE] = [0, 100];

// Who has never claimed has at least the day's login waiting in the first row.
export default lessons({
  id: 34,
  des: '领取1次日常任务的活跃度',
  kind: TaskType.DailyTaskClaim,
  count: 1,
  go: [{ loc: DAILY }],
  steps: tour(
    34,
    [
      { at: onMainUI(ENTRANCE), until: opened(DAILY), tip: '做日常，天天领元宝', side: GuidePointer.Left },
      { at: [DAILY, FIRST_ROW], tip: '攒够活跃度就能开宝箱', side: GuidePointer.Down, isFree: true },
    ],
    [[DAILY, CLOSE]],
  ),
});
