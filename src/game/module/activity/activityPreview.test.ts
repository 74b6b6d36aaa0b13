/*
 * Checks the main screen's activity banner: what it shows as activities are announced, run and
 * end, and where a tap on it leads. Both tests start from quietScreen, which closes whatever is
 * open and puts a spy in place of the jump, so a tap is judged by the target it asks for while no
 * window opens. Activities are then switched by command, and the banner's texts are read from the
 * screen.
 */
import { JumpId } from '@content/table/ids';
import { play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { ActivityState } from '@/core/const/activity/activity';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ServiceCenter } from '@/services/ServiceCenter';

const [MONSTER_ATTACK_PREVIEW, GUARD_PREVIEW, SECT_BOSS] = [10701, 10708, 10601];

/** The main screen at an hour at which nothing is announced. */
async function quietScreen(account: 'new' | 'lv30') {
  const game = await play(account, { mainScreen: true });
  const { activityService, cfgService } = ServiceCenter;
  // A row may name an activity under either of two numbers, so both are tried; one left open would
  // put its own text on the banner.
  for (const { id, actid } of cfgService.activityContainer.act29Map.values().map(row => row.cfgData)) {
    for (const actId of [id, actid]) {
      if (activityService.getActivityDataByActId(actId)?.status === ActivityState.Open)
        await game.gm('activity', actId, 0);
    }
  }
  const jump = vi.spyOn(CommonViewUtil, 'jumpToView').mockResolvedValue();
  return { game, jump, banner: mainScreen()!.mainUI!.activityPreview };
}

test('the banner comes with a preview, yields to a running event, and goes with the last', async () => {
  const { game, jump, banner } = await quietScreen('lv30');
  const shown = () => banner.node.visible && game.read('ActivityPreview');
  expect(shown()).toBe(false);
  await game.gm('activity', MONSTER_ATTACK_PREVIEW, 30);
  // 30 shows as 1 day and 6 hours, so the command counts in hours; 5:59 is accepted too, because a
  // second may have passed before the read.
  expect(shown()).toEqual(['怪物攻城', '开始倒计时', expect.stringMatching(/^1天0(6:00|5:59):\d\d$/)]);
  await game.gm('activity', SECT_BOSS, 1);
  expect(shown()).toEqual(['宗门BOSS', '进行中', expect.stringMatching(/^(01:00|00:59):\d\d$/)]);
  await game.tap('进行中');
  expect(jump.mock.calls).toEqual([[JumpId.SectBoss]]);
  await game.gm('activity', SECT_BOSS, 0);
  await game.gm('activity', MONSTER_ATTACK_PREVIEW, 0);
  expect(shown()).toBe(false);
});

test.for([
  { account: 'lv30', isAsked: false },
  { account: 'new', isAsked: true },
] as const)("the guard's preview asks only who has no sect ($account)", async ({ account, isAsked }) => {
  const { game, jump } = await quietScreen(account);
  await game.gm('activity', GUARD_PREVIEW, 1);
  await game.tap('开始倒计时');
  await game.pass(500, 100);
  // Without a sect the tap has led nowhere yet: the jump waits for the confirmation below.
  expect(jump).toHaveBeenCalledTimes(isAsked ? 0 : 1);
  if (isAsked) await game.tap('确定');
  expect(jump.mock.calls).toEqual([[JumpId.SectGuard]]);
});
