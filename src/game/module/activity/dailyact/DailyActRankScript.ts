/*
 * Shows a list of ranking brackets handed over by whoever opens the window, so any event can use
 * it with rows of its own.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { RankBracket } from './DailyActRankItemScript';

export interface RankRewardsArgs {
  rankDatas: readonly RankBracket[];
}

/**
 * Ties the location to its arguments, so that opening it without brackets fails to compile.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.DailyActRankView]: RankRewardsArgs;
  }
}

/** What each bracket of an event's ranking pays. */
export class DailyActRankScript extends ViewScriptBase<RankRewardsArgs> {
  panelList = node(CustomListScript<RankBracket>);

  override onEnable(): void {
    this.panelList.setParam(this.args.rankDatas);
  }
}
