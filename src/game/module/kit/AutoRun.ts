export interface AutoRunHost {
  /** Takes one step. No other follows where it came to nothing. */
  step(): Promise<unknown>;
  /** Draws the button. */
  onChange(isRunning: boolean): void;
}

/** Repeats a paid step, each after the answer to the last, until one comes to nothing or somebody calls `stop`. */
export class AutoRun {
  /** A run of its own for each start, so that one which was stopped stays so. */
  #run: object | undefined;

  constructor(private readonly host: AutoRunHost) {}

  /** The button then stops it, so the guide doesn't point there. */
  get isRunning(): boolean {
    return this.#run !== undefined;
  }

  /** For `onFirstClick` of the button. */
  toggle(): void {
    if (this.isRunning) this.stop();
    else void this.start();
  }

  async start(): Promise<void> {
    const run = {};
    this.#run = run;
    this.host.onChange(true);
    while (this.#run === run) {
      const isOver = !(await this.host.step());
      if (isOver && this.#run === run) this.stop();
    }
  }

  stop(): void {
    if (!this.#run) return;
    this.#run = undefined;
    this.host.onChange(false);
  }
}
