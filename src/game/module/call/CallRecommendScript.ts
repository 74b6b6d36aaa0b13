/*
 * Hands the recommended line-ups to a list and keeps the row sizes in step with their drawers. A
 * row whose drawer moves dispatches an event on the call service with its index and size, and the
 * window passes both to the list.
 */
import type { TuiJianDefine } from '@/config/rows/hero';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { type Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CallRecommendItemScript } from './CallRecommendItemScript';

/** Line-ups that are worth summoning for. */
export class CallRecommendScript extends ViewScriptBase {
  lineups = node(CustomListScript<TuiJianDefine>);

  override onEnable(): void {
    const { callService, cfgService } = ServiceCenter;
    this.lineups.setParam(cfgService.activityContainer.getCallRecommendDefines());
    this.listen(callService, CallServiceEvents.ChangeCallRecommendItemSize, ({ data }) =>
      this.lineups.changeItemSizeByIndex(data.index, data.size),
    );
  }

  override getGuideNode(index: number): Node | undefined {
    // Undefined while the list has no such row, so a guide step must allow for that.
    return this.lineups.getItemByIndex(index)?.getComponent(CallRecommendItemScript)?.handle;
  }
}
