/*
 * Holds the sect's pages behind tabs and keeps the page shown in step with whether the player has
 * a sect. Tab changes reach #showPage, which loads the member and list pages through their open
 * methods; the hall draws itself. Two service events move the player between pages: gaining a sect
 * leads to the hall, losing it leads to the list. The arguments can ask for a tab or a hall door,
 * but count only for a player with a sect.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { type SectHouse, SectTab } from '@/core/const/sect/sect';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { SectHallScript } from './SectHallScript';
import { SectListScript } from './SectListScript';
import { SectMemberInfoScript } from './SectMemberInfoScript';

export interface SectMainArgs {
  /**
   * Ignored for a player without a sect, who gets the list.
   */
  tab?: SectTab;
  /** The door of the hall to go through at once. */
  house?: SectHouse;
}

declare module '@/game/view/ViewArgs' {
  // Ties the arguments to this view's id, so that callers which open it are checked by the
  // compiler.
  interface ViewArgs {
    [LocationIds.Sect.SectMainView]: SectMainArgs;
  }
}

/** The sect's home. A player without a sect sees only the list. */
export class SectMainScript extends ViewScriptBase<SectMainArgs> {
  tabs = node(TabsScript);
  hall = node(SectHallScript);
  members = node(SectMemberInfoScript);
  list = node(SectListScript);
  imageBanner = node(Node);

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    const { tab, house } = this.args;
    // Without a sect the requested tab gives way to the list, since the other pages need a sect
    // record.
    this.tabs.open(hasSect() ? tab : SectTab.List, shown => this.#showPage(shown));
    // Compared with undefined and not just tested for truth, so that a house numbered 0 would
    // still open.
    if (hasSect() && house !== undefined) void this.hall.enter(house);
    for (const [index, button] of this.tabs.buttons.entries()) this.onClick(button, this.#tellGuide, index);
    // An application may change without being accepted, so the hall is shown only if there is now
    // a sect.
    this.listen(
      sectService,
      SectServiceEvents.SectApplyChangeEvent,
      () => hasSect() && this.tabs.show(SectTab.Hall),
    );
    // Most changes to the sect's record leave the page alone; only the loss of the sect forces the
    // list.
    this.listen(
      sectService,
      SectServiceEvents.SectInfoChangeEvent,
      () => hasSect() || this.tabs.show(SectTab.List),
    );
  }

  protected override guideNodes() {
    // Keys are the numbers by which the guide asks for a node: the hall's doors go by house
    // number, and 6 and 100 come after the spread, so they would win over an equal key. Node 6
    // depends on the moment of asking: the close button with a sect, otherwise the button to
    // apply.
    return { ...this.hall.houses, 6: hasSect() ? this.btnClose : this.list.btnApplyAny, 100: this.btnClose };
  }

  #showPage(tab: SectTab): void {
    // Tabs and banner take turns: a player without a sect sees the banner and has no tabs to leave
    // the list by.
    this.tabs.node.visible = hasSect();
    this.imageBanner.visible = !hasSect();
    if (tab === SectTab.Members) this.members.open();
    if (tab === SectTab.List) this.list.open();
  }

  #tellGuide(tab: number): void {
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerSectTabChange, tab);
  }
}

function hasSect(): boolean {
  // Tests for null alone; the switches between list and hall all rest on this check.
  return ServiceCenter.sectService.getUserSectInfo().sect !== null;
}
