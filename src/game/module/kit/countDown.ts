import { FormatUtil } from '@/core/text/FormatUtil';
import { type Label, type Script, timers } from '@/engine';

const STEP_MS = 1000;

export interface Countdown {
  from: number;
  /** Shows the first number for two steps and so ends on 1 instead of 0. */
  lingers?: boolean;
  show(seconds: number): void;
  end(): void;
}

export interface ButtonWords {
  /** The words of the button; "{p0}" stands for the seconds left. */
  label: string;
  /** Without them the button waits to be pressed. */
  second?: number;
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

/** Writes the words on a button. Given seconds, it counts them down in the place of "{p0}", and then ends. */
export function countOnButton(
  owner: Script,
  caption: Label,
  { label, second }: ButtonWords,
  end: () => void,
): void {
  caption.text = label;
  if (!second) return;
  const show = (seconds: number) => {
    caption.text = FormatUtil.replace(label, seconds);
  };
  countDown(owner, { from: second, show, end });
}
