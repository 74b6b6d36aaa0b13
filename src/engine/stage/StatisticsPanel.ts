import type { Container } from 'pixi.js';
import { loader } from '../loader/Loader';
import { timers } from '../timers';
import { tweens } from '../tweens';
import { Readout } from './Readout';

const PERIOD = 1000;

/** Tells once a second how fast the game runs and how much it holds. */
export class StatisticsPanel extends Readout {
  #frames = 0;
  #elapsed = 0;
  #busy = 0;

  /** Notes a frame that took `elapsed` milliseconds, `busy` of them for our work. */
  count(elapsed: number, busy: number): void {
    this.#frames += 1;
    this.#elapsed += elapsed;
    this.#busy += busy;
    if (this.#elapsed < PERIOD) return;
    this.show([
      `FPS ${Math.round((this.#frames * 1000) / this.#elapsed)}`,
      `CPU ${(this.#busy / this.#frames).toFixed(1)} ms`,
      `Nodes ${countNodes(this.parent ?? this)}`,
      `Timers ${timers.pending}`,
      `Tweens ${tweens.count}`,
      `Files ${loader.paths.length}`,
    ]);
    this.#frames = 0;
    this.#elapsed = 0;
    this.#busy = 0;
  }
}

function countNodes(node: Container): number {
  return node.children.reduce((sum, child) => sum + countNodes(child), 1);
}
