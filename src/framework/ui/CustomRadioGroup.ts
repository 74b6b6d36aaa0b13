import { CustomListEvents } from '@/core/events/CustomListEvents';
import { Script } from '@/engine';
import { CustomRadio } from './CustomRadio';

type ChangeHandler = (index: number, radio: CustomRadio) => void;

/** Stands on a box of radios and keeps one of them selected: a tab bar. */
export class CustomRadioGroup extends Script {
  #handler: ChangeHandler | undefined;

  /** `handler` runs whenever another radio is selected, by a click or by code, until the group is disabled. */
  onChange(handler: ChangeHandler): void {
    this.#handler = handler;
  }

  changeSelected(index: number, selected = true): void {
    // A window picks its first tab before the group has woken.
    this.#joinRadios();
    const radio = this.getAllRadios()[index];
    if (radio) radio.selected = selected;
  }

  getSelectedIndex(): number | undefined {
    const index = this.getAllRadios().findIndex(radio => radio.selected);
    return index < 0 ? undefined : index;
  }

  getAllRadios(): CustomRadio[] {
    return this.node.nodes.flatMap(child => child.getComponent(CustomRadio) ?? []);
  }

  override onAwake(): void {
    this.#joinRadios();
  }

  override onDisable(): void {
    this.#handler = undefined;
  }

  #joinRadios(): void {
    for (const radio of this.getAllRadios()) {
      radio.inGroup = true;
      this.listen<CustomRadio>(radio.node, CustomListEvents.CustomSelectChange, this.#onRadioChange);
    }
  }

  #onRadioChange({ data: radio }: { data: CustomRadio }): void {
    if (!radio.selected) return;
    const radios = this.getAllRadios();
    for (const other of radios) {
      if (other !== radio) other.selected = false;
    }
    this.#handler?.(radios.indexOf(radio), radio);
  }
}
