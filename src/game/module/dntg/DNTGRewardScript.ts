/*
 * Fills the two lists of the reward window, one with the floors and one with the ranks, and starts
 * on the first tab.
 */
import type { TiangongDefine } from '@/config/rows/copy';
import { Image, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { ownFloor, titlePicture } from './floors';

/** What the floors pay, those still ahead first, and what the ranks pay. */
export class DNTGRewardScript extends ViewScriptBase {
  tabs = node(TabsScript);
  panList1 = node(CustomListScript<TiangongDefine>);
  panList2 = node(CustomListScript<TiangongDefine>);
  imageTitleIcon = node(Image);

  override onEnable(): void {
    const { activityContainer: rows } = ServiceCenter.cfgService;
    const isReached = (row: TiangongDefine) => Number(row.cfgData.id <= ownFloor());
    this.imageTitleIcon.skin = titlePicture();
    // The key is 0 for a floor above his own and 1 for the rest. On floor 4, rows 1 to 5 get 1, 1,
    // 1, 1, 0, so row 5 moves to the front.
    this.panList1.setParam(rows.getTiangongDefines().sort((a, b) => isReached(a) - isReached(b)));
    this.panList2.setParam([...rows.getTiangongRankDefines()]);
    this.tabs.open(0);
  }
}
