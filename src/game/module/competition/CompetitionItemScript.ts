/*
 * Draws one tab of the list of races from the race it is given and from the configured row of that
 * race. Two events of the competition service make it draw itself again, since a race can open or
 * a reward be claimed while the tab keeps the same data. The list decides what is selected; the
 * tab only says whether it may be and shows the mark.
 */
import { activityIcon } from '@/config/rows/paths';
import { CompetitionEvents } from '@/core/events/activity/CompetitionEvents';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { CompetitionItemInfo } from '@/services/competition/CompetitionItemInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { raceRow } from './races';

/** The tab of a race; grey and not to be chosen before it has opened. */
export class CompetitionItemScript extends ListItemBase<CompetitionItemInfo> {
  imgLogo = node(Image);
  imgDay = node(Image);
  imgSelect = node(Node);
  imgRed = node(Node);

  override onEnable(): void {
    for (const event of [CompetitionEvents.ChangeCompetition, CompetitionEvents.ClaimCompetition])
      this.listen(ServiceCenter.competitionService, event, this.updateItem);
  }

  override updateItem(): void {
    const { compId, hasOpened } = this.data;
    const row = raceRow(compId);
    this.node.name = `race${compId}`;
    // Follows the same flag as the grey below, so a tab can't look open and refuse to be chosen,
    // or the reverse.
    this.selectEnabled = hasOpened;
    this.imgLogo.skin = activityIcon(row.cfgData.icon);
    this.imgDay.skin = row.day;
    for (const image of [this.imgLogo, this.imgDay]) image.grey = !hasOpened;
    this.imgRed.visible = ServiceCenter.competitionService.isCompetitionRed(compId);
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imgSelect.visible = selected;
  }
}
