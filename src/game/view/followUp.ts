import { type Script, timers } from '@/engine';
import { LocationUtil } from './LocationUtil';

const WATCH_MS = 500;

/**
 * The callback for a window that is about to be opened. `next` runs exactly once while its owner lives: when the
 * window calls back, or else when it has gone without a word or never came.
 */
export function followUp(owner: Script, viewId: number, next: () => void): () => void {
  let isDue = true;
  const watch = () => LocationUtil.shared.busy || LocationUtil.shared.isLoctionOpen(viewId) || run();
  const run = owner.whileEnabled(() => {
    if (!isDue) return;
    isDue = false;
    timers.clear(owner, watch);
    next();
  });
  timers.every(owner, WATCH_MS, watch);
  return run;
}
