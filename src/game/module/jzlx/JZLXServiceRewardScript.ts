/*
 * Fills one list with the steps of prosperity from the configuration, in the order the container
 * returns them. Nothing here depends on the running war, so the window neither asks `needOpenWar`
 * nor listens for changes.
 */
import type { JZLXFlourishDefine } from '@/config/rows/jzlx';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WarWindowBase } from './WarWindowBase';

/** What each step of prosperity pays a day. */
export class JZLXServiceRewardScript extends WarWindowBase {
  labRewardDes = node(Label);
  panelList = node(CustomListScript<JZLXFlourishDefine>);

  override onEnable(): void {
    this.labRewardDes.text = LANG('jzlx.servicerewarddes');
    this.panelList.setParam(ServiceCenter.cfgService.jzlxContainer.getFlourishDefines());
  }
}
