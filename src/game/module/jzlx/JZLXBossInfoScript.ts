/*
 * Shows the boss's panel only while the entered island is the player's own and the boss has not
 * run out of time. Each change of the boss draws the panel anew, and so does the end of its
 * countdown. A click on it leads to the boss's map.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, node, Script } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';

/** The guardian boss on the own island: its head, life and time left. */
export class JZLXBossInfoScript extends Script {
  imageBossIcon = node(Image);
  imageProgress = node(CustomProgressBar);
  labBossSubTime = node(CountdownScript);

  override onEnable(): void {
    this.onClick(this.node, this.#enter);
    this.listen(ServiceCenter.jzlxService, JZLXServiceEvents.JuezhanlingxiaobossChange, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { jzlxService, cfgService } = ServiceCenter;
    const { bossBriefly: boss, mainSid } = jzlxService.getJzlxInfo();
    const isShown =
      boss !== undefined && jzlxService.getEnterSid() === mainSid && ServerTimeUtil.after(boss.endTime);
    this.node.visible = isShown;
    // The old countdown stops before the early return, so that a hidden panel does not keep one
    // running.
    this.labBossSubTime.stop();
    if (!isShown) return;
    this.imageBossIcon.skin = cfgService.jzlxContainer.getCityDefine(boss.cityId)?.iconPath;
    // With 300 of 1200 life left the bar stands at 0.25.
    this.imageProgress.value = boss.hp / boss.hpmax;
    this.labBossSubTime.until(boss.endTime, { done: () => this.#draw() });
  }

  /**
   * A boss that is missing or has 0 life makes the click do nothing.
   */
  #enter(): void {
    if (ServiceCenter.jzlxService.getJzlxInfo().bossBriefly?.hp)
      JzlxUtil.enterMap(LocationIds.JZLX.JZLXBossMapUIView);
  }
}
