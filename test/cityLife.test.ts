import { MEGABYTE, measureMemory } from '@test/support/memory';
import { openMap } from '@test/support/onMap';
import { expect, test } from 'vitest';
import { cellUnder } from '@/core/map/MapPathUtil';
import { clock } from '@/engine';

const FRAME_MS = 250;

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
    return measureMemory();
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
}, 600_000);
