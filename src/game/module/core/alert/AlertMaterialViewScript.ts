/*
 * Shows an item with its stock against the need, above the message, price and buttons that the
 * base class handles. The message is laid out once on awake, and the item is filled in on enable.
 * Nothing is paid here: the answer goes to the caller's handler.
 */
import type { ItemRef } from '@/core/const/items';
import type { LocationIds } from '@/core/const/LocationIds';
import { Label, node } from '@/engine';
import { MaterialIconSimpleScript } from '@/game/module/material/MaterialIconSimpleScript';
import type { MaterialAlertOptions } from '@/game/view/AlertUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { AlertScriptBase } from './AlertScriptBase';

export interface AlertMaterialArgs extends MaterialAlertOptions {
  des: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Core.AlertMaterialView]: AlertMaterialArgs;
  }
}

/** The alert that shows an item, with how many the player has of those needed. */
export class AlertMaterialViewScript extends AlertScriptBase<AlertMaterialArgs> {
  boxIcon = node(MaterialIconSimpleScript);
  labelStock = node(Label);

  protected override get price(): ItemRef | undefined {
    return this.args.costMaterial;
  }

  override onAwake(): void {
    super.onAwake();
    const { costMaterial: cost } = this.args;
    // Without a cost, undefined is passed on, which hides the price box and leaves its height to
    // the message.
    this.showMessage(400, cost && { count: cost.n, skin: MaterialUtil.getMaterialCfg(cost)?.iconPath });
  }

  override onEnable(): void {
    const { showMaterial } = this.args;
    // A need of 0 is shown as 1, so a stock of 3 reads 3/1.
    this.labelStock.text = `${MaterialUtil.getMeterialCount(showMaterial)}/${Math.max(showMaterial.n, 1)}`;
    this.boxIcon.updataView(showMaterial);
  }
}
