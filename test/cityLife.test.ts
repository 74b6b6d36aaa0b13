import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { countActivity, countStock } from '@test/support/leftovers';
import { openMap } from '@test/support/onMap';
import { expect, test, vi } from 'vitest';
import { cellUnder } from '@/core/map/MapPathUtil';
import { clock } from '@/engine';

const FRAME_MS = 250;
const MEGABYTE = 2 ** 20;

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

test('an hour in the city leaves nodes, timers and memory where they were', async () => {
  const map = await openMap();
  const { game, scene } = map;
  const strays = new Set<string>();

  async function live(minutes: number): Promise<void> {
    for (let second = 0; second < minutes * 60; second++) {
      game.world.tick();
      if (second % 45 === 0) map.tap({ x: 24, y: second % 90 === 0 ? 30 : 25 });
      await game.settle();
      clock.pass(1000, FRAME_MS);
      for (const element of [...scene.getAllPlayers(), ...scene.getAllPets(), ...scene.getAllNpcs()]) {
        const vo = element.getElementVo();
        if (!vo.isEffect() && !scene.terrain.isWalkable(cellUnder(element))) strays.add(vo.name);
      }
    }
  }

  /** Once everybody has come to rest. */
  async function measure() {
    await game.pass(30_000, FRAME_MS);
    // The test's own spies remember every call.
    vi.clearAllMocks();
    const counts = { activity: countActivity(), stock: countStock() };
    collectGarbage();
    return { ...counts, heap: process.memoryUsage().heapUsed };
  }

  // Pools and caches fill first.
  await live(15);
  const before = await measure();
  await live(60);
  const after = await measure();

  expect([...strays]).toEqual([]);
  expect(after.activity).toEqual(before.activity);
  expect(after.stock.nodes).toBeLessThan(before.stock.nodes * 1.25);
  expect(after.heap - before.heap).toBeLessThan(5 * MEGABYTE);
}, 120_000);
