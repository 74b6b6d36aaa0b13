import { CustomListEvents } from '@/core/events/CustomListEvents';
import { type Image, Script, timers } from '@/engine';

/** Makes a picture or button a switch with two looks: a tick box by itself, a tab in a `CustomRadioGroup`. */
export class CustomRadio extends Script {
  declare node: Image;

  /** The picture while it is not selected; by default the one its description gives it. */
  skinNomal = '';
  skinSelect = '';
  /** In a group, a click never takes the selection away. */
  inGroup = false;

  #selected = false;

  get selected(): boolean {
    return this.#selected;
  }
  set selected(selected: boolean) {
    if (selected === this.#selected) return;
    this.#selected = selected;
    timers.later(this, this.#redraw);
    this.node.send(CustomListEvents.CustomSelectChange, this);
  }

  override onAwake(): void {
    if (this.inGroup) this.onClick(this.node, this.#toggle);
    else this.onFirstClick(this.node, this.#toggle);
    this.#redraw();
  }

  protected draw(): void {
    const skin = this.#selected ? this.skinSelect : this.skinNomal;
    if (skin) this.node.skin = skin;
  }

  #redraw(): void {
    // Here and not on waking: a window that waits for the server picks its tab frames earlier.
    this.skinNomal ||= this.node.skin;
    this.draw();
  }

  #toggle(): void {
    this.selected = this.inGroup || !this.#selected;
  }
}
