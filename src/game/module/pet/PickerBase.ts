import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/** A column of pets or cores. The row that is picked closes it and tells the pet service. */
export abstract class PickerBase<Args extends object> extends ViewScriptBase<Args> {
  candidates = node(CustomListScript<number>);
  btnBack = node(Node);

  protected abstract get entries(): readonly number[];

  override onAwake(): void {
    this.onClick(this.btnBack, this.close);
  }

  override onEnable(): void {
    this.candidates.setParam(this.entries);
  }
}
