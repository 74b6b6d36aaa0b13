import { openGame } from '@test/support/game';
import { MEGABYTE, measureMemory } from '@test/support/memory';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { clock } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const FRAME_MS = 50;
const STRIDE_MS = 500;

test('an hour of idle fights leaves nodes, timers and memory where they were', async () => {
  const game = await openGame('rich', { inStory: true });
  const { mainCopyInfo } = ServiceCenter.mainCopyService;

  async function live(minutes: number): Promise<void> {
    for (let left = minutes * 60_000; left > 0; left -= STRIDE_MS) {
      clock.pass(STRIDE_MS, FRAME_MS);
      await game.settle();
    }
  }

  /** On an empty map, once the last fight's tips have gone. */
  async function measure() {
    GuideManager.getInstance().lockAutoFight();
    game.sendCrowdsAway();
    await game.open(LocationIds.Copy.MainCopyMapUI);
    await live(0.5);
    const measured = measureMemory();
    GuideManager.getInstance().clear();
    LocationUtil.shared.switchMapUI(LocationIds.Copy.MainCopyMapUI);
    return measured;
  }

  // Pools and caches fill first.
  await live(10);
  const before = await measure();
  const kills = mainCopyInfo.killNum;
  await live(60);
  const after = await measure();

  expect(mainCopyInfo.killNum - kills).toBeGreaterThan(150);
  expect(after.activity).toEqual(before.activity);
  expect(after.stock.nodes).toBeLessThan(before.stock.nodes * 1.25);
  expect(after.drawn.textures).toBeLessThan(before.drawn.textures * 1.25);
  expect(after.heap - before.heap).toBeLessThan(5 * MEGABYTE);
}, 900_000);
