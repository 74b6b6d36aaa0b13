/*
 * Checks what the pool refuses, passes over and throws away.
 */
import { expect, it } from 'vitest';
import { Box, pool } from './index';

it('hands out neither the same node twice nor a destroyed one', () => {
  const [twice, destroyed] = [new Box(), new Box()];
  for (const node of [twice, twice, destroyed]) pool.put('cell', node);
  destroyed.destroy();
  // The destroyed node lies on top, so it is popped first and passed over.
  expect(pool.takeFree('cell')).toBe(twice);
  expect(pool.takeFree('cell')).toBeUndefined();
});

it('sweeps away the lists that nobody uses, with their nodes', () => {
  const [forgotten, busy] = [new Box(), new Box()];
  pool.put('forgotten', forgotten);
  // Two sweeps only count up and the third drops "forgotten", while each take and put sets the
  // count of "busy" back to nought.
  for (let round = 0; round < 5; round++) {
    pool.put('busy', pool.takeFree('busy') ?? busy);
    pool.sweep();
  }
  expect([forgotten.destroyed, busy.destroyed, pool.free('busy').length]).toEqual([true, false, 1]);
});
