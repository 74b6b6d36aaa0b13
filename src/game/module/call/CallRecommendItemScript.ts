/*
 * Fills one row of the recommended line-ups from its config entry and speaks up when its drawer
 * needs another size. The row does not resize itself: the wanted size goes out as an event of the
 * call service, and the window that holds the list listens for it and makes the room.
 */
import type { TuiJianDefine } from '@/config/rows/hero';
import type { DrawerSize } from '@/core/events/CustomListEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Label, node } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { DrawerItemBase } from '../kit/DrawerItemBase';
import { MaterialListScript } from '../material/MaterialListScript';

/** The caption stands in it. */
const LEAD = ' '.repeat(18);

/** A recommended line-up, with its tactic in the drawer. */
export class CallRecommendItemScript extends DrawerItemBase<TuiJianDefine> {
  labelTitle = node(Label);
  labelCore = node(Label);
  members = node(MaterialListScript);
  labelTactic = node(Label);

  override updateItem(): void {
    const { title, des1, des2, hero } = this.data.cfgData;
    this.labelTitle.text = title;
    this.labelCore.text = des1;
    // The leading spaces push the start of the text to the right, so that it begins after the
    // caption instead of under it.
    this.labelTactic.text = LEAD + des2;
    this.members.updataMaterials(hero);
  }

  protected askForRoom(room: DrawerSize): void {
    ServiceCenter.callService.dispatchEvent(CallServiceEvents.ChangeCallRecommendItemSize, room);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhaoHuanSeachClick);
  }
}
