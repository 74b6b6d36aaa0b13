import { screenOf } from '@test/support/browser';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';

const playground = await usePlayground();

test('the gallery shows every family without an error', async () => {
  const { page, errors } = await playground.seat(screenOf(600, 400));
  await page.goto(`${playground.url}/gallery.html`);
  await page.waitForSelector('#family option', { state: 'attached' });
  const families = await page.locator('#family option').count();
  expect(families).toBeGreaterThan(10);

  for (let index = 0; index < families; index++) {
    await page.selectOption('#family', { index });
    await page.waitForTimeout(150);
  }
  expect(errors).toEqual([]);
});
