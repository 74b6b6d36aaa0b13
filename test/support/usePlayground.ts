import type { StartOptions } from '@server/startWorld';
import { afterAll, afterEach } from 'vitest';
import { Playground } from './browser';

/** The playground of one file of roads: `const playground = await usePlayground()`. Players leave after each test. */
export async function usePlayground(options?: StartOptions): Promise<Playground> {
  const playground = await Playground.open(options);
  afterEach(() => playground.clear());
  afterAll(() => playground.close());
  return playground;
}
