/*
 * Counts a number from the old power to the new one, a step each frame, then calls back once.
 */
import { Digits, node, Script, timers } from '@/engine';

const GAIN = { skin: 'atlas/font/font_09.png', sheet: '+0123456789' };
const LOSS = { skin: 'atlas/font/font_10.png', sheet: '-0123456789' };

/** The player's power counting towards its new value, with the difference beside it. */
export class TipsPowerChangeScript extends Script {
  fontClipPower = node(Digits);
  fontClipChange = node(Digits);

  #current = 0;

  playPowerNum(oldPower: number, newPower: number, done: () => void): void {
    // Whole steps would circle a fraction for ever.
    const goal = Math.round(newPower);
    this.#current = Math.round(oldPower);
    const change = goal - this.#current;
    Object.assign(this.fontClipChange, change > 0 ? GAIN : LOSS);
    // A loss brings its own minus sign from String; only a gain needs its plus added.
    this.fontClipChange.value = change > 0 ? `+${change}` : String(change);
    this.fontClipPower.value = String(this.#current);
    timers.everyFrames(this, 1, this.#count, goal, done);
  }

  /**
   * Disabling midway drops the count, and done is then not called.
   */
  override onDisable(): void {
    timers.clearAll(this);
  }

  #count(goal: number, done: () => void): void {
    const left = goal - this.#current;
    // Each step covers three tenths of the rest, rounded up, so it is at least 1 and can't
    // overshoot: 0 to 10 runs 3, 6, 8, 9, 10.
    this.#current += Math.sign(left) * Math.ceil((Math.abs(left) * 3) / 10);
    this.fontClipPower.value = String(this.#current);
    if (this.#current !== goal) return;
    timers.clearAll(this);
    done();
  }
}
