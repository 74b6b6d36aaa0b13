/*
 * Draws one flash sale in either of two looks: open, with the time left, or veiled, with the time
 * until it opens. `updateItem` chooses the look and fills both countdowns; a tap then opens the
 * sale's packs or repeats the waiting text as a tip. The red dot is refreshed apart from the rest,
 * whenever the click event is heard.
 */
import { bigImage } from '@/config/rows/paths';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { daysAndClock } from '@/core/util/daysAndClock';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../../kit/CountdownScript';
import { MaterialListScript } from '../../material/MaterialListScript';

/** A sale may not have been told its time yet, or open at any moment. */
function openingIn(seconds: number): string {
  // The tip for a tap on a veiled sale reuses this text, as `#open` reads it back from the label.
  return seconds === 0 ? LANG('activity.act44soon') : LANG('act44.time', daysAndClock(seconds));
}

/** One flash sale by its activity id; a veil lies over one that is still to come. */
export class XsmsItemScript extends ListItemBase<number> {
  imageBg = node(Image);
  labelName = node(Label);
  rewards = node(MaterialListScript);
  boxTime = node(Node);
  timeLeft = node(CountdownScript);
  boxMask = node(Node);
  opensIn = node(CountdownScript);
  imageRed = node(Node);

  override onAwake(): void {
    this.onClick(this.node, this.#open);
  }

  override onEnable(): void {
    // The pack window sends this event as it draws, so the dot can change without a full redraw of
    // the row.
    this.listen(ServiceCenter.activityService, ActivityServiceEvents.Activity44Click, this.#showDot);
  }

  override updateItem(): void {
    const { activityService, cfgService, rechargeService } = ServiceCenter;
    const { getAct44resDefine, getAct44Defines } = cfgService.activityContainer;
    const look = getAct44resDefine(this.data)?.cfgData;
    const { openTime = 0, endTime = 0 } = activityService.getActivityDataByActId(this.data) ?? {};
    const isOpen = activityService.activityIsOpenByActId(this.data);
    // The rewards shown are those of the last pack in the list. With no packs the lookup uses 0,
    // and if that finds nothing the reward list is empty.
    const greatest = rechargeService.getRechargeInfoById(
      getAct44Defines(this.data).at(-1)?.cfgData.recharge ?? 0,
    );
    this.imageBg.skin = look && bigImage(look.res);
    this.labelName.text = look?.name ?? '';
    this.rewards.updataMaterials(greatest?.getRewards() ?? []);
    this.boxTime.visible = isOpen;
    this.boxMask.visible = !isOpen;
    // One of the two countdowns gets a real time and the other 0, matching the box that is
    // visible.
    this.timeLeft.until(isOpen ? endTime : 0);
    this.opensIn.until(isOpen ? 0 : openTime, { format: openingIn });
    this.#showDot();
  }

  #showDot(): void {
    this.imageRed.visible = ServiceCenter.activityService.act44ItemRed(this.data);
  }

  #open(): void {
    const { activityService } = ServiceCenter;
    // Asked again at the tap, since the sale may have opened or ended after the row was drawn.
    if (!activityService.activityIsOpenByActId(this.data)) {
      Tips.shared.showTips(this.opensIn.node.text as string);
      return;
    }
    activityService.act44Click(this.data);
    LocationUtil.shared.showLocationView(LocationIds.Activity.XsmsBuyMainView, { actId: this.data });
  }
}
