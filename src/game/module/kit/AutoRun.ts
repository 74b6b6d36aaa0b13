export interface AutoRunHost {
  /** Sends one request, or stops the run where it can't be paid. */
  step(): void;
  /** Draws the button. */
  onChange(isRunning: boolean): void;
}

/**
 * Repeats a paid step, one request for each reply. Its page calls `next` after a reply, and `stop` on a shortage, a
 * failed request, another seat and closing.
 */
export class AutoRun {
  #isRunning = false;

  constructor(private readonly host: AutoRunHost) {}

  get isRunning(): boolean {
    return this.#isRunning;
  }

  /** What a press on the button does. */
  toggle(): void {
    this.#set(!this.#isRunning);
    this.next();
  }

  next(): void {
    if (this.#isRunning) this.host.step();
  }

  stop(): void {
    if (this.#isRunning) this.#set(false);
  }

  #set(isRunning: boolean): void {
    this.#isRunning = isRunning;
    this.host.onChange(isRunning);
  }
}
