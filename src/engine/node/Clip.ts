import { type Container, type Effect, Graphics, GraphicsContext, Matrix } from 'pixi.js';

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

let unitSquare: GraphicsContext | undefined;

function square(): GraphicsContext {
  if (!unitSquare) {
    unitSquare = new GraphicsContext().rect(0, 0, 1, 1).fill(0xffffff);
    // Unbatched, it asks for its transform each time it is drawn.
    unitSquare.batchMode = 'no-batch';
    unitSquare.autoGarbageCollect = false;
  }
  return unitSquare;
}

/** Cuts a node's drawing to a rectangle. The stencil stays outside the tree, so the node's children are its own. */
export class Clip implements Effect {
  readonly pipe = 'stencilMask';
  readonly priority = 0;
  readonly mask = new Graphics({ context: square(), autoGarbageCollect: false });

  constructor(owner: Container, area: () => Area) {
    const transform = new Matrix();
    Object.defineProperty(this.mask, 'groupTransform', {
      get() {
        const { x, y, width, height } = area();
        return transform.set(width, 0, 0, height, x, y).prepend(owner.groupTransform);
      },
    });
  }

  destroy(): void {
    this.mask.destroy({ context: false });
  }
}
