import { timers } from '@/engine';
import { LocationUtil } from './LocationUtil';

const LOOK_MS = 100;

/** Goes on once a window that was just asked for has closed, or has failed to open. Ends with the owner's timers. */
export function afterWindow(owner: object, id: number, goOn: () => void): void {
  const look = () => {
    if (LocationUtil.shared.busy || LocationUtil.shared.isLoctionOpen(id)) return;
    timers.clear(owner, look);
    goOn();
  };
  timers.every(owner, LOOK_MS, look);
}
