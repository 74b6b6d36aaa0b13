/*
 * Runs the first payment window: products to buy while nothing is paid, then one gift a day to
 * claim. The current day is worked out from the payment time in the activity record, and the
 * chosen tab gives the day on view. Everything drawn follows from the claim state of a day, which
 * the button, the red mark, the dots and the claim itself all take from #stateOf.
 */
import { ActType, FIRST_CHARGE_DAYS } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { RechargeType } from '@/core/const/trade/shop';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, nodes } from '@/engine';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ClaimState, claimState } from '../../kit/claims';
import { TabsScript } from '../../kit/TabsScript';
import { MaterialListScript } from '../../material/MaterialListScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';
import { FirstChargeItemScript } from './FirstChargeItemScript';

/** The products of a first payment, and after it the gifts of three days. */
export class FirstChargeScript extends ActivityViewBase {
  tabs = node(TabsScript);
  dayDots = nodes(Node);
  rewards = node(MaterialListScript);
  boxProducts = node(Node);
  products = nodes(FirstChargeItemScript);
  boxClaim = node(Node);
  btnClaim = node(Button);
  imageRed = node(Node);
  labelClaim = node(Label);

  protected readonly actType = ActType.ActType7;

  /** 0 before the first payment. */
  get #today(): number {
    const time = this.record.act7?.time;
    // Counts days from the payment and stops at the last gift day, so a player who returns late
    // still lands on an existing row.
    return time ? Math.min(ActivityUtil.daySince(time), FIRST_CHARGE_DAYS) : 0;
  }

  get #day(): number {
    // Tabs count from 0 and days from 1.
    return this.tabs.index + 1;
  }

  override onAwake(): void {
    this.onClick(this.btnClaim, this.#claim);
    const products = ServiceCenter.rechargeService.getRechargeInfosByType(RechargeType.FirstCharge);
    // Cards beyond the end of the product list get undefined and hide themselves; the first
    // product alone is marked.
    for (const [index, card] of this.products.entries()) card.show(products[index], index === 0);
  }

  override onEnable(): void {
    // Before payment today is 0, and Math.max keeps the index at 0 instead of -1. The tab is
    // chosen ahead of super.onEnable, so #day is settled by then.
    this.tabs.open(Math.max(this.#today - 1, 0), () => this.draw());
    super.onEnable();
  }

  protected draw(): void {
    const state = this.#stateOf(this.#day);
    this.rewards.updateReward(this.#rowOf(this.#day).reward);
    this.boxProducts.visible = this.#today === 0;
    this.boxClaim.visible = this.#today > 0;
    this.btnClaim.caption = LANG(state === 'done' ? 'zhizun.geted' : 'zhizun.get');
    this.btnClaim.grey = state !== 'ready';
    this.imageRed.visible = state === 'ready';
    this.labelClaim.text = state === 'open' ? LANG('activity.actfirstchargedes1', this.#day) : '';
    for (const [index, dot] of this.dayDots.entries()) dot.visible = this.#stateOf(index + 1) === 'ready';
  }

  #rowOf(day: number) {
    // A day without a config row throws here, so each tab and each dot needs its row.
    return ServiceCenter.cfgService.activityContainer.getAct7Define(this.actId, day)!.cfgData;
  }

  #stateOf(day: number): ClaimState {
    // A day is reached once today has caught up with it: on day 2, days 1 and 2 can be claimed and
    // day 3 is still open.
    return claimState(day <= this.#today, !!this.record.act7?.gotIds.includes(this.#rowOf(day).id));
  }

  #claim(): void {
    const state = this.#stateOf(this.#day);
    // A grey button still answers, so a tap on a claimed or future day gets a tip and no request
    // is sent.
    if (state === 'ready')
      ServiceCenter.activityService.activityAct7Claims(this.actId, this.#rowOf(this.#day).id);
    else Tips.shared.showTips(LANG(state === 'done' ? 'zhizun.geted' : 'sect.sectguardreceivetips'));
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.FirstChargeView]: ActivityViewArgs;
  }
}
