/*
 * Shows the blessing ids held in the current run's info, read once on enabling; without that info
 * the list is empty.
 */
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The blessings of this run. */
export class TreasureWishPreviewScript extends ViewScriptBase {
  wishes = node(CustomListScript<number>);

  override onEnable(): void {
    this.wishes.setParam(ServiceCenter.treasureService.getLonggongInfo()?.zhufuIds ?? []);
  }
}
