import { ArenaServiceEvents } from '@/core/events/contest/ArenaServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, node, Script, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { ArenaRankMenuScript } from './ArenaRankMenuScript';
import { ArenaRankRewardItemScript, dailyRewardOf } from './ArenaRankRewardItemScript';

/** The ladder's page: who holds each rank and what it pays, the player's own, and a menu for the others. */
export class ArenaRankRewardScript extends Script {
  labelMyRank = node(Label);
  myRewards = node(MaterialListScript);
  ladder = node(CustomListScript<string>);
  menu = node(ArenaRankMenuScript);

  override onEnable(): void {
    const { arenaService } = ServiceCenter;
    const { rank = 0, uids = [] } = arenaService.getRankInfo() ?? {};
    this.labelMyRank.text = `${LANG('arena.myRank')}:  ${rank}`;
    this.myRewards.updataMaterials(dailyRewardOf(rank));
    // With the rest it would hold the page for long as the window opens; it still stands before the frame is drawn.
    timers.later(this, () => this.ladder.setParam(uids));
    this.listen(arenaService, ArenaServiceEvents.clickPlayerHeadEvent, ({ data }) =>
      this.#showMenu(data.index),
    );
  }

  #showMenu(index: number): void {
    const row = this.ladder.getItemByIndex(index)?.getComponent(ArenaRankRewardItemScript);
    if (row?.imageHead && row.data !== ServiceCenter.playerService.userInfo.uid)
      this.menu.show(row.data, row.imageHead);
  }
}
