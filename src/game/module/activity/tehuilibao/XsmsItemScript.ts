import { bigImage } from '@/config/rows/paths';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { unitsOf } from '@/core/util/unitsOf';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../../kit/CountdownScript';
import { MaterialListScript } from '../../material/MaterialListScript';

/** One flash sale by its activity id; a veil lies over one that is still to come. */
export class XsmsItemScript extends ListItemBase<number> {
  imageBg = node(Image);
  labelName = node(Label);
  rewards = node(MaterialListScript);
  boxTime = node(Node);
  timeLeft = node(CountdownScript);
  boxMask = node(Node);
  labelOpens = node(Label);
  imageRed = node(Node);

  override onAwake(): void {
    this.onClick(this.node, this.#open);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.activityService, ActivityServiceEvents.Activity44Click, this.#showDot);
  }

  override updateItem(): void {
    const { activityService, cfgService, rechargeService } = ServiceCenter;
    const { getAct44resDefine, getAct44Defines } = cfgService.activityContainer;
    const look = getAct44resDefine(this.data)?.cfgData;
    const { openTime = 0, endTime = 0 } = activityService.getActivityDataByActId(this.data) ?? {};
    const isOpen = activityService.activityIsOpenByActId(this.data);
    const wait = Math.floor((openTime - ServerTimeUtil.now()) / DateUtil.TimeSecond);
    const greatest = rechargeService.getRechargeInfoById(
      getAct44Defines(this.data).at(-1)?.cfgData.recharge ?? 0,
    );
    this.imageBg.skin = look && bigImage(look.res);
    this.labelName.text = look?.name ?? '';
    this.rewards.updataMaterials(greatest?.getRewards() ?? []);
    this.boxTime.visible = isOpen;
    this.boxMask.visible = !isOpen;
    this.timeLeft.until(isOpen ? endTime : 0, {
      format: seconds => LANG('activity.act44left', ...unitsOf(seconds)),
    });
    this.labelOpens.text = wait > 0 ? LANG('act44.time', ...unitsOf(wait)) : LANG('activity.act44soon');
    this.#showDot();
  }

  #showDot(): void {
    this.imageRed.visible = ServiceCenter.activityService.act44ItemRed(this.data);
  }

  #open(): void {
    const { activityService } = ServiceCenter;
    if (!activityService.activityIsOpenByActId(this.data)) {
      Tips.shared.showTips(this.labelOpens.text as string);
      return;
    }
    activityService.act44Click(this.data);
    LocationUtil.shared.showLocationView(LocationIds.Activity.XsmsBuyMainView, { actId: this.data });
  }
}
