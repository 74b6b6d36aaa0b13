/*
 * Lists the guard event's score boxes straight from the configuration, with no regard to the
 * player's progress; claiming is done on the event's map.
 */
import type { CropsGuareBoxDefine } from '@/config/rows/sect';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** What the score boxes of the guard event hold. */
export class SectGuardRewardScript extends ViewScriptBase {
  rows = node(CustomListScript<CropsGuareBoxDefine>);

  override onEnable(): void {
    this.rows.setParam(ServiceCenter.cfgService.sectContainer.getSectGuardBoxDefines());
  }
}
