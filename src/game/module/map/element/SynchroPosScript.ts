import type { Point } from '@/core/util/MathUtil';
import { Node, nodes, Script } from '@/engine';

/** Keeps nodes that stand in other containers at the position of its own node. */
export class SynchroPosScript extends Script {
  nodes = nodes(Node);

  readonly #offsets: (Point | undefined)[] = [];
  #x = 0;
  #y = 0;

  /** Places them at once: waiting for the next frame would show them at the origin in this one. */
  initScript(): void {
    this.#place();
  }

  initNodeOffsetXY(index: number, offset: Point): void {
    this.#offsets[index] = offset;
    this.#place();
  }

  override onUpdate(): void {
    if (this.node.x !== this.#x || this.node.y !== this.#y) this.#place();
  }

  #place(): void {
    this.#x = this.node.x;
    this.#y = this.node.y;
    for (let index = 0; index < this.nodes.length; index++) {
      const offset = this.#offsets[index];
      this.nodes[index].position.set(this.#x + (offset?.x ?? 0), this.#y + (offset?.y ?? 0));
    }
  }
}
