import { Box, type Node, taps } from '@/engine';

/** The mask behind a masked window; it knows whose it is. */
export class LayerViewBox extends Box {
  #target?: Node;
  #kind = '';

  setTargetView(view: Node): void {
    // Who taps one popup away means the next of its kind too, but no other window.
    if (view.name !== this.#kind) taps.forget(this);
    this.#kind = view.name;
    this.#target = view;
  }

  getTargetView(): Node | undefined {
    return this.#target;
  }

  dispose(): void {
    this.#target = undefined;
  }
}
