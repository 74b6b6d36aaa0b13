/*
 * Shows the wish that the player can make now, its cost and rewards, the log of earlier wishes and
 * how much more recharging earns the next one. All of it is derived from the record: the recharged
 * sum decides which wishes are within reach, and gotIds tells which of them are used. Making a
 * wish goes through a payment check to the activity service, and no result is kept here.
 */
import { ActType } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay } from '@/game/view/shortage';
import type { msgActivity } from '@/generated/messages';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { MaterialListScript } from '../../material/MaterialListScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

const tables = () => ServiceCenter.cfgService.activityContainer;
const dateOf = (time: number) => ServerTimeUtil.formatDate(time, 'YYYY.MM.dd');

/** The festival's wishes, of which recharging earns more. */
export class Activity33MianScript extends ActivityViewBase {
  protected readonly actType = ActType.ActType33;

  labelTime = node(Label);
  btnOdds = node(Node);
  rewards = node(MaterialListScript);
  logs = node(CustomListScript<msgActivity.DrawLog>);
  boxHint = node(Node);
  labelMore = node(Label);
  labelAtLimit = node(Node);
  cost = node(MaterialCostScript);
  btnWish = node(Button);
  labelLeft = node(Label);

  override onAwake(): void {
    this.onClick(this.btnWish, this.#makeWish);
    this.onClick(this.btnOdds, () =>
      LocationUtil.shared.showLocationView(LocationIds.Activity.ActTanBaoExplainView, {
        listData: tables().getAct33ExplainDefines(this.#wish.prob),
      }),
    );
  }

  protected draw(): void {
    const { openTime, endTime, act33 } = this.record;
    // What is still to be paid for the next wish: with 60 paid towards 100 it is 40, and the hint
    // shows. At 0 or below, boxHint hides the text.
    const missing = this.#next.rmb - this.#paid;
    // The limit is reached once gotIds holds all the rows of this activity. An empty table would
    // count as reached too.
    const isAtLimit = tables()
      .getAct33Defines(this.actId)
      .every(row => this.#isUsed(row.cfgData.id));
    this.labelTime.text = `${LANG('activity.acttimetitle')}:${dateOf(openTime)}-${dateOf(endTime)}`;
    this.logs.updateView(act33?.logs.toReversed());
    this.cost.updateMaterial(this.#wish.cost[0]);
    this.rewards.updateReward(this.#wish.reward);
    this.labelLeft.text = `${LANG('common.subNumDec')}:${ActivityUtil.getAct33SubNum(this.actId)}`;
    this.labelMore.text = LANG('common.yuan', missing);
    this.boxHint.visible = missing > 0;
    this.btnWish.greyedOut = this.labelAtLimit.visible = isAtLimit;
    this.labelLeft.visible = !isAtLimit;
  }

  get #paid(): number {
    return this.record.act33?.rechargeNum ?? 0;
  }

  /** The first wish that is still to be earned, or else the last. */
  get #next() {
    return tables().getAct33Define(tables().getNextAct33Ids(this.#paid, this.actId)[0])!.cfgData;
  }

  /**
   * The first wish within the paid sum that isn't used. With wishes 1 and 2 in reach and 1 used,
   * it is 2. With both used, find gives undefined, and #next stands in so that the view still has
   * a cost and rewards to show.
   */
  get #wish() {
    const unused = tables()
      .getAct33IdsByRmb(this.#paid, this.actId)
      .find(id => !this.#isUsed(id));
    return tables().getAct33Define(unused)?.cfgData ?? this.#next;
  }

  #isUsed(id: number): boolean {
    return !!this.record.act33?.gotIds.includes(id);
  }

  /**
   * With no wishes left, the button leads to recharging instead. The id is read together with the
   * cost, before the payment check, so the claim is for the wish whose price was checked even if
   * the record changes in between.
   */
  #makeWish(): void {
    const { id, cost } = this.#wish;
    if (ActivityUtil.getAct33SubNum(this.actId) <= 0) ActivityUtil.showRechargeView();
    else checkAndPay(cost[0], () => ServiceCenter.activityService.activityAct33Claims(this.actId, id));
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.Activity33MainView]: ActivityViewArgs;
  }
}
