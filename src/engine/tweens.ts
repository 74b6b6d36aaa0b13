import { clock, FrameStage } from './clock';
import { guarded } from './guarded';

export type Ease = (t: number) => number;

export const ease = {
  linear: (t: number) => t,
  backOut: (t: number) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2,
  circIn: (t: number) => 1 - Math.sqrt(1 - t * t),
} satisfies Record<string, Ease>;

export interface TweenOptions {
  ease?: Ease;
  /** Milliseconds before it starts; the start values are read then. */
  delay?: number;
  /** Runs when the goal is reached, never when the tween is cleared. */
  done?: () => void;
}

interface Tween {
  target: Record<string, number>;
  goal: Record<string, number>;
  start: Record<string, number> | undefined;
  duration: number;
  elapsed: number;
  ease: Ease;
  done: (() => void) | undefined;
}

type NumericKeys<T> = { [K in keyof T]-?: T[K] extends number ? K : never }[keyof T];

/** Moves numeric properties to a goal over time; several may run on one target. They end with `clear(target)`. */
class Tweens {
  readonly #running = new Set<Tween>();
  readonly #byTarget = new Map<object, Set<Tween>>();

  constructor() {
    clock.own(FrameStage.Tweens, elapsed => this.#advance(elapsed));
  }

  to<T extends object>(
    target: T,
    goal: { [K in NumericKeys<T>]?: number },
    ms: number,
    options: TweenOptions = {},
  ): void {
    const tween: Tween = {
      target: target as Record<string, number>,
      goal: goal as Record<string, number>,
      start: undefined,
      duration: ms,
      elapsed: -(options.delay ?? 0),
      ease: options.ease ?? ease.linear,
      done: options.done,
    };
    this.#running.add(tween);
    this.#byTarget.set(target, (this.#byTarget.get(target) ?? new Set<Tween>()).add(tween));
  }

  /** Sets the start values at once, then moves back to the present ones. */
  from<T extends object>(
    target: T,
    start: { [K in NumericKeys<T>]?: number },
    ms: number,
    options?: TweenOptions,
  ): void {
    const goal: Record<string, number> = {};
    for (const key of Object.keys(start)) goal[key] = (target as Record<string, number>)[key];
    Object.assign(target, start);
    this.to(target, goal as { [K in NumericKeys<T>]?: number }, ms, options);
  }

  clear(target: object): void {
    for (const tween of this.#byTarget.get(target) ?? []) this.#end(tween);
  }

  /** Jumps to the goals at once and runs the completions. */
  finish(target: object): void {
    for (const tween of [...(this.#byTarget.get(target) ?? [])]) this.#step(tween, Number.POSITIVE_INFINITY);
  }

  has(target: object): boolean {
    return this.#byTarget.has(target);
  }

  get count(): number {
    return this.#running.size;
  }

  #advance(elapsed: number): void {
    // What a completion starts is picked up after this round.
    for (const tween of [...this.#running]) guarded(() => this.#step(tween, elapsed));
  }

  #end(tween: Tween): void {
    this.#running.delete(tween);
    const others = this.#byTarget.get(tween.target);
    others?.delete(tween);
    if (others?.size === 0) this.#byTarget.delete(tween.target);
  }

  #step(tween: Tween, elapsed: number): void {
    if (!this.#running.has(tween)) return;
    if (tween.target.destroyed) {
      this.#end(tween);
      return;
    }
    tween.elapsed += elapsed;
    if (tween.elapsed < 0) return;
    tween.start ??= startValues(tween);
    const part = tween.duration > 0 ? Math.min(tween.elapsed / tween.duration, 1) : 1;
    const progress = part === 1 ? 1 : tween.ease(part);
    for (const key in tween.goal) {
      const start = tween.start[key];
      tween.target[key] = start + (tween.goal[key] - start) * progress;
    }
    if (part < 1) return;
    this.#end(tween);
    tween.done?.();
  }
}

function startValues(tween: Tween): Record<string, number> {
  const start: Record<string, number> = {};
  for (const key in tween.goal) start[key] = tween.target[key];
  return start;
}

export const tweens = new Tweens();
