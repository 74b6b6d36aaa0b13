/** The one clock of the game: frames, timers, tweens and scripts all advance by `step`, so tests can drive it by hand. */

type FrameTask = (elapsed: number) => void;

/** What runs within a frame, in this order. */
export enum FrameStage {
  /** Before anything changes what the last frame has shown. */
  Sight,
  Timers,
  Tweens,
  Skeletons,
  Scripts,
  Later,
  Layout,
}

/** A page that slept must not jump ahead by minutes in one frame. */
const LONGEST_STEP = 250;

class Clock {
  /** Milliseconds of game time since the start. */
  now = 0;
  /** Milliseconds that have really passed by this frame; where frames take long, `now` falls behind. */
  real = 0;
  /** Frames since the start. */
  frame = 0;
  /** Milliseconds of the frame under way. */
  elapsed = 0;
  readonly #tasks: FrameTask[] = [];

  /** Each stage has exactly one task: the module that owns it. */
  own(stage: FrameStage, task: FrameTask): void {
    this.#tasks[stage] = task;
  }

  /** Advances everything by one frame of `ms` milliseconds. */
  step(ms = 1000 / 60): void {
    const elapsed = Math.min(ms, LONGEST_STEP);
    this.elapsed = elapsed;
    this.now += elapsed;
    this.real += ms;
    this.frame += 1;
    for (const task of this.#tasks) task?.(elapsed);
  }

  /** Lets `ms` milliseconds pass frame by frame, as a hidden page and tests do. */
  pass(ms: number, frameMs = 1000 / 60): void {
    for (let left = ms; left > 0; left -= frameMs) this.step(Math.min(frameMs, left));
  }
}

export const clock = new Clock();
