import { SCREENS } from '@test/support/browser';
import { followFinger } from '@test/support/followFinger';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';

const playground = await usePlayground({ skipsTasks: false });

const TASKS = 20;

test.for(['phone', 'desktop'] as const)(
  'a new role does twenty tasks by following the finger, on the %s screen',
  { timeout: 900_000 },
  async screen => {
    await playground.restartWorld();
    const player = await playground.join('?as=new', SCREENS[screen]);
    const { task } = await followFinger(player, TASKS);
    await player.shot(`guide-${screen}`);
    expect([task > TASKS || task, player.errors]).toEqual([true, []]);
  },
);
