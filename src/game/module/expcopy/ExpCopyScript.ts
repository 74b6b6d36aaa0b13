import type { ExpDungeonDefine } from '@/config/rows/copy';
import { LANG } from '@/core/text/LANG';
import { Label, type Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CopyPageBase } from '../copy/CopyPageBase';
import { ExpCopyItemScript } from './sub/ExpCopyItemScript';

const allLayers = () => ServiceCenter.cfgService.copyContainer.getAllExpDungeonDefines();

/** The row of the layer that the player fights in; the first while he has none. */
export function ownLayerIndex(): number {
  const current = ServiceCenter.expCopyService.getBattleCfgData();
  return current ? allLayers().indexOf(current) : 0;
}

/** The list of the experience copy's layers. */
export class ExpCopyScript extends CopyPageBase {
  bannerNote = node(Label);
  layers = node(CustomListScript<ExpDungeonDefine>);

  refreshView(): void {
    this.bannerNote.text = LANG('expcopy.refreshDec');
    this.layers.setParam(allLayers());
    this.layers.scrollToItem(ownLayerIndex());
  }

  getGuideNode(index: number): Node | undefined {
    // The guide may point into the list before its tab is chosen.
    if (this.layers.getDataSource().length === 0) this.refreshView();
    return this.layers.getItemByIndex(index)?.getComponent(ExpCopyItemScript)?.btnBattle;
  }
}
