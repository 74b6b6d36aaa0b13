import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';

const TICK_MS = 300;

test.for([
  ['a world boss', 500103, ['times 28 5'], 'times 28 4'],
  ['a living world boss', 500103, ['boss 1 10000 0'], 'boss 1 10000 100'],
  ['a ticket to a world boss', 500103, ['times 28 5'], 'give 120000032 1'],
  ['a VIP boss', 500102, ['vip 0'], 'vip 1'],
  ['the free sweep', 700104, ['times 69 1'], 'times 69 0'],
  ['a team dungeon', 600000, ['times 60 9'], 'times 60 8'],
  ['a field battle', 610000, ['times 54 99'], 'times 54 0'],
  ['a catch', 680100, ['times 57 999', 'times 58 99'], 'times 58 0'],
] as const)('the dot for %s goes out and comes back within a tick', async ([, id, takes, gives]) => {
  const game = await play('lv30');
  const dot = RedBallTree.shared.createCoreNode(id)!;
  const after = async (...orders: readonly string[]) => {
    for (const line of orders) await game.gm(...(line.split(' ') as [string]));
    await game.pass(TICK_MS, 100);
    return dot.active;
  };
  ServiceCenter.redBallService.refreshBall(id);
  expect([await after(), await after(...takes), await after(gives)]).toEqual([true, false, true]);
});
