import type { Node } from '@/engine';

const placeOf = ({ x, y, left, right, top, bottom, centerX, centerY }: Node) => ({
  x,
  y,
  left,
  right,
  top,
  bottom,
  centerX,
  centerY,
});

/** The children of a node while they are drawn in containers that it shares with others of its kind. */
export class LentParts {
  readonly #homes: { part: Node; place: ReturnType<typeof placeOf> }[];

  constructor(private readonly owner: Node) {
    this.#homes = owner.nodes.map(part => ({ part, place: placeOf(part) }));
  }

  /** The parts stay where they are drawn, as long as the container shares the origin of the owner's parent. */
  lend(container: Node, ...parts: (Node | undefined)[]): void {
    for (const part of parts) {
      if (!part) continue;
      part.clearEdges();
      container.addChild(part);
      part.x += this.owner.x;
      part.y += this.owner.y;
    }
  }

  /** Puts every part back, in its old order and at its old place. */
  takeBack(): void {
    for (const { part, place } of this.#homes) {
      this.owner.addChild(part);
      Object.assign(part, place);
    }
  }
}
