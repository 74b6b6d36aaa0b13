import { CUSTOM_GIFT_CHOICES } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

type SelectArgs = readonly [rewardIds: readonly number[], chosen: readonly number[]];

/** Picks the custom gift's rewards, and tells its page by an event of the service. */
export class Activity34SelectView extends ViewScriptBase<SelectArgs> {
  labelCount = node(Label);
  cells = node(CustomListScript<number>);
  btnSure = node(Node);

  override onAwake(): void {
    this.onClick(this.btnSure, this.#confirm);
  }

  override onEnable(): void {
    const [rewardIds, chosen] = this.args;
    this.cells.setParam(rewardIds);
    this.cells.setSelectMax(CUSTOM_GIFT_CHOICES);
    this.cells.setSelectHandler(index => this.#beforeChange(index));
    for (const index of chosen) this.cells.selectItem(index, false);
    this.#count(chosen.length);
  }

  #beforeChange(index: number): void {
    const chosen = this.cells.getSelectedIndexs();
    if (chosen.includes(index)) this.#count(chosen.length - 1);
    else if (chosen.length < CUSTOM_GIFT_CHOICES) this.#count(chosen.length + 1);
    else Tips.shared.showTips(LANG('common.morethan'));
  }

  #count(chosen: number): void {
    this.labelCount.text = `(${chosen}/${CUSTOM_GIFT_CHOICES})`;
  }

  #confirm(): void {
    ServiceCenter.activityService.dispatchEvent(
      ActivityServiceEvents.Activity34Select,
      this.cells.getSelectedIndexs(),
    );
    this.close();
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.LangHuanSelectView]: SelectArgs;
  }
}
