import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { EquipChoice } from './Wearer';

const ROW_STEP = 140;
const ROWS_IN_SIGHT = { least: 2, most: 6 };

/** A window that lists pieces or jewels to put on, and is no higher than they need. */
export abstract class ChangeListBase<Args extends object, Choice = EquipChoice> extends ViewScriptBase<Args> {
  list = node(CustomListScript<Choice>);

  protected abstract choices(): Choice[];

  override onEnable(): void {
    const choices = this.choices();
    const spareRows = ROWS_IN_SIGHT.most - Math.max(choices.length, ROWS_IN_SIGHT.least);
    this.node.height -= Math.max(0, spareRows) * ROW_STEP;
    this.list.setParam(choices);
  }
}
