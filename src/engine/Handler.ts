// biome-ignore lint/suspicious/noExplicitAny: a handler wraps any function; callers type theirs
type Callback = (...args: any[]) => any;

/** A function with its owner and leading arguments, handed to others to call back: once, or as often as they like. */
export class Handler {
  #owner: unknown;
  #run: Callback | undefined;
  readonly #args: unknown[];
  readonly #once: boolean;

  private constructor(owner: unknown, run: Callback, args: unknown[], once: boolean) {
    this.#owner = owner;
    this.#run = run;
    this.#args = args;
    this.#once = once;
  }

  /** A handler that works for one call. */
  static once(owner: unknown, run: Callback, ...args: unknown[]): Handler {
    return new Handler(owner, run, args, true);
  }

  /** A handler that works until it is discarded. */
  static lasting(owner: unknown, run: Callback, ...args: unknown[]): Handler {
    return new Handler(owner, run, args, false);
  }

  get owner(): unknown {
    return this.#owner;
  }

  /** Calls the function with the fixed arguments followed by `args`. */
  run(...args: unknown[]): unknown {
    const run = this.#run;
    const owner = this.#owner;
    if (!run) return undefined;
    if (this.#once) this.discard();
    return run.apply(owner, [...this.#args, ...args]);
  }

  /** Drops the function unrun. */
  discard(): void {
    this.#run = undefined;
    this.#owner = undefined;
  }
}

/** Where a callback is taken, a plain function serves as well. */
export type Callable = Handler | Callback;

export function call(callback: Callable | undefined | null, ...args: unknown[]): unknown {
  if (!callback) return undefined;
  return callback instanceof Handler ? callback.run(...args) : callback(...args);
}
