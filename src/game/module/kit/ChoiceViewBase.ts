import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, optional, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/** A window in which the player ticks some entries of a list and confirms them. Its `onEnable` calls `offer`. */
export abstract class ChoiceViewBase<Entry, Args extends object = object> extends ViewScriptBase<Args> {
  candidates = node(CustomListScript<Entry>);
  /** Where it counts, it also tells why no more can be ticked. */
  labelCount = optional(Label);
  btnOk = node(Node);

  /** Hands the choice to whoever asked, and closes the window. */
  protected abstract confirm(): void;

  /** Runs when the player taps an entry to add it. */
  protected onPick(_index: number): void {}

  override onAwake(): void {
    this.onClick(this.btnOk, this.confirm);
  }

  /** Without `most`, any number can be ticked. */
  protected offer(
    entries: readonly Entry[],
    isChosen: (entry: Entry, index: number) => boolean = () => false,
    most = 0,
  ): void {
    this.candidates.setParam(entries);
    this.candidates.setSelectMax(most);
    this.candidates.setSelectHandler(index => this.#tap(index));
    for (const [index, entry] of entries.entries())
      if (isChosen(entry, index)) this.candidates.selectItem(index, false);
    this.#count();
  }

  protected countText(chosen: number): string {
    return `${chosen}/${this.candidates.selectMax}`;
  }

  /** Runs before the list toggles the cell. */
  #tap(index: number): void {
    const chosen = this.candidates.getSelectedIndexs();
    timers.later(this, this.#count);
    if (chosen.includes(index) || !this.candidates.getItemListScriptByIndex(index)?.selectEnabled) return;
    if (this.labelCount && chosen.length === this.candidates.selectMax)
      Tips.shared.showTips(LANG('common.morethan'));
    this.onPick(index);
  }

  #count(): void {
    if (this.labelCount) this.labelCount.text = this.countText(this.candidates.getSelectedIndexs().length);
  }
}
