/*
 * Walks through the attacks of a round by an index that is kept in static state, so one round
 * plays at a time. Each attack gets tryDoNest as its callback, and when the list is used up the
 * driver is asked for the next round.
 */
import { timers } from '@/engine';
import type { msgBattle } from '@/generated/messages';
import type { BattleElements } from '../runtime/BattleElementRuntime';
import { AttackHandler } from './AttackHandler';
import { BattleRunHandler } from './BattleRunHandler';

interface Driver {
  tryDoNest(): void;
}

/** Plays the attacks of one round, one after the other, and then hands back to the driver. */
export class RoundHandler {
  static #playing:
    | { driver: Driver; round: msgBattle.Round; elements: BattleElements; attackIndex: number }
    | undefined;

  static handler(driver: Driver, round: msgBattle.Round, elements: BattleElements): void {
    RoundHandler.#playing = { driver, round, elements, attackIndex: -1 };
    BattleRunHandler.handler(round.propertys, elements);
    RoundHandler.tryDoNest();
  }

  static tryDoNest(): void {
    // Called without a receiver as a callback, so it names the class instead of `this`.
    timers.later(RoundHandler, RoundHandler.doNestAttack);
  }

  static doNestAttack(): void {
    const playing = RoundHandler.#playing;
    if (!playing) return;
    playing.attackIndex += 1;
    // An index past the end gives undefined, so a round without attacks goes straight back to the
    // driver.
    const attack = playing.round.attacks[playing.attackIndex];
    if (attack) AttackHandler.handler(attack, playing.elements, RoundHandler.tryDoNest);
    else playing.driver.tryDoNest();
  }

  static clear(): void {
    timers.clearAll(RoundHandler);
    RoundHandler.#playing = undefined;
  }
}
