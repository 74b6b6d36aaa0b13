/*
 * Shows two investment plans on tabs, with their rungs, total rewards and the sale. The chosen tab
 * is the single source of the plan: `#plan` is read afresh by the draw, the sale and the purchase.
 * A draw fills the list first, then the dots and the sale, and last scrolls to the rung that
 * matters. The end of the countdown refreshes the sale part alone.
 */
import type { Act26Define } from '@/config/rows/activityTypes';
import { Act26Plan, ActType } from '@/core/const/activity/activity';
import { PLAN_PRODUCTS } from '@/core/const/activity/investment';
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Label, Node, node, nodes, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../../kit/CountdownScript';
import { TabsScript } from '../../kit/TabsScript';
import { MaterialListScript } from '../../material/MaterialListScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

/**
 * The order is that of the tabs and their dots, as both are matched to plans by index.
 */
const PLANS = [Act26Plan.Enjoy, Act26Plan.Glory];

/** The two plans of the zero-cost investment, a tab each. */
export class ZeroRmbScript extends ActivityViewBase {
  protected readonly actType = ActType.ActType26;

  tabs = node(TabsScript);
  tabDots = nodes(Node);
  totals = node(MaterialListScript);
  rows = node(CustomListScript<Act26Define>);
  boxDeadline = node(Node);
  deadline = node(CountdownScript);
  btnBuy = node(Button);
  labelTip = node(Label);

  /** The list moves only when this changes, not under the finger of one who is looking ahead. */
  #focus: Act26Define | undefined;

  override onEnable(): void {
    this.onClick(this.btnBuy, () => {
      // Looked up at the press, so the order is for the plan whose tab is open then.
      const rechargeId = PLAN_PRODUCTS[this.#plan];
      ServiceCenter.rechargeService.playerRechargeOrder(rechargeId, { rechargeId });
    });
    // The first tab is opened ahead of the base's `onEnable`, as a draw needs the tab's index to
    // know its plan.
    this.tabs.open(0, () => this.draw());
    super.onEnable();
  }

  protected draw(): void {
    const { activityService, cfgService } = ServiceCenter;
    const rungs = cfgService.activityContainer.getAct26TypeDefines(this.actId, this.#plan);
    // The total reward is taken from the first rung; a plan without rungs shows an empty list.
    this.totals.updataMaterials(rungs[0]?.cfgData.showreward ?? []);
    this.rows.updateView(rungs);
    // Dots are set for both plans, so the hidden tab can show that something waits there.
    for (const [tab, plan] of PLANS.entries())
      this.tabDots[tab].visible = activityService.act26RedType(this.actId, plan);
    this.#showSale();
    this.#scrollToFocus(rungs);
  }

  get #plan(): Act26Plan {
    return PLANS[this.tabs.index];
  }

  #showSale(): void {
    // Without a record nothing counts as bought and the end time is 0, so the sale reads as over.
    const { isEnjoyRecharge, isGloryRecharge, endTime = 0 } = this.record.act26 ?? {};
    const isBought = this.#plan === Act26Plan.Enjoy ? isEnjoyRecharge : isGloryRecharge;
    const product = ServiceCenter.rechargeService.getRechargeInfoById(PLAN_PRODUCTS[this.#plan]);
    this.boxDeadline.visible = !isBought;
    // A plan can be bought until the end time and not at it. Whenever this button is hidden the
    // tip takes its place, saying either that the plan is bought or that the sale has ended.
    this.btnBuy.visible = !isBought && ServerTimeUtil.now() < endTime;
    // A dash stands for the price while the product is not known.
    this.btnBuy.caption = LANG('activity.touzirmb', product?.rmb ?? '-');
    this.labelTip.visible = !this.btnBuy.visible;
    this.labelTip.text = LANG(isBought ? 'activity.yitouzi' : 'activity.touziend');
    // When time runs out the sale is shown again, which swaps the button for the tip without
    // touching the list.
    this.deadline.until(endTime, {
      done: () => this.#showSale(),
    });
  }

  #scrollToFocus(rungs: Act26Define[]): void {
    const { activityService } = ServiceCenter;
    const reached = rungs.filter(row => activityService.canAct26Claim(this.actId, row.cfgData.id));
    // Picks the first claimable rung not yet claimed, else the last one reached, else the first.
    // With rungs 1 to 3 reached and 1 claimed, that is rung 2; with all three claimed, it is rung
    // 3.
    const focus =
      reached.find(row => !activityService.isAct26Claimed(this.actId, row.cfgData.id)) ??
      reached.at(-1) ??
      rungs[0];
    // Rungs are compared as objects, so a change of tab counts as a new focus. An empty plan gives
    // undefined, which equals the starting value and so causes no scroll on the first draw.
    if (focus !== this.#focus)
      timers.afterFrames(this, 2, () => this.rows.scrollToItem(rungs.indexOf(focus)));
    this.#focus = focus;
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.ZeroRmbView]: ActivityViewArgs;
  }
}
