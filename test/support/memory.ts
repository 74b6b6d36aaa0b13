import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { vi } from 'vitest';
import { countActivity, countDrawn, countStock } from './leftovers';

export const MEGABYTE = 2 ** 20;

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

/** What the game holds at this moment, for tests that let it run for long. */
export function measureMemory() {
  // The test's own spies remember every call.
  vi.clearAllMocks();
  const counts = { activity: countActivity(), stock: countStock(), drawn: countDrawn() };
  collectGarbage();
  return { ...counts, heap: process.memoryUsage().heapUsed };
}
