/*
 * Lays pooled cells side by side in an inner box and scales that box to fit the node's own size.
 * The cells of the last list go back to the pool before a new one is laid out, and also on
 * disabling.
 */
import { Node, node, prefab, Script } from '@/engine';
import type { BossDrop } from '@/services/boss/BossUtil';
import { PooledNodes } from '../material/PooledNodes';
import { BossRewardItem } from './BossRewardItem';

const CELL = 96;
const GAP = 12;

/** A row of drops as high as its box, which shrinks where they would not fit. */
export class BossDropsScript extends Script {
  boxCells = node(Node);
  cellPrefab = prefab();
  isCentred = false;

  readonly #cells = new PooledNodes(BossRewardItem);

  show(drops: readonly BossDrop[]): void {
    this.#cells.giveBack();
    drops.forEach((drop, index) => {
      const cell = this.#cells.take(this.cellPrefab.path, this.cellPrefab);
      cell.node.position.set(index * (CELL + GAP), 0);
      this.boxCells.addChild(cell.node);
      cell.setParam(drop);
    });
    const { width, height } = this.node;
    // Three cells take 3 * 108 - 12 = 312. An empty list counts as one cell, since its own -12
    // would turn the scale negative.
    const length = Math.max(CELL, drops.length * (CELL + GAP) - GAP);
    const scale = Math.min(height / CELL, width / length);
    this.boxCells.scale.set(scale);
    this.boxCells.position.set(
      this.isCentred ? (width - length * scale) / 2 : 0,
      (height - CELL * scale) / 2,
    );
  }

  override onDisable(): void {
    this.#cells.giveBack();
  }
}
