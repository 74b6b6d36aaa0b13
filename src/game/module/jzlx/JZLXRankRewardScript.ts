/*
 * Shows a city battle's scores on one tab and its rewards on the other. The scores are fetched
 * once, before the window opens, so changing tabs only draws what is there. The reward page needs
 * no reply, just the city's id.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { JZLXScoreRankScript } from './JZLXScoreRankScript';
import { JZLXScoreRewardScript } from './JZLXScoreRewardScript';
import { WarWindowBase } from './WarWindowBase';

export interface RankRewardArgs {
  cityId: number;
  tab?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXRankRewardView]: RankRewardArgs;
  }
}

/**
 * The index of the score tab; every other index shows the rewards.
 */
const RANKING = 0;

/** The scores of a city battle, and what they pay. */
export class JZLXRankRewardScript extends WarWindowBase<RankRewardArgs> {
  boxTab = node(TabsScript);
  boxScoreRankView = node(JZLXScoreRankScript);
  boxScoreRewardView = node(JZLXScoreRewardScript);

  #rows: readonly msgJuezhanlingxiao.CityScoreLeaderboard[] = [];

  protected override async prepare(): Promise<boolean> {
    const reply = await ServiceCenter.jzlxService.juezhanlingxiaoCityScoreLeaderboard();
    this.#rows = reply?.cityScoreLeaderboard ?? [];
    // No reply refuses the window, while an empty board opens it with no rows.
    return reply !== undefined;
  }

  override onEnable(): void {
    this.boxTab.open(this.args.tab, tab => {
      if (tab === RANKING) this.boxScoreRankView.updateView(this.#rows);
      else this.boxScoreRewardView.updateView(this.args.cityId);
    });
  }
}
