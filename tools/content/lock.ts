import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { takeLock } from '@server/kit/dataFile';

/** Lets one process at a time do the work: a test run may start while the development server builds. */
export async function alone<T>(lockFile: string, work: () => Promise<T>): Promise<T> {
  mkdirSync(dirname(lockFile), { recursive: true });
  let free = tryLock(lockFile);
  while (!free) {
    await sleep(100);
    free = tryLock(lockFile);
  }
  return work().finally(free);
}

function tryLock(file: string): (() => void) | undefined {
  try {
    return takeLock(file);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'SQLITE_BUSY') return undefined;
    throw error;
  }
}
