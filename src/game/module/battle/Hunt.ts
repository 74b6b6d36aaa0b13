import { type Script, timers } from '@/engine';
import { mainScreen } from '@/game/view/mainScreen';
import { REST_MS } from './FightMapBase';

/** The role of a player who has it hunt by itself: it stands, walks up to a foe, rests before the next, or lies dead. */
export class Hunt {
  #state: 'standing' | 'walking' | 'resting' | 'dead' = 'standing';

  constructor(
    private readonly screen: Script,
    /** Sets out for the next foe. */
    private readonly seek: () => void,
    private readonly onRested: () => void,
  ) {}

  goOn(): void {
    const map = mainScreen()?.mapScene;
    if (this.#state === 'resting' || !map?.isWakeUp() || map.getMainPlayer()?.isElementMove()) return;
    this.#state = 'walking';
    this.seek();
  }

  /** Only its own walk is stopped: the player may stroll while the hunt is held. */
  halt(): void {
    if (this.#state !== 'walking') return;
    this.#state = 'standing';
    mainScreen()?.mapScene?.stopAutoFindNpc();
  }

  rest(ms = REST_MS.usual): void {
    this.halt();
    this.#state = 'resting';
    timers.once(this.screen, ms, this.#endRest);
  }

  die(): void {
    this.halt();
    this.#state = 'dead';
    timers.clear(this.screen, this.#endRest);
  }

  /** He may still turn back before the next fight. */
  rise(): void {
    if (this.#state === 'dead') this.rest();
  }

  readonly #endRest = () => {
    this.#state = 'standing';
    this.onRested();
  };
}
