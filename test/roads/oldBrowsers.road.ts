import { growOld } from '@test/support/growOld';
import { createRole, entered, signIn } from '@test/support/login';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';

const playground = await usePlayground();

test('the oldest browser that can read the code takes a new player into the game', async () => {
  const player = await playground.seat();
  await player.page.addInitScript(growOld);
  await player.visit(playground.url);
  await signIn(player, 'frugal');
  await createRole(player, '古道西风');
  await entered(player);
  await player.finds('ControlBar');
  expect(player.errors).toEqual([]);
});
