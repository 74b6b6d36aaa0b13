import type { DailyActDefine } from '@/config/rows/activity';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The recurring events of the world, as the city's activity master lists them. */
export class DailyActivityScript extends ViewScriptBase {
  panelList = node(CustomListScript<DailyActDefine>);

  override onEnable(): void {
    this.panelList.setParam(ServiceCenter.cfgService.activityContainer.getDailyActDefines());
  }
}
