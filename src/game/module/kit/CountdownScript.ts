import { FormatUtil } from '@/core/text/FormatUtil';
import { DateUtil } from '@/core/util/DateUtil';
import { daysAndClock } from '@/core/util/daysAndClock';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { type Label, Script, timers } from '@/engine';

/** Often enough that no second is skipped. */
const TICK_MS = 250;

export interface CountdownOptions {
  /** The words for the seconds left; by default "2天03:04:05". */
  format?(seconds: number): string;
  /** Runs once when the time comes; never for a time that had passed already, so that it may ask the server again. */
  done?(): void;
}

export const minutesAndSeconds = (seconds: number) =>
  DateUtil.formartSec(seconds, DateUtil.DATE_PATTERN_NNSS);

/** Stands on a label and counts down to a time of the server's clock, until it is stopped or disabled. */
export class CountdownScript extends Script {
  declare node: Label;

  pattern = '{p0}';

  until(time: number, options: CountdownOptions = {}): void {
    this.stop();
    if (this.#draw(time, options) > 0) timers.every(this, TICK_MS, this.#tick, time, options);
  }

  stop(): void {
    timers.clear(this, this.#tick);
  }

  override onDisable(): void {
    this.stop();
  }

  #tick(time: number, options: CountdownOptions): void {
    if (this.#draw(time, options) > 0) return;
    this.stop();
    options.done?.();
  }

  #draw(time: number, { format = daysAndClock }: CountdownOptions): number {
    const seconds = Math.max(0, Math.ceil((time - ServerTimeUtil.now()) / DateUtil.TimeSecond));
    this.node.text = FormatUtil.replace(this.pattern, format(seconds));
    return seconds;
  }
}
