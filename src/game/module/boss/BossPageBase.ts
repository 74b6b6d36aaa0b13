import { type Node, Script } from '@/engine';

/** A page of the boss window. It is filled when it is first shown, and then keeps itself up to date. */
export abstract class BossPageBase extends Script {
  #isFilled = false;

  protected abstract fill(): void;

  /** The button of a cell. */
  abstract getGuideNode(cell: number): Node | undefined;

  updateView(): void {
    if (!this.#isFilled) this.fill();
    this.#isFilled = true;
  }
}
