/*
 * Sends claims and invites straight to the server, past the windows, and checks which of them it
 * accepts.
 */
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { msgActivity as msg } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';

test('nothing is paid before the favour is done, nor for a share within the wait', async () => {
  const game = await play('new');
  const invite = { actId: 24001 };
  // The order is the point: the same claim fails before the invite and succeeds after it, and a
  // second invite right away is refused. allSettled keeps the refusals from ending the test.
  const answers = Promise.allSettled([
    NetManager.asyncRequest(msg.CSActivityActPromotionClaims, { ID: 24002 }),
    NetManager.asyncRequest(msg.CSActivityAct32Claims, invite),
    NetManager.asyncRequest(msg.CSActivityAct32Invite, invite),
    NetManager.asyncRequest(msg.CSActivityAct32Claims, invite),
    NetManager.asyncRequest(msg.CSActivityAct32Invite, invite),
  ]);
  await game.settle();
  expect((await answers).map(({ status }) => status === 'fulfilled')).toEqual([
    false,
    false,
    true,
    true,
    false,
  ]);
});
