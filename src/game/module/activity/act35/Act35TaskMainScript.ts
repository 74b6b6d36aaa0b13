/*
 * Lists the ways to earn feast cards under three tabs: time online, packs to buy and ingots spent.
 * Switching a tab sets which parts are visible and then draws, and draw goes by the index of the
 * tabs. A timer keeps the online clock running and draws the whole view again when the minute
 * changes, since that may make a task claimable. The red dots are set for all three tabs,
 * whichever is open.
 */
import type { Act35RechargeDefine } from '@/config/rows/activityTypes';
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { Label, Node, node, nodes, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../../kit/TabsScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';
import type { FeastTask } from './Act35TaskItemScript';

type FeastTaskArgs = ActivityViewArgs & { tab?: number };

/**
 * Indexes both the tabs and tabDots, so the order must match the window's nodes.
 */
enum Tab {
  Online,
  Packs,
  Spending,
}

/** Where the cards of the opening feast are earned. */
export class Act35TaskMainScript extends ActivityViewBase<FeastTaskArgs> {
  protected readonly actType = ActType.ActType35;

  tabs = node(TabsScript);
  tabDots = nodes(Node);
  bannerNote = node(Label);
  boxOnline = node(Node);
  labelOnline = node(Label);
  labelRate = node(Label);
  tasks = node(CustomListScript<FeastTask>);
  packs = node(CustomListScript<Act35RechargeDefine>);

  /**
   * The full minutes shown last, against which #tick compares.
   */
  #minutes = 0;

  override onEnable(): void {
    this.bannerNote.text = LANG('activity.act35taskdec5');
    this.labelRate.text = LANG('activity.act35taskdec6');
    this.tabs.open(this.args.tab, tab => this.#showTab(tab));
    timers.every(this, DateUtil.TimeSecond, this.#tick);
    super.onEnable();
  }

  protected draw(): void {
    const { activityService, cfgService } = ServiceCenter;
    const tables = cfgService.activityContainer;
    const { actId } = this;
    const tab: Tab = this.tabs.index;
    if (tab === Tab.Packs) this.packs.updateView(tables.getAct35RechargeDefines(actId));
    else
      this.tasks.updateView(
        tab === Tab.Online ? tables.getAct35OnlineDefines(actId) : tables.getAct35CostDefines(actId),
      );
    this.tabDots[Tab.Online].visible = activityService.checkAct35OnlineRedState(actId);
    this.tabDots[Tab.Packs].visible = activityService.getAct35TaskDefineRed();
    this.tabDots[Tab.Spending].visible = activityService.checkAct35CostRedState(actId);
    this.#showOnlineTime();
  }

  /**
   * Online and Spending share one list, while Packs has its own. The tabs' index must already name
   * the new tab when this runs, because draw reads it from there and not from the argument.
   */
  #showTab(tab: Tab): void {
    const { activityService } = ServiceCenter;
    this.boxOnline.visible = tab === Tab.Online;
    this.labelRate.visible = tab === Tab.Spending;
    this.packs.node.visible = tab === Tab.Packs;
    this.tasks.node.visible = tab !== Tab.Packs;
    this.tasks.getList().value = 0;
    // Opening the packs counts as having seen them. The flag is cleared before draw, which reads
    // it again for the dot.
    if (tab === Tab.Packs && activityService.getAct35TaskDefineRed())
      activityService.changeAct35TaskDefineRed(false);
    this.draw();
  }

  /**
   * Within a minute just the label changes, so the lists are left alone. When the service's
   * minutes differ from those shown, draw refreshes rows and dots, and through #showOnlineTime
   * also #minutes.
   */
  #tick(): void {
    if (ServiceCenter.activityService.getAct35OnlineMinutes(this.actId) === this.#minutes)
      this.#showOnlineTime();
    else this.draw();
  }

  #showOnlineTime(): void {
    const { onLineTime, act35 } = this.record;
    // Adds the record's two online times, cuts them to whole seconds and never goes below 0. With
    // 125 seconds the label gets 2 minutes and 5 seconds.
    const seconds = Math.max(0, Math.floor((onLineTime + (act35?.onlineTime ?? 0)) / DateUtil.TimeSecond));
    this.#minutes = Math.floor(seconds / 60);
    this.labelOnline.text = LANG('activity.act35online', this.#minutes, seconds % 60);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.Act35TaskMainView]: FeastTaskArgs;
  }
}
