import { Label, type Node, Script, timers } from '@/engine';

const FILLING = { frames: 2, step: 0.1 };

/** Stands on the filling of a bar and makes it as wide as its value says. */
export class CustomProgressBar extends Script {
  /** Width of the full bar. */
  width = 100;
  /** While it is above 0, `setBarValue` leaves the bar alone. */
  duration = 0;

  #value = 0.5;
  /** How far a run to the end has come. */
  #run: number | undefined;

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

  /** Fills it and writes "3/10" on it. Without a goal it is full, and says `top`. */
  show(reached: number, goal = 0, top = ''): void {
    const words = (this.node.parent as Node).nodes.find(sibling => sibling instanceof Label);
    this.value = goal ? reached / goal : 1;
    if (words) words.text = goal ? `${reached}/${goal}` : top;
  }

  /** Fills the rest in small steps and then calls `done`. A value that is set meanwhile shows after that. */
  runFull(done: () => void): void {
    this.#run = this.#value;
    timers.everyFrames(this, FILLING.frames, this.#step, done);
  }

  /** For a bar that now tells of something else: a run under way is over, and its `done` isn't called. */
  endRun(): void {
    timers.clear(this, this.#step);
    this.#run = undefined;
    timers.later(this, this.#draw);
  }

  override onEnable(): void {
    this.#draw();
  }

  #step(done: () => void): void {
    const run = this.#run ?? 1;
    this.#run = run < 1 ? Math.min(run + FILLING.step, 1) : undefined;
    this.#draw();
    if (this.#run !== undefined) return;
    timers.clear(this, this.#step);
    done();
  }

  #draw(): void {
    this.node.width = this.width * Math.max(this.#run ?? this.#value, 0);
  }
}
