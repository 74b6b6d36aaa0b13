import { Node, node, type Panel, Script, taps } from '@/engine';
import { CustomListUtil, type ListMeasures } from './CustomListUtil';

/** The scroll panel of a list and the measures of its slots; of the data it knows only the count. */
export abstract class ListPanelBase extends Script implements ListMeasures {
  /** By default the node this script stands on. */
  listPanel: Panel | undefined;
  containerBox = node(Node);

  // The measures are read once, when the list is first used.
  direction = 'vertical';
  /** Columns of a vertical grid. */
  rowNum = 1;
  itemWidth = 0;
  itemHeight = 0;
  spacingX = 10;
  spacingY = 10;
  top = 0;
  buttom = 0;
  left = 0;
  right = 0;
  rollRatio = 0.6;

  #measured: CustomListUtil | undefined;
  #barChangeHandler: (() => void) | undefined;
  #lastScrollBarValue = 0;

  protected abstract get count(): number;
  abstract refreshView(): void;

  getList(): Panel {
    return this.listPanel ?? (this.node as Panel);
  }

  get slots(): CustomListUtil {
    if (this.#measured) return this.#measured;
    this.#measured = new CustomListUtil(this);
    const panel = this.getList();
    panel.axis = this.#measured.horizontal ? 'horizontal' : 'vertical';
    panel.rollRatio = this.rollRatio;
    panel.wheel = false;
    return this.#measured;
  }

  /** The place of the content that lies at the panel's near edge. */
  protected get windowStart(): number {
    return this.getList().value - (this.slots.horizontal ? this.containerBox.x : this.containerBox.y);
  }

  protected get panelLength(): number {
    return this.slots.horizontal ? this.getList().width : this.getList().height;
  }

  protected isInWindow(index: number): boolean {
    return this.slots.isInWindow(index, this.windowStart, this.panelLength);
  }

  sizeContent(): void {
    const length = this.slots.contentLength(this.count);
    if (this.slots.horizontal) this.containerBox.width = length;
    else this.containerBox.height = length;
    // A content that shrank is scrolled back now, before items are placed for where it stood.
    if (this.getList().value !== 0) this.getList().layOut();
  }

  /** `handler` runs after every refresh that scrolling caused. */
  setBarChangeHandler(handler: () => void): void {
    this.#barChangeHandler = handler;
  }

  override onUpdate(): void {
    const { value } = this.getList();
    if (value === this.#lastScrollBarValue) return;
    this.#lastScrollBarValue = value;
    taps.scrolled(() => this.refreshView());
    this.#barChangeHandler?.();
  }

  scrollToItem(index: number): void {
    this.scrollToItemMiddle(index, 0);
  }

  /** Scrolls to an item, keeping so many slots in view before it. */
  scrollToItemMiddle(index: number, slotsBefore: number): void {
    const { count } = this;
    if (count === 0) return;
    const length = this.slots.contentLength(count);
    const wanted = ((Math.min(Math.max(index, 0), count - 1) - slotsBefore) / count) * length;
    const target = Math.max(Math.min(wanted, length - this.panelLength), 0);
    if (this.slots.horizontal) this.getList().scrollTo(target, 0);
    else this.getList().scrollTo(0, target);
    this.refreshView();
  }
}
