/*
 * Shows the ranks that the competition service holds at the moment of opening, together with the
 * player's own standing and the texts of the race. It requests nothing and listens to no event, so
 * whoever opens it must have waited for the ranks first.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type RaceArgs, raceRow, showOwnStanding } from './races';

/** The leaderboard that the competition window has fetched. */
export class CompetitionRankView extends ViewScriptBase<RaceArgs> {
  imgClose = node(Node);
  labelTitle = node(Label);
  labelCommonTips = node(Label);
  rows = node(CustomListScript<msgRank.Rank>);
  labelRank = node(Label);
  labelMyTips = node(Label);
  labelMyValue = node(Label);

  override onAwake(): void {
    this.onClick(this.imgClose, this.close);
  }

  override onEnable(): void {
    const { name, rank, des2 } = raceRow(this.args.compId).cfgData;
    this.labelTitle.text = name;
    this.labelCommonTips.text = rank;
    this.labelMyTips.text = LANG('common.mine', des2);
    showOwnStanding(this.labelRank, this.labelMyValue);
    // `ranks` belongs to the service and not to a race: `compId` picks the texts above, but has no
    // influence on the rows.
    this.rows.setParam(ServiceCenter.competitionService.ranks);
  }
}

/**
 * Adds the arguments of this window to the shared map by declaration merging, so that its location
 * id and arguments are checked together. It has no effect at run time.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Competition.CompetitionRankView]: RaceArgs;
  }
}
