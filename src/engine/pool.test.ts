import { expect, it } from 'vitest';
import { Box, pool } from './index';

it('hands out neither the same node twice nor a destroyed one', () => {
  const [twice, destroyed] = [new Box(), new Box()];
  for (const node of [twice, twice, destroyed]) pool.put('cell', node);
  destroyed.destroy();
  expect(pool.takeFree('cell')).toBe(twice);
  expect(pool.takeFree('cell')).toBeUndefined();
});
