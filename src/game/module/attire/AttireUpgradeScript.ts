/*
 * Compares a look's present level with the next one and asks the player to confirm the step. The
 * caller passes the level and a callback; this window sends nothing itself. Weapon looks and
 * clothes share it, and `type` chooses the tables that are read.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { lookTables } from '@/services/attire/looks';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialCostScript } from '../material/MaterialCostScript';

export interface AttireUpgradeArgs {
  id: number;
  level: number;
  type: AttireTab.Weapon | AttireTab.Fashion;
  /** Runs when the player confirms. */
  cb?(): void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Attire.AttireUpgradeView]: AttireUpgradeArgs;
  }
}

/** What the next level of a look gives and costs. */
export class AttireUpgradeScript extends ViewScriptBase<AttireUpgradeArgs> {
  labelLevel = node(Label);
  labelNextLevel = node(Label);
  values = node(PropertyRowsScript);
  costs = nodes(MaterialCostScript, 2);
  btnCancel = node(Node);
  btnConfirm = node(Node);

  override onEnable(): void {
    const { id, level, type } = this.args;
    const tables = lookTables(type === AttireTab.Weapon ? 'weapon' : 'clothes', ServiceCenter.cfgService);
    const [now, next] = [tables.level(id, level), tables.level(id, level + 1)];
    // At the highest level there is no next row to compare with, so the window closes before any
    // of it is drawn.
    if (!now || !next) {
      this.close();
      return;
    }
    this.labelLevel.text = LANG('general.wingequip.ji', level);
    this.labelNextLevel.text = LANG('general.wingequip.ji', level + 1);
    this.values.show(now.cfgData, next.cfgData, next.baseKey);
    // `cost1` belongs to the first cost node and `cost2` to the second. Either may be absent, and
    // of each price the first item is shown.
    for (const [index, price] of [now.cfgData.cost1, now.cfgData.cost2].entries())
      if (price) this.costs[index].updateMaterial(price[0]);
    this.onClick(this.btnCancel, this.close);
    this.onClick(this.btnConfirm, () => {
      // The callback runs while the window is still open; cancelling closes it without the call.
      this.args.cb?.();
      this.close();
    });
  }
}
