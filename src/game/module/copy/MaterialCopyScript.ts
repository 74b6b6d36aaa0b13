/*
 * Lists the daily dungeons, one entry for each definition in the config, and finds the battle
 * button of a row for the guide.
 */
import type { DailyDungeonDefine } from '@/config/rows/copy';
import { LANG } from '@/core/text/LANG';
import { Label, type Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CopyPageBase } from './CopyPageBase';
import { MaterialCopyItemScript } from './sub/MaterialCopyItemScript';

/** The list of the material copies. */
export class MaterialCopyScript extends CopyPageBase {
  bannerNote = node(Label);
  copies = node(CustomListScript<DailyDungeonDefine>);

  refreshView(): void {
    this.bannerNote.text = LANG('materialcopy.copyDec');
    this.copies.setParam(ServiceCenter.cfgService.copyContainer.getAllDailyDungeonDefines());
  }

  getGuideNode(index: number): Node | undefined {
    // An index without an item, or an item without the script, gives undefined instead of an
    // error, so the caller must allow for no node.
    return this.copies.getItemByIndex(index)?.getComponent(MaterialCopyItemScript)?.btnBattle;
  }
}
