import { mainScreen } from './mainScreen';

/** Whom the player has sent his role to, on this map or on one that is still to come. */
class Errand {
  #turns = 0;

  /** It takes the place of the last one. For what waits on the way, the answer tells whether he still wants to get there. */
  begin(): () => boolean {
    this.end();
    const turn = this.#turns;
    return () => turn === this.#turns;
  }

  /** He has turned to something else. */
  end(): void {
    this.#turns++;
    mainScreen()?.mapScene?.clearClickTarget();
  }
}

export const errand = new Errand();
