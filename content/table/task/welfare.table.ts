/*
 * Defines three tasks that each claim a welfare reward, with steps from the main screen to the
 * claim and on to closing the window. Two of them use the same hall and differ in the activity id
 * that `go` passes along; the third has a window of its own. There an advice dialogue is shown
 * once the window opens, and the claim step waits until the dialogue is closed.
 */
import { WelfareDeed } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { lessons } from './lessons';
import { closed, onMainUI, opened, showing, tour } from './steps';

const { ActivityFuliCommonListView: HALL, SevenDayMainView: WEEK } = LocationIds.Activity;
const ADVICE = LocationIds.Guide.GuideDialogueView;
const [WELFARE, HALL_ENTRANCE, WEEK_ENTRANCE] = [70105, 40100, 40104];
/**
 * TASK_BOX is a place on the main screen, like the two entrances above, while LEVEL_TAB and
 * FIRST_ROW are places in the hall. CLOSE is used for both the hall and the seven-day window.
 */
const [TASK_BOX, LEVEL_TAB, FIRST_ROW, CLOSE] = [0, 1, 10, 100];
const CLAIM = 0;

/**
 * Passed to `tour` by tasks 30 and 44 only; task 23 does without it.
 */
const REWARD_SEEN = [closed(LocationIds.Common.RewardPanel)];

export default lessons(
  {
    id: 23,
    des: '领取荣耀之路奖励',
    kind: WelfareDeed.HonourClaim,
    count: 1,
    go: [{ loc: HALL, param: { actEnterId: WELFARE, actId: 21501 } }],
    steps: tour(
      23,
      [
        { at: onMainUI(TASK_BOX), until: opened(HALL), tip: '每通一章，都有厚礼', isFree: true },
        { at: [HALL, FIRST_ROW], isFree: true },
      ],
      [[HALL, CLOSE]],
    ),
  },
  {
    id: 30,
    des: '领取七天登录奖励',
    kind: WelfareDeed.SevenDayClaim,
    count: 1,
    go: [{ loc: WEEK }],
    steps: [
      showing(ADVICE, opened(WEEK)),
      ...tour(
        30,
        [
          { at: onMainUI(WEEK_ENTRANCE), until: opened(WEEK), isFree: true },
          { from: closed(ADVICE), at: [WEEK, CLAIM], isFree: true },
        ],
        [[WEEK, CLOSE]],
        REWARD_SEEN,
      ),
    ],
  },
  {
    id: 44,
    des: '领取30级等级礼包',
    kind: WelfareDeed.LevelGiftClaim,
    count: 1,
    go: [{ loc: HALL, param: { actEnterId: WELFARE, actId: 20401 } }],
    steps: tour(
      44,
      [
        { at: onMainUI(HALL_ENTRANCE), until: opened(HALL), isFree: true },
        { at: [HALL, LEVEL_TAB], until: [GuideTrigger.TriggerFuliTabChange, LEVEL_TAB], isFree: true },
        { at: [HALL, FIRST_ROW], isFree: true },
      ],
      [[HALL, CLOSE]],
      REWARD_SEEN,
    ),
  },
);
