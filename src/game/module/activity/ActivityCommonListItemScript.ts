/*
 * Shows one activity as a selectable tab with an icon, a name and a red dot. The activity's id
 * arrives as `data`, and `updateItem` fills the whole tab from it. After that the events listened
 * to refresh only the dot, while selection changes only the colour of the name.
 */
import { activityIcon } from '@/config/rows/paths';
import { onLacquer, onPaper } from '@/core/const/palette';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Image, Label, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { listenToActivities } from './follow';

/** The tab of one activity, by its id. */
export class ActivityCommonListItemScript extends ChoiceItemBase<number> {
  imageIcon = node(Image);
  imageRed = node(Node);
  labelName = node(Label);

  override onEnable(): void {
    const { activityService, playerService } = ServiceCenter;
    listenToActivities(this, this.#showDot);
    this.listen(activityService, ActivityServiceEvents.Activity44Click, this.#showDot);
    this.listen(playerService, PlayerServiceEvent.PropertyChange, this.#showDot);
  }

  override updateItem(): void {
    // Both functions are called detached from their container, so they must not rely on `this`.
    const { getActivityDefine, getAct27Define } = ServiceCenter.cfgService.activityContainer;
    const { icon, name } = getActivityDefine(this.data)!.cfgData;
    // The name carries the id, so activity 31 gets the node `tab31`.
    this.node.name = `tab${this.data}`;
    // An empty icon is passed on as it is, so no path is built from it.
    this.imageIcon.skin = icon && activityIcon(icon);
    // The limited packs share one name and one icon.
    this.labelName.text = getAct27Define(this.data)?.cfgData.name ?? name;
    this.#showDot();
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.labelName.color = selected ? onPaper.text : onLacquer.accent;
  }

  #showDot(): void {
    // The id is read at each call, so a tab that has been given other data shows the dot of its
    // new activity.
    this.imageRed.visible = ServiceCenter.activityService.checkActRedState(this.data);
  }
}
