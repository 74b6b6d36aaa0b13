/*
 * Shows one reward table at a time. The tab number indexes REWARD_TABS, whose entry gives the
 * title, the text key of the rule and the name of the table to read from the configuration, and
 * one list serves all the tables.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, node, RichText } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { REWARD_TABS } from './rewardTabs';
import type { RewardRow } from './sub/WudaohuiYuxuanRewardItem';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    /**
     * The tab is a position in REWARD_TABS, so reordering that array changes what callers open.
     */
    [LocationIds.Wudaohui.WudaohuiRankRewardView]: { tab?: number };
  }
}

/** What the tournament's four rankings pay, and when. */
export class WudaohuiRankRewardScript extends ViewScriptBase<{ tab?: number }> {
  tabs = node(TabsScript);
  labelTitle = node(Label);
  labelRule = node(RichText);
  rewardList = node(CustomListScript<RewardRow>);

  override onEnable(): void {
    this.tabs.open(this.args.tab, tab => {
      const { caption, table, rule } = REWARD_TABS[tab];
      this.labelTitle.text = caption;
      this.labelRule.text = LANG(rule);
      // The list takes plain configuration rows, so each definition is unwrapped to its cfgData.
      this.rewardList.setParam(
        ServiceCenter.cfgService.wudaohuiContainer[table].values().map(row => row.cfgData),
      );
    });
  }
}
