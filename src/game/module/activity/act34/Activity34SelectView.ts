/*
 * Lets the player mark a set number of rewards and sends the marked places to whoever listens on
 * the activity service. The custom gift's page takes them from the Activity34Select event, so this
 * window neither claims nor stores anything.
 */
import { CUSTOM_GIFT_CHOICES } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceViewBase } from '../../kit/ChoiceViewBase';

/**
 * The two lists differ in kind: rewardIds holds ids, while chosen holds places in rewardIds. With
 * ids [11, 12, 13], a chosen of [2] marks 13.
 */
type SelectArgs = readonly [rewardIds: readonly number[], chosen: readonly number[]];

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.LangHuanSelectView]: SelectArgs;
  }
}

/** Picks the custom gift's rewards, and tells its page by an event of the service. */
export class Activity34SelectView extends ChoiceViewBase<number, SelectArgs> {
  override onEnable(): void {
    const [rewardIds, chosen] = this.args;
    this.offer(rewardIds, (_, index) => chosen.includes(index), CUSTOM_GIFT_CHOICES);
  }

  protected override countText(chosen: number): string {
    return `(${super.countText(chosen)})`;
  }

  protected confirm(): void {
    const places = this.candidates.getSelectedIndexs();
    ServiceCenter.activityService.dispatchEvent(ActivityServiceEvents.Activity34Select, places);
    this.close();
  }
}
