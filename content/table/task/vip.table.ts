/*
 * Defines two consecutive VIP tasks: a visit to an immortal, then the claim of one VIP task's
 * reward. Each step of the visit ends when the next window opens, which leads from the main screen
 * through the talk to the card.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds, MainLocId } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { IMMORTAL_NPC, VIP_TASK_CLAIM } from '@/core/const/trade/vip';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';
import { storyMap } from './storyTasks';

const { VipMainView: VIP, VipActivateView: CARD, VipTalkView: TALK } = LocationIds.Vip;
/**
 * The second task takes VISIT + 1, so that id must stay free for it.
 */
const VISIT = GameConst.XSYD_smxr;
/**
 * Both numbers belong to the VIP window; the bare zeros in the visit's steps count within other
 * windows.
 */
const [FIRST_ROW, CLOSE] = [0, 100];

export default lessons(
  {
    id: VISIT,
    des: '拜访神秘仙人',
    kind: TaskType.Vip,
    count: 1,
    go: [storyMap, { npc: IMMORTAL_NPC }],
    steps: tour(VISIT, [
      // A press during a fight leads nowhere.
      { at: onMainUI(0), until: opened(TALK), isFree: true },
      { at: [TALK, 0], until: opened(CARD) },
      { at: [CARD, 0] },
    ]),
  },
  {
    id: VISIT + 1,
    des: '领取1个VIP任务的奖励',
    kind: VIP_TASK_CLAIM,
    count: 1,
    go: [{ loc: VIP }],
    steps: tour(
      VISIT + 1,
      [
        {
          at: [MainLocId.MainTitleLocId, 0],
          until: opened(VIP),
          tip: '完成任务，就能免费提升VIP',
          side: GuidePointer.Down,
        },
        { at: [VIP, FIRST_ROW], isFree: true },
      ],
      [[VIP, CLOSE]],
    ),
  },
);
