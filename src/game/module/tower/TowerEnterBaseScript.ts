import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, node, Script } from '@/engine';
import type { TowerServiceBase } from '@/services/tower/TowerServiceBase';
import { MaterialListScript } from '../material/MaterialListScript';

/** The entrance of one tower in the tower window. */
export class TowerEnterBaseScript extends Script {
  labelPower = node(Label);
  rewards = node(MaterialListScript);

  /** Called when the window changes to this tower. */
  refreshView(): void {}

  protected followPower(tower: TowerServiceBase, event: string): void {
    this.listen(tower, event, () => {
      this.labelPower.text = NumberUtil.num2Str(tower.power);
    });
  }
}
