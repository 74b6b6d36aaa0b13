/*
 * Lists the logs of the player's qualifying fights, read once on enabling, and closes from the
 * back button.
 */
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgWudaohui } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The player's fights in the qualifying. */
export class WudaohuiBattleLogScript extends ViewScriptBase {
  logList = node(CustomListScript<msgWudaohui.Log>);
  btnBack = node(Node);

  override onEnable(): void {
    this.onClick(this.btnBack, this.close);
    // Without qualifying data the list is handed undefined, not an empty array.
    this.logList.setParam(ServiceCenter.wudaohuiService.info.qualifying?.logs);
  }
}
