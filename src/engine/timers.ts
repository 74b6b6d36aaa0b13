import { clock, FrameStage } from './clock';
import { guarded } from './guarded';
import { isDestroyed } from './isDestroyed';

// biome-ignore lint/suspicious/noExplicitAny: a timer takes any function; its arguments are checked where it is set
type Callback = (...args: any[]) => void;

interface Task {
  owner: object;
  run: Callback;
  args: unknown[];
  /** Frames or milliseconds from one run to the next. */
  interval: number;
  due: number;
  byFrame: boolean;
  repeats: boolean;
  ended: boolean;
}

/** Calls for the end of the frame may ask for further ones, but an endless chain of them must not hang it. */
const MOST_ROUNDS = 8;

/**
 * Delayed and repeated calls, keyed by owner and function: setting one again replaces the pending one.
 * They read the game clock and end with `clearAll(owner)`, which nodes and scripts call when they are destroyed;
 * what a late answer sets for one of those afterwards is ignored.
 */
class Timers {
  readonly #byOwner = new Map<object, Map<Callback, Task>>();
  /** Registration order, so that equal due times run in the order they were set. */
  #tasks: Task[] = [];
  readonly #later = new Map<object, Map<Callback, unknown[]>>();

  constructor() {
    clock.own(FrameStage.Timers, () => this.#runDue());
    clock.own(FrameStage.Later, () => this.#runLater());
  }

  /** Calls `run` once, after `ms` milliseconds. */
  once<A extends unknown[]>(owner: object, ms: number, run: (...args: A) => void, ...args: A): void {
    this.#set({ owner, run, args, interval: ms, byFrame: false, repeats: false });
  }

  /** Calls `run` every `ms` milliseconds; the first time after one interval. */
  every<A extends unknown[]>(owner: object, ms: number, run: (...args: A) => void, ...args: A): void {
    this.#set({ owner, run, args, interval: ms, byFrame: false, repeats: true });
  }

  /** Calls `run` once, after `frames` frames. */
  afterFrames<A extends unknown[]>(
    owner: object,
    frames: number,
    run: (...args: A) => void,
    ...args: A
  ): void {
    this.#set({ owner, run, args, interval: frames, byFrame: true, repeats: false });
  }

  /** Calls `run` on every n-th frame; the first time after n frames. */
  everyFrames<A extends unknown[]>(
    owner: object,
    frames: number,
    run: (...args: A) => void,
    ...args: A
  ): void {
    this.#set({ owner, run, args, interval: frames, byFrame: true, repeats: true });
  }

  /** Calls `run` once at the end of this frame, however often it is asked for; the last arguments count. */
  later<A extends unknown[]>(owner: object, run: (...args: A) => void, ...args: A): void {
    if (isDestroyed(owner)) return;
    const calls = this.#later.get(owner) ?? new Map<Callback, unknown[]>();
    calls.set(run, args);
    this.#later.set(owner, calls);
  }

  clear(owner: object, run: Callback): void {
    take(this.#later, owner, run);
    this.#endTask(owner, run);
  }

  clearAll(owner: object): void {
    this.#later.delete(owner);
    for (const task of this.#byOwner.get(owner)?.values() ?? []) task.ended = true;
    this.#byOwner.delete(owner);
  }

  /** How many calls are pending: what a closed window must not leave behind. */
  get pending(): number {
    let count = 0;
    for (const tasks of this.#byOwner.values()) count += tasks.size;
    for (const calls of this.#later.values()) count += calls.size;
    return count;
  }

  #set(wanted: Omit<Task, 'due' | 'ended'>): void {
    const { owner, run, interval, byFrame } = wanted;
    if (isDestroyed(owner)) return;
    this.#endTask(owner, run);
    const task: Task = { ...wanted, due: (byFrame ? clock.frame : clock.now) + interval, ended: false };
    const tasks = this.#byOwner.get(owner) ?? new Map<Callback, Task>();
    tasks.set(run, task);
    this.#byOwner.set(owner, tasks);
    this.#tasks.push(task);
  }

  #endTask(owner: object, run: Callback): void {
    const task = take(this.#byOwner, owner, run);
    if (task) task.ended = true;
  }

  #runDue(): void {
    const tasks = this.#tasks;
    this.#tasks = [];
    for (const task of tasks) {
      if (!task.ended) this.#runIfDue(task);
    }
    const kept = tasks.filter(task => !task.ended);
    this.#tasks = kept.concat(this.#tasks);
  }

  #runIfDue(task: Task): void {
    const now = task.byFrame ? clock.frame : clock.now;
    // Sums of frame lengths miss a round interval by a hair.
    if (now < task.due - 1e-6) return;
    if (task.repeats) task.due = Math.max(task.due + task.interval, now);
    else this.#endTask(task.owner, task.run);
    this.#call(task.owner, task.run, task.args);
  }

  /** What these calls ask for is done before the frame is drawn too; one that has had its turn waits for the next. */
  #runLater(): void {
    const served = new Map<object, Set<Callback>>();
    for (let round = 0; round < MOST_ROUNDS && this.#later.size > 0; round++) {
      const waiting = [...this.#later].flatMap(([owner, calls]) =>
        [...calls.keys()].map(run => ({ owner, run })),
      );
      for (const { owner, run } of waiting) {
        const args = !served.get(owner)?.has(run) && take(this.#later, owner, run);
        if (!args) continue;
        served.set(owner, (served.get(owner) ?? new Set<Callback>()).add(run));
        this.#call(owner, run, args);
      }
    }
  }

  #call(owner: object, run: Callback, args: unknown[]): void {
    guarded(() => run.apply(owner, args));
  }
}

/** Takes an entry out; an owner without any is forgotten. */
function take<T>(entries: Map<object, Map<Callback, T>>, owner: object, run: Callback): T | undefined {
  const own = entries.get(owner);
  const entry = own?.get(run);
  own?.delete(run);
  if (own?.size === 0) entries.delete(owner);
  return entry;
}

export const timers = new Timers();
