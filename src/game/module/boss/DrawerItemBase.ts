import type { DrawerSize } from '@/core/events/contest/BossServiceEvents';
import { Node, node, timers } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

/** By then the list has made room. */
const OPEN_DELAY_MS = 300;
const CLOSED_ARROW = -90;

/** A row with a drawer under it, which a tap on its head opens and closes. Its page has the list make the room. */
export abstract class DrawerItemBase<Data> extends ListItemBase<Data> {
  boxHead = node(Node);
  boxDrawer = node(Node);
  imageArrow = node(Node);

  #isOpen = false;

  protected abstract askForRoom(room: DrawerSize): void;

  override getTouchNode(): Node {
    return this.boxHead;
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
    const size = this.#isOpen ? 0 : this.boxDrawer.height;
    this.recoverItemSize();
    this.askForRoom({ index: this.itemIndex, size });
    this.#isOpen = size > 0;
    timers.once(this, OPEN_DELAY_MS, this.#draw);
  }

  #draw(): void {
    this.boxDrawer.visible = this.#isOpen;
    this.imageArrow.angle = this.#isOpen ? 0 : CLOSED_ARROW;
  }
}
