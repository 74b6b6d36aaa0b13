/*
 * Shows one tab for each activity type open under the entrance and swaps between two pages. Each
 * change of activity data runs `#follow`, which compares the open tabs with those last shown and
 * then redraws the page, rebuilds the tabs or closes the window. `#type` remembers the page across
 * such changes.
 */
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { ActivityViewArgs } from '../ActivityViewBase';
import { listenToActivities } from '../follow';
import { XsmsScript } from './XsmsScript';
import { ZksdScript } from './ZksdScript';

const ENTRANCE = 70131;

const typeOf = (actId: number) => ServiceCenter.activityService.getActTypeIdByActId(actId);

/** The special offers: a tab for the flash sales and one for the discount shop, while each has something open. */
export class TehuiMainView extends ViewScriptBase<ActivityViewArgs> {
  panelTitleList = node(CustomListScript<number>);
  flashSales = node(XsmsScript);
  discounts = node(ZksdScript);

  #actIds: number[] = [];
  #type: number | undefined;

  protected override prepare(): boolean {
    if (this.#tabIds().length === 0) Tips.shared.showTips(LANG('activity.actenddes1'));
    return this.#tabIds().length > 0;
  }

  override onEnable(): void {
    // Set before the first `#follow`, which on a new tab list reaches `#show` only through this
    // handler.
    this.panelTitleList.setSelectHandler((_, actId) => this.#show(typeOf(actId)));
    listenToActivities(this, this.#follow);
    this.#follow();
  }

  /** The first open activity of each type. */
  #tabIds(): number[] {
    const open = ServiceCenter.activityService.getActIdsByEnterId(this.args.actEnterId ?? ENTRANCE, true);
    // An id stays if it is the first of its type: ids a and b of type 44 and c of type 45 leave a
    // and c.
    return open.filter(actId => actId === open.find(other => typeOf(other) === typeOf(actId)));
  }

  #follow(): void {
    const actIds = this.#tabIds();
    if (actIds.length === 0) this.close();
    else if (actIds.join() === this.#actIds.join()) this.#show(this.#type);
    else {
      this.#actIds = actIds;
      this.panelTitleList.setParam(actIds);
      // Stays on the page in view even if its tab has moved; `indexOf` gives -1 when that type is
      // gone, which becomes the first tab.
      this.panelTitleList.selectItem(Math.max(0, actIds.map(typeOf).indexOf(this.#type)));
    }
  }

  #show(type = 0): void {
    // Any type other than 44 falls to the discount page.
    const panel = type === ActType.ActType44 ? this.flashSales : this.discounts;
    this.#type = type;
    for (const { node } of [this.flashSales, this.discounts]) node.visible = node === panel.node;
    panel.refreshView(type);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.TehuilibaoMainView]: ActivityViewArgs;
  }
}
