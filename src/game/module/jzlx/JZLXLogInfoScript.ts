import { LOG_LAYOUT } from '@/core/const/sect/jzlx';
import { Node, node } from '@/engine';
import { ChatSystemListScript } from '@/framework/ui/list/ChatSystemListScript';
import { JzlxUtil, type LogDay } from '@/services/jzlx/JzlxUtil';
import { WarWindowBase } from './WarWindowBase';

/** The war's events by day, as they stood when it was opened. */
export class JZLXLogInfoScript extends WarWindowBase {
  panelList = node(ChatSystemListScript<LogDay>);
  boxEmpty = node(Node);

  override onEnable(): void {
    const days = JzlxUtil.getLogs(LOG_LAYOUT);
    this.boxEmpty.visible = days.length === 0;
    this.panelList.setParam(days);
  }
}
