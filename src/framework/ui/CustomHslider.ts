/*
 * Keeps a value and the knob's place on the track in agreement, both ways. A value that is set is
 * clamped and turned into a distance along `imgBg`; a drag turns the pointer's distance into a
 * value. The press is heard on the knob, but moves and the release on the global `pointer`, so a
 * drag goes on when the finger leaves the knob.
 */
import { Label, Node, node, pointer, Script } from '@/engine';

/** A whole number, chosen by dragging a knob along a track. */
export class CustomHslider extends Script {
  minvalues = 0;
  maxvalues = 0;
  valueindex = 0;
  isShowTips = true;
  imgBg = node(Node);
  imgBar = node(Node);
  imgCore = node(Node);
  imgTipsBg = node(Node);
  labelValues = node(Label);
  /** Hears every value that is set, and each new one of a drag. */
  onReport: ((value: number) => void) | undefined;

  #isDragging = false;

  override onEnable(): void {
    this.#isDragging = false;
    this.listen(this.imgCore, 'pointerdown', () => {
      this.#isDragging = true;
    });
    this.listen(pointer, 'release', () => {
      this.#isDragging = false;
    });
    this.listen(pointer, 'move', this.#drag);
    this.setValues(this.valueindex);
  }

  setValues(value: number): void {
    this.valueindex = Math.max(this.minvalues, Math.min(value, this.maxvalues));
    // The share is of `maxvalues`, whatever `minvalues` is: 5 of 10 on a track of 200 gives 100. A
    // maximum of 0 gives 0 instead of a division by zero.
    this.#draw(this.maxvalues && Math.ceil((this.valueindex / this.maxvalues) * this.imgBg.width));
    this.onReport?.(this.valueindex);
  }

  getValues(): number {
    return this.valueindex;
  }

  getMainNode(): Node {
    return this.node;
  }

  #drag(): void {
    if (!this.#isDragging) return;
    const { x, width } = this.imgBg;
    const distance = Math.max(0, Math.min(this.getMainNode().toLocal(pointer.position).x - x, width));
    const before = this.valueindex;
    // Rounds up: 41 along a track of 200 with a maximum of 10 is 2.05, hence 3. The knob stays at
    // 41.
    this.valueindex = Math.max(this.minvalues, Math.ceil((distance / width) * this.maxvalues));
    this.#draw(distance);
    if (this.valueindex !== before) this.onReport?.(this.valueindex);
  }

  #draw(distance: number): void {
    this.imgCore.x = this.imgTipsBg.x = this.imgBg.x + distance;
    this.imgBar.width = distance;
    this.imgBar.visible = distance > 0;
    this.imgTipsBg.visible = this.isShowTips;
    this.labelValues.text = this.valueindex;
  }
}
