/*
 * Shows how many flowers are missing for today's next prize and lists the prizes of the whole
 * edition. Three events of the tournament service lead to the same updateView, which hands the
 * list its rows again and then redraws today's part, so a claim or a gift shows in both.
 */
import type { WudaohuiFlowerDefine } from '@/config/rows/wudaohui';
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';
import { WudaohuiFlowerPrizeScript } from './sub/WudaohuiFlowerPrizeScript';
import { WudaohuiTabBaseScript } from './WudaohuiTabBaseScript';

/** The rewards for flowers given: today's next, and all of the edition. */
export class WudaohuiFlowerRewardScript extends WudaohuiTabBaseScript {
  labelToday = node(Label);
  prize = node(WudaohuiFlowerPrizeScript);
  rewardList = node(CustomListScript<WudaohuiFlowerDefine>);

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiOperateEvent, this.updateView);
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiFlowerRewardEvent, this.updateView);
    this.listen(ServiceCenter.wudaohuiService, ServiceEvents.RecordsRenewed, this.updateView);
  }

  override updateView(): void {
    this.rewardList.setParam(ServiceCenter.cfgService.wudaohuiContainer.getFlowerDefines());
    this.#drawToday();
  }

  #drawToday(): void {
    const { wudaohuiService, cfgService } = ServiceCenter;
    const tables = cfgService.wudaohuiContainer;
    const { todayFlower } = wudaohuiService.info;
    // The first id waiting to be claimed takes precedence. Without one, the target is the next
    // daily prize above today's count, and aim stays undefined when there is none.
    const [ready] = WudaohuiUtil.getTodayFlowerIds();
    const aim = (ready ? tables.getPopularDailyDefine(ready) : tables.getNextTodayFlowerDefine(todayFlower))
      ?.cfgData;
    this.prize.node.visible = aim !== undefined;
    // A claimable prize may lie below today's count, so the difference is held at zero: a target
    // of 50 with 30 given shows 20, with 60 given it shows 0.
    this.labelToday.text = aim
      ? LANG('wudaohui.flowersToGo', Math.max(0, aim.id - todayFlower))
      : LANG('wudaohui.flowersDone');
    if (aim)
      this.prize.show(aim.reward, ready ? () => wudaohuiService.wudaohuiTodayFlowerReward(ready) : undefined);
  }
}
