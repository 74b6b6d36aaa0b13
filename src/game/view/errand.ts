import { taps } from '@/engine';
import { mainScreen } from './mainScreen';

/** Whom the player has sent his role to, on this map or on one that is still to come. */
class Errand {
  /** What he has turned to on the way, each until he is back from it; none while his role is on no errand. */
  #looks: Set<Promise<unknown>> | undefined;

  get isOn(): boolean {
    return this.#looks !== undefined;
  }

  /**
   * The role sets out, or goes on where a jump has led it; whoever sends it anew ends the last errand first. For what
   * waits on the way, the answer tells whether he still wants to get there.
   */
  begin(): () => boolean {
    const looks = this.#looks ?? new Set();
    this.#looks = looks;
    const isWanted = () => looks === this.#looks;
    // The window that sends him off is gone by the next tap, which would call him back.
    taps.stretchBurst(isWanted);
    return isWanted;
  }

  /** He wants something else of his role. */
  end(): void {
    this.#looks = undefined;
    mainScreen()?.mapScene?.clearClickTarget();
  }

  /** He looks at something else meanwhile, until the promise is kept. */
  lookAt(elsewhere: Promise<unknown>): void {
    const looks = this.#looks;
    looks?.add(elsewhere);
    void elsewhere.then(() => looks?.delete(elsewhere));
  }

  /** The role is there and its errand over. The answer is no where he still looks at something else: nothing covers that. */
  arrive(): boolean {
    const isBack = !this.#looks?.size;
    this.#looks = undefined;
    return isBack;
  }
}

export const errand = new Errand();
