import { timers } from '@/engine/timers';
import { DateUtil } from './DateUtil';
import { ServerTimeUtil } from './ServerTimeUtil';

/**
 * Makes an alarm clock: `run` is called when the server's clock reaches the time that the returned function was last
 * given. It ends with its owner's timers, and never rings for a time that has passed already.
 */
export function alarm(owner: object, run: () => void): (time: number) => void {
  let due = 0;
  const wait = () => {
    const left = due - ServerTimeUtil.now();
    // The game's own clock stands still while the page sleeps, so it is compared again every second.
    if (left > 0) timers.once(owner, Math.min(left, DateUtil.TimeSecond), wait);
    else run();
  };
  return time => {
    due = time;
    if (time > ServerTimeUtil.now()) wait();
    else timers.clear(owner, wait);
  };
}
