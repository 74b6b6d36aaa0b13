import { Box, type Node } from '@/engine';

/** The mask behind a masked window; it knows whose it is. */
export class LayerViewBox extends Box {
  #target?: Node;

  setTargetView(view: Node): void {
    this.#target = view;
  }

  getTargetView(): Node | undefined {
    return this.#target;
  }

  dispose(): void {
    this.#target = undefined;
  }
}
