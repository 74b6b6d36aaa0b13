import { type Script, timers } from '@/engine';

const STEP_MS = 1000;

export interface Countdown {
  from: number;
  /** Shows the first number for two steps and so ends on 1 instead of 0. */
  lingers?: boolean;
  show(seconds: number): void;
  end(): void;
}

/** Shows `from` at once and ends after one second more than that. It stops with its owner. */
export function countDown(owner: Script, { from, lingers = false, show, end }: Countdown): void {
  let steps = 0;
  const step = () => {
    steps += 1;
    if (steps <= from) {
      show(from - steps + (lingers ? 1 : 0));
      return;
    }
    timers.clear(owner, step);
    end();
  };
  show(from);
  timers.every(owner, STEP_MS, step);
}
