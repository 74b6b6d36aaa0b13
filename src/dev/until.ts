import { timers } from '@/engine';

/** Completes in the first frame in which something holds. */
export function until(holds: () => boolean): Promise<void> {
  const owner = {};
  return new Promise(resolve =>
    timers.everyFrames(owner, 1, () => {
      if (!holds()) return;
      timers.clearAll(owner);
      resolve();
    }),
  );
}
