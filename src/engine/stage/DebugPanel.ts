/*
 * Every 200 ms a timer asks which node lies at the pointer, lists its path, measures and scripts
 * in the readout, and lays a translucent box over its bounds.
 */
import type { Container } from 'pixi.js';
import { Node } from '../Node';
import { pointer } from '../pointer';
import { timers } from '../timers';
import { Box } from '../widgets/Box';
import { Readout } from './Readout';

/** Tells which node a touch would reach, where it lies and which scripts it has. */
export class DebugPanel extends Readout {
  /**
   * Index 0 puts it beneath the label, which the base class has already added.
   */
  readonly #mark = this.addChildAt(new Box(), 0);

  constructor() {
    super();
    this.touch = 'none';
    this.left = 0;
    this.bottom = 0;
    this.#mark.fill = '#00c8ff50';
    timers.every(this, 200, this.#inspect);
  }

  #inspect(): void {
    const { x, y } = pointer.position;
    const node = pointer.nodeAt(x, y);
    const lines = [`Pointer ${Math.round(x)}, ${Math.round(y)}`];
    this.#mark.visible = node instanceof Node;
    if (node instanceof Node) {
      const measures = [node.x, node.y, node.width, node.height].map(Math.round);
      lines.push(pathOf(node), measures.join(', '), ...node.scripts.map(script => script.constructor.name));
      const bounds = node.getBounds();
      // The bounds are global, but the mark is a child of this panel, so their corner must be
      // converted.
      this.#mark.position.copyFrom(this.toLocal(bounds));
      this.#mark.setSize(bounds.width, bounds.height);
    }
    this.show(lines);
  }
}

function pathOf(node: Container): string {
  const name = node.label || node.constructor.name;
  // Recursion puts the root first, as in "Stage/Scene/Box".
  return node.parent ? `${pathOf(node.parent)}/${name}` : name;
}
