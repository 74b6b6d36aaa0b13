import { Label, Node, node, optional, Script, tweens } from '@/engine';

/** Room that the words keep from the screen's sides. */
const MARGIN = 8;

/** An arrow with a few words beside it. Its node stands on the point that is meant. */
export class GuideArrawTipsScript extends Script {
  imageTips = node(Node);
  labelDes = node(Label);
  /** The bubble's own arrow, which moves while the bubble stays. */
  imageArraw = optional(Node);

  #home: { tips: number; arrow: number } | undefined;

  setGuideDes(text: string): void {
    this.labelDes.text = text;
  }

  /** Moves the words aside where they would leave a screen whose sides lie so far from the point. */
  keepWithin(left: number, right: number): void {
    this.#home ??= { tips: this.imageTips.x, arrow: this.imageArraw?.x ?? 0 };
    const x = Math.max(left + MARGIN, Math.min(this.#home.tips, right - MARGIN - this.imageTips.width));
    this.imageTips.x = x;
    if (this.imageArraw) this.imageArraw.x = this.#home.arrow + this.#home.tips - x;
  }

  clear(): void {
    if (this.imageArraw) tweens.clear(this.imageArraw);
  }
}
