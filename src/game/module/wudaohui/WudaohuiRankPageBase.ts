/*
 * Common part of the ranking pages. A subclass fetches its leaderboard in updateView and passes it
 * to show; selecting a row opens the menu for that participant beside it. A subclass that
 * overrides onAwake or onEnable must call the one here, or the buttons and the menu stop working.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgWudaohui } from '@/generated/messages';
import type { Leaderboard } from '@/services/wudaohui/WudaohuiService';
import { WudaohuiOperateScript } from './sub/WudaohuiOperateScript';
import { WudaohuiTabBaseScript } from './WudaohuiTabBaseScript';

const BELOW_MIDDLE = 5;

/** A ranking of the participants, with the player's own place and a menu for each row. */
export class WudaohuiRankPageBase extends WudaohuiTabBaseScript {
  rankList = node(CustomListScript<msgWudaohui.Rank>);
  labelMyScore = node(Label);
  labelMyRank = node(Label);
  btnRewards = node(Node);
  operate = node(WudaohuiOperateScript);

  override onAwake(): void {
    this.onClick(this.btnRewards, () =>
      LocationUtil.shared.showLocationView(LocationIds.Wudaohui.WudaohuiRankRewardView),
    );
    // The menu is placed where the row was at the click, so it would be left behind when the list
    // scrolls.
    this.rankList.setBarChangeHandler(() => this.operate.hide());
  }

  /** The list forgets its handler and its rows between two editions. */
  override onEnable(): void {
    this.rankList.setSelectHandler((index, { uid }) => {
      const row = this.rankList.getItemByIndex(index);
      // The list may have no node for this index, and then there is nothing to place the menu by.
      if (row)
        this.operate.updateView(
          uid,
          this.node.toLocal({ x: row.width / 2, y: row.height / 2 + BELOW_MIDDLE }, row),
        );
    });
  }

  protected show({ ranks, mine }: Leaderboard): void {
    this.rankList.setParam(ranks);
    this.labelMyScore.text = mine?.score ?? 0;
    // A rank of 0 counts as no rank and gives the text for none, while a score of 0 is shown as it
    // is.
    this.labelMyRank.text = mine?.rank || LANG('common.wu');
  }
}
