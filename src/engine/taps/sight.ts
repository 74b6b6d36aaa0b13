import { clock, FrameStage } from '../clock';

/** Knows when the player first sees what has come: after the frame that draws it, and a slow device takes several for that. */
class Sight {
  /** The screen keeps an older picture until the next one is ready. */
  isBehind = false;
  #coming: (() => void)[] = [];
  #drawn: (() => void)[] = [];

  constructor() {
    clock.own(FrameStage.Sight, () => this.#advance());
  }

  /** Calls back once he sees all that is there now. */
  whenSeen(run: () => void): void {
    this.#coming.push(run);
  }

  #advance(): void {
    if (this.isBehind) return;
    const seen = this.#drawn;
    this.#drawn = this.#coming;
    this.#coming = [];
    for (const run of seen) run();
  }
}

export const sight = new Sight();
