/*
 * Lets the player set a count with step buttons and then use that many of a stack. Subclasses
 * supply the upper bound and the use itself. Each change of the count goes through one setter,
 * which clamps it and updates the label and the button.
 */
import { Label, Node, node, optional } from '@/engine';
import { PackageItemShowView } from './PackageItemShowView';

/** A stack that is used so many times at once. */
export abstract class CountedUseBase extends PackageItemShowView {
  subTenImage = optional(Node);
  subOneImage = node(Node);
  addOneImage = node(Node);
  addTenImage = optional(Node);
  buyNumLabel = node(Label);
  btnUse = node(Node);

  protected count = 0;

  /** How often the stack can be used. */
  protected abstract get most(): number;

  protected abstract use(count: number): Promise<unknown>;

  override onAwake(): void {
    if (this.subTenImage) this.onClick(this.subTenImage, this.step, -10);
    this.onClick(this.subOneImage, this.step, -1);
    this.onClick(this.addOneImage, this.step, 1);
    if (this.addTenImage) this.onClick(this.addTenImage, this.step, 10);
    // At zero the click does nothing; otherwise the view closes once the use has succeeded.
    this.onClick(this.btnUse, () => this.count > 0 && this.closeAfter(this.use(this.count)));
  }

  /**
   * The stack may have shrunk, so the count is clamped again: a count of 7 with 4 left becomes 4.
   */
  protected override showStack(): void {
    super.showStack();
    this.setCount(this.count);
  }

  protected step(by: number): void {
    this.setCount(this.count + by);
  }

  /**
   * With 7 usable, a step of +10 from 1 gives 7, and -10 from there gives 0, which greys the
   * button.
   */
  protected setCount(count: number): void {
    this.count = Math.max(0, Math.min(count, this.most));
    this.buyNumLabel.text = this.count;
    this.btnUse.grey = this.count === 0;
  }
}
