import type { DrawerSize } from '@/core/events/CustomListEvents';
import { Node, node, optional, timers } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

/** By then the list has made room. */
const OPEN_DELAY_MS = 300;
const CLOSED_ARROW = -90;

/** A row of a single-choice list with a drawer under it, of which one is open. Its window has the list make the room. */
export abstract class DrawerItemBase<Data> extends ListItemBase<Data> {
  /** A tap on it opens and closes the drawer. */
  handle = node(Node);
  boxDrawer = node(Node);
  imageArrow = optional(Node);

  override readonly isSwitch = true;
  #isOpen = false;

  protected abstract askForRoom(room: DrawerSize): void;

  override getTouchNode(): Node {
    return this.handle;
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    if (isSelected) timers.later(this, this.#toggle);
    else this.recoverItemSize();
  }

  override recoverItemSize(): void {
    timers.clear(this, this.#toggle);
    timers.clear(this, this.#draw);
    this.#isOpen = false;
    this.#draw();
  }

  override recover(): void {
    super.recover();
    this.recoverItemSize();
  }

  #toggle(): void {
    const { y, height } = this.boxDrawer;
    const size = this.#isOpen ? 0 : y + height - this.node.height;
    this.recoverItemSize();
    this.askForRoom({ index: this.itemIndex, size });
    this.#isOpen = size > 0;
    timers.once(this, OPEN_DELAY_MS, this.#draw);
  }

  #draw(): void {
    this.boxDrawer.visible = this.#isOpen;
    if (this.imageArrow) this.imageArrow.angle = this.#isOpen ? 0 : CLOSED_ARROW;
  }
}
