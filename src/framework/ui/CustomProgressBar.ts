import { Script, timers } from '@/engine';

/** Stands on the filling of a bar and makes it as wide as its value says. */
export class CustomProgressBar extends Script {
  /** Width of the full bar. */
  width = 100;
  /** While it is above 0, `setBarValue` leaves the bar alone. */
  duration = 0;

  #value = 0.5;

  /** The filled share, at most 1. */
  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    // "0 of 0" is an empty bar.
    this.#value = Math.min(value || 0, 1);
    timers.later(this, this.#draw);
  }

  setBarValue(value: number): void {
    if (this.duration === 0) this.value = value;
  }

  override onEnable(): void {
    this.#draw();
  }

  #draw(): void {
    this.node.width = this.width * Math.max(this.#value, 0);
  }
}
