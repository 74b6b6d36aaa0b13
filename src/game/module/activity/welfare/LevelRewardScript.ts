/*
 * Lists the level gifts and keeps the list at the row that matters to the player. Every property
 * change asks for a redraw, and each draw works out a focus row but scrolls just when it differs
 * from the last. The rows themselves decide what can be claimed.
 */
import type { Act13Define } from '@/config/rows/activityTypes';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { LANG } from '@/core/text/LANG';
import { node, RichText } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';

/** The gifts for every tenth level. */
export class LevelRewardScript extends ActivityListBase<Act13Define> {
  textTips = node(RichText);

  /**
   * Starts at -1, so the first real index scrolls the list.
   */
  #focus = -1;

  override onEnable(): void {
    this.textTips.text = LANG('fldt.djlb');
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PropertyChange, this.redraw);
    super.onEnable();
  }

  protected entries(): Act13Define[] {
    return ServiceCenter.cfgService.activityContainer.getAct13Defines(this.actId);
  }

  protected override draw(): void {
    super.draw();
    // Experience arrives all the time, and must not take the list from under the finger.
    const focus = this.#focusRow();
    if (focus !== this.#focus) this.rows.scrollToItem(focus);
    this.#focus = focus;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerLevelRewardInited);
  }

  /**
   * An index among the reached rows is used as an index in the whole list, which holds while the
   * entries ascend by level.
   */
  #focusRow(): number {
    const { level, zhufu } = ServiceCenter.playerService.userInfo;
    const reached = this.entries().filter(row => row.cfgData.level <= level);
    // With `zhufu` set the search is for an unclaimed blessing, else for an unclaimed gift.
    const got = zhufu ? this.record.act13?.gotZhufuIds : this.record.act13?.gotIds;
    const waiting = reached.findIndex(row => !got?.includes(row.cfgData.id));
    // With rows 10, 20 and 30 reached and the first claimed, the focus is 1. With none waiting it
    // is the last reached row under `zhufu`, else the top.
    return waiting < 0 && zhufu ? reached.length - 1 : Math.max(waiting, 0);
  }
}
