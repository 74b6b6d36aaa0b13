import { clock, FrameStage } from '../clock';

/** So long a finger may be on its way to what the player has seen before. */
export const AIMING_MS = 500;

/** All that the player first sees at once. */
export interface Picture {
  /** When he first saw it; infinite before. */
  seenAt: number;
}

const newPicture = (): Picture => ({ seenAt: Number.POSITIVE_INFINITY });

/** Knows when the player first sees what has come: after the frame that draws it, and a slow device takes several for that. */
class Sight {
  /** The screen keeps an older picture until the next one is ready. */
  isBehind = false;
  /** The one with all that comes now. */
  next = newPicture();
  #drawn = newPicture();

  constructor() {
    clock.own(FrameStage.Sight, () => this.#advance());
  }

  #advance(): void {
    if (this.isBehind) return;
    this.#drawn.seenAt = clock.real;
    this.#drawn = this.next;
    this.next = newPicture();
  }
}

export const sight = new Sight();
