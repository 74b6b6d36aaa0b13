/*
 * Rolls one reel by moving a box with two digits upwards and swapping their values each time one
 * has passed. The digits are borrowed from a pool while the reel is enabled, so play and stop need
 * it enabled. The final digit is set at the start of a roll but shown only by stop.
 */
import { Node, node, prefab, Script, timers } from '@/engine';
import { PooledNodes } from '../../material/PooledNodes';
import { Act36NumItemScript } from './Act36NumItemScript';

const SIGN = 'act36numitem';
const PIXELS_A_FRAME = 80;
const ROLLED_DIGITS = 9;

/** One reel of the fortune draw. Two digits are enough: the one that leaves, and the one that follows it. */
export class Act36NumListScript extends Script {
  boxDigits = node(Node);
  itemPrefab = prefab();

  readonly #digits = new PooledNodes(Act36NumItemScript);
  #last = 0;
  #following = 0;

  override onEnable(): void {
    for (const place of [0, 1]) {
      const { node } = this.#digits.take(SIGN, this.itemPrefab);
      Object.assign(this.boxDigits.addChild(node), { x: 0, y: place * this.node.height });
    }
    this.stop();
  }

  /**
   * The timers go first, since #roll writes to the digits that are given back next.
   */
  override onDisable(): void {
    timers.clearAll(this);
    this.#digits.giveBack();
  }

  /** Rolls until `stop`, which leaves this digit standing. */
  play(digit: number): void {
    this.#last = digit;
    this.#digits.all[1].node.visible = true;
    timers.everyFrames(this, 1, this.#roll);
  }

  stop(): void {
    const [shown, following] = this.#digits.all;
    timers.clear(this, this.#roll);
    this.boxDigits.y = 0;
    shown.setValue(this.#last);
    following.setValue(this.#following);
    following.node.visible = false;
  }

  #roll(): void {
    this.boxDigits.y -= PIXELS_A_FRAME;
    // With a reel 100 high, the box goes from 0 to -80 and then -160, which wraps to -60. The
    // following digit moves into the upper place at that moment, so no jump is seen. One height is
    // added per frame, so the reel must be at least PIXELS_A_FRAME high.
    if (this.boxDigits.y > -this.node.height) return;
    const [shown, following] = this.#digits.all;
    this.boxDigits.y += this.node.height;
    shown.setValue(this.#following);
    this.#following = Math.floor(ROLLED_DIGITS * Math.random());
    following.setValue(this.#following);
  }
}
