/*
 * Fills the page with its description and the list of achievements, leaving each row to find out
 * for itself whether it is granted.
 */
import type { ArenaAchievementDefine } from '@/config/rows/arena';
import { LANG } from '@/core/text/LANG';
import { Label, node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The arena's page of rewards for ranks reached. */
export class ArenAattainmentRewardScript extends Script {
  rewardDec = node(Label);
  rankListNode = node(CustomListScript<ArenaAchievementDefine>);

  override onEnable(): void {
    this.rewardDec.text = LANG('arena.rankrewarddes');
    // Handed over on each enable, so reopening the page reads the list from the service again.
    this.rankListNode.setParam(ServiceCenter.arenaService.getAchievements());
  }
}
