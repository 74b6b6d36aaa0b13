/*
 * Hosts the carnival's three pages under one set of tabs and keeps the red dots of the gift and
 * the turntable. The pages don't know each other: they send events from their nodes, and the
 * listeners set up in onAwake switch the tab. On enabling, the view picks a first tab and hands
 * the actId to the page that opens.
 */
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Node, node } from '@/engine';
import { listenToBag } from '@/services/bag/listenToBag';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../../kit/TabsScript';
import { ActivityBaseScript } from '../ActivityBaseScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

type CarnivalArgs = ActivityViewArgs & { tab?: number };

/**
 * The values serve as tab indexes in page, show and open, so their order must match that of the
 * tabs in the window.
 */
enum Tab {
  Gift,
  Turntable,
  Tasks,
}

/** The weekend carnival: the day's gift, a turntable, and the tasks that earn its tokens. */
export class Activity31MianScript extends ActivityViewBase<CarnivalArgs> {
  protected readonly actType = ActType.ActType31;

  tabs = node(TabsScript);
  redGift = node(Node);
  redTurntable = node(Node);

  override onAwake(): void {
    const pageOf = (tab: Tab) => this.tabs.page(ActivityBaseScript, tab)!.node;
    pageOf(Tab.Tasks).on(ActivityServiceEvents.Act31ClickGo, () => this.tabs.show(Tab.Turntable));
    pageOf(Tab.Turntable).on(ActivityServiceEvents.Act31ClickLuckyGo, () => this.tabs.show(Tab.Tasks));
  }

  override onEnable(): void {
    const { activityService } = ServiceCenter;
    const { actId } = this;
    super.onEnable();
    listenToBag(this, this.draw);
    // A tab passed in the arguments wins, so 2 opens the tasks even while a gift waits. Without
    // one, the gift comes first as long as its daily reward check holds, and otherwise the
    // turntable.
    const first =
      this.args.tab || (activityService.checkAct31DailyRewardRedState(actId) ? Tab.Gift : Tab.Turntable);
    this.tabs.open(first, () => this.tabs.page(ActivityBaseScript)?.updateView({ actId }));
  }

  protected draw(): void {
    const { activityService } = ServiceCenter;
    this.redGift.visible = activityService.checkAct31DailyRewardRedState(this.actId);
    this.redTurntable.visible = activityService.checkAct31LuckyTurntableRedState(this.actId);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.Activity31MainView]: CarnivalArgs;
  }
}
