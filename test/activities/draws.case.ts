/*
 * Lists the activities in which the player draws, makes a wish or claims for diamonds spent.
 * `drawWith` supplies the taps for three of them and lets the game run on until the spin is over,
 * so that the checks that follow don't fall into the middle of it.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Play } from '../support/play';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

const LONGEST_SPIN_MS = 8000;
const CHARM = 120000036;

/**
 * The double tap must still send a single request. The 8000 ms pass in 80 steps of 100 ms.
 */
const drawWith = (button: string) => async (game: Play) => {
  await game.doubleTap(button);
  await game.pass(LONGEST_SPIN_MS, 100);
};

export default [
  {
    actId: 20601,
    prepare: game => game.gm('level', 60),
    progress: game => game.gm('give', CHARM),
    take: drawWith('btnOne'),
    request: ask(msgActivity.CSActivityAct15Loot, { actId: 20601, act15Id: 1, costIdx: 0 }),
    // Added to what is owned just before the tap: with 3 in the bag, the test expects exactly 13.
    prize: () => [{ t: MaterialType.Resource, id: 100000013, n: 10 }],
  },
  {
    actId: 23001,
    progress: game => game.gm('progress', TaskType.DailyTaskClaim, 4),
    take: drawWith('btnOne'),
    request: ask(msgActivity.CSActivityAct31Loot, { actId: 23001, isTen: false }),
  },
  {
    actId: 25001,
    // Given in `prepare` and not as `progress`: the dot must be lit on arrival, and no early
    // refusal is expected.
    prepare: game => game.gm('give', ResourceId.Gold, 1000),
    take: game => game.doubleTap('btnWish'),
    request: ask(msgActivity.CSActivityAct33Claims, { actId: 25001, act33Id: 10001 }),
  },
  {
    actId: 22101,
    async progress(game) {
      await game.gm('progress', TaskType.DiamondsSpent, 400);
    },
    async take(game) {
      await game.tap('btnTasks');
      await game.pass(700, 100);
      await game.tap('消费');
      await game.doubleTap('Act35TaskItem#0/btnClaim');
    },
    request: ask(msgActivity.CSActivityAct35ClaimsConsume, { actId: 22101, rewardId: 10001 }),
    prize: () => shown(tables().getAct35CostDefine(10001)?.cfgData.reward),
    // Narrows the dot to the rewards for spending, so that nothing else in the activity counts
    // before or after the claim.
    isLit: () => ServiceCenter.activityService.checkAct35CostRedState(22101),
  },
  {
    actId: 22201,
    // Its cats come from the feast.
    async progress(game) {
      // The feast is opened before the 400 diamonds are spent, and its reward 10001 is then
      // claimed through the service, because the window on the screen is that of 22201.
      await game.gm('activity', 22101);
      await game.gm('progress', TaskType.DiamondsSpent, 400);
      ServiceCenter.activityService.activityAct35ClaimsConsume(22101, 10001);
    },
    take: drawWith('btnDraw'),
    request: ask(msgActivity.CSActivityAct36Loot, { actId: 22201 }),
  },
] satisfies ActivityCase[];
