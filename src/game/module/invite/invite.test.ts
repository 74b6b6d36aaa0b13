/*
 * Plays a day of three shares in a new game, with the default SDK put in as the platform that the
 * window shares through.
 */
import { play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { GameManager } from '@/game/GameManager';
import { DefaultSdk } from '@/game/sdk/DefaultSdk';
import { msgActivity as msg } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const WAIT_MS = 900_000;

test('three shares a day, each after a wait; the last one can still be claimed', async () => {
  const game = await play('new');
  vi.spyOn(GameManager.getInstance(), 'currentSDK', 'get').mockReturnValue(new DefaultSdk());
  await game.open(LocationIds.Activity.InviteMainView, { actId: 24001 });
  for (const left of [2, 1]) {
    await game.tap('立即邀请');
    await game.tap('领取奖励');
    expect(game.read('labelHeading')).toEqual([`今日次数${left}/3`]);
    expect(game.read('btnAct')[0]).toMatch(/^1[45]:\d\d$/);
    // A press during the wait must send nothing; the three invitations counted at the end show
    // that it didn't.
    await game.tap('btnAct');
    // The world and the client's server time both jump 15 minutes ahead, and the second that
    // passes next lets the window redraw.
    game.passInWorld(WAIT_MS);
    game.skipServerTime(WAIT_MS);
    await game.pass(1000, 100);
  }
  await game.tap('立即邀请');
  await game.doubleTap('领取奖励', 'btnClose');
  expect(game.tips()).not.toEqual([]);
  await game.open(LocationIds.Activity.InviteMainView, { actId: 24001 });
  expect([game.read('btnAct'), game.find('btnAct')?.disabled]).toEqual([['立即邀请'], true]);
  expect(game.sent(msg.CSActivityAct32Invite)).toHaveLength(3);
  expect(ServiceCenter.activityService.activityActShareFinished).toBe(true);
});
