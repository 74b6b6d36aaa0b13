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

test('one that is older is told at once which ones play, and no ring turns', async () => {
  const player = await playground.seat();
  const { page } = player;
  const unreadable = (text: string) => text.replaceAll('static {', 'static [');
  for (const path of ['', 'js/*']) {
    await page.route(`${playground.url}/${path}`, async route => {
      const response = await route.fetch();
      await route.fulfill({ response, body: unreadable(await response.text()) });
    });
  }
  await page.goto(playground.url);
  await page.getByRole('button', { name: /浏览器版本过低.*Chrome 94/ }).waitFor({ timeout: 0 });
  expect(await page.locator('.ring').isVisible()).toBe(false);
});
