import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { EscortLogInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from '../sect/SectViewBase';

/** The window is as high as its rows, up to a few, or as the note that there are none. */
const HEIGHT = { around: 84, row: 158, most: 3.5, note: 290 };

/** The player's robberies and losses, the newest first. */
export class EscortLogScript extends SectViewBase {
  logs = node(CustomListScript<EscortLogInfo>);

  override onEnable(): void {
    this.listen(ServiceCenter.escortService, EscortServiceEvents.EscortLogRefreshEvent, this.#showLogs);
    this.#showLogs();
  }

  #showLogs(): void {
    const logs = ServiceCenter.escortService.getEscortInfo().getLogs();
    this.node.height = HEIGHT.around + (HEIGHT.row * Math.min(logs.length, HEIGHT.most) || HEIGHT.note);
    this.logs.setParam(logs.sort((a, b) => b.time - a.time));
  }
}
