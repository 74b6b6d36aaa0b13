import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { EscortLogInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The player's robberies and losses, the newest first. */
export class EscortLogScript extends ViewScriptBase {
  logs = node(CustomListScript<EscortLogInfo>);

  override onEnable(): void {
    this.listen(ServiceCenter.escortService, EscortServiceEvents.EscortLogRefreshEvent, this.#showLogs);
    this.#showLogs();
  }

  #showLogs(): void {
    const logs = ServiceCenter.escortService.getEscortInfo().getLogs();
    this.logs.setParam(logs.sort((a, b) => b.time - a.time));
  }
}
