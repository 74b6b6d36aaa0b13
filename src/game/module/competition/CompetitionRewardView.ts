/*
 * Lists the targets of one race under its banner, sorted by whether they can be claimed. The order
 * comes from `stateOfTarget`, which the rows use for their buttons as well, so position and button
 * agree. A claim sorts and fills the list anew.
 */
import type { CompetitionTargetDefine } from '@/config/rows/competition';
import { bigPhoto } from '@/config/rows/paths';
import type { LocationIds } from '@/core/const/LocationIds';
import { CompetitionEvents } from '@/core/events/activity/CompetitionEvents';
import { Image, Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { readyFirst } from '../kit/claims';
import { stateOfTarget } from './CompetitionRewardItem';
import { type RaceArgs, raceRow } from './races';

/** Every target of a race. */
export class CompetitionRewardView extends ViewScriptBase<RaceArgs> {
  imgLogo = node(Image);
  bannerTitle = node(Label);
  rows = node(CustomListScript<CompetitionTargetDefine>);

  /**
   * Logo and title depend on the race alone and are set once per opening. Only the rows have to
   * follow claims.
   */
  override onEnable(): void {
    const { name, res } = raceRow(this.args.compId).cfgData;
    this.imgLogo.skin = bigPhoto(res);
    this.bannerTitle.text = name;
    this.listen(ServiceCenter.competitionService, CompetitionEvents.ClaimCompetition, this.#fill);
    this.#fill();
  }

  /**
   * Reads the targets again each time instead of keeping them, because a claimed one changes its
   * place and not just its button.
   */
  #fill(): void {
    this.rows.updateView(
      readyFirst(ServiceCenter.competitionService.targetsOf(this.args.compId), stateOfTarget),
    );
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Competition.CompetitionRewardView]: RaceArgs;
  }
}
