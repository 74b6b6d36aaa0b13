import { nodes, Script, timers } from '@/engine';
import { Act36NumListScript } from './Act36NumListScript';

const ROLL_MS = 3000;

/** Five reels that roll for a while and stop on a sum. */
export class Act36AnimationScript extends Script {
  columns = nodes(Act36NumListScript);

  #done: (() => void) | undefined;

  get isPlaying(): boolean {
    return this.#done !== undefined;
  }

  /** `done` runs once, also where the roll is cut short by the next one, which plays by then, or by the window's end. */
  play(value: number, done: () => void): void {
    const { length } = this.columns;
    const digits = String(Math.min(value, 10 ** length - 1)).padStart(length, '0');
    const cutShort = this.#done;
    this.#done = done;
    cutShort?.();
    for (const [index, column] of this.columns.entries()) column.play(Number(digits[index]));
    timers.once(this, ROLL_MS, this.#stop);
  }

  override onDisable(): void {
    timers.clearAll(this);
    this.#finish();
  }

  #stop(): void {
    for (const column of this.columns) column.stop();
    this.#finish();
  }

  #finish(): void {
    const done = this.#done;
    this.#done = undefined;
    done?.();
  }
}
