import type { BossType } from '@/core/const/contest/boss';
import type { ItemRef } from '@/core/const/items';
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { checkAndPay } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ReviveBase } from './ReviveBase';

export interface ReviveOffer {
  /** Of the killer, as plain text. */
  name: string;
  /** Of the revival that comes by itself, where there is one. */
  reviveTime?: number;
  costMaterial?: ItemRef;
  /** With it, the popup says that only the boss's death pays. */
  bossType?: BossType;
  /** A use of this counter takes the place of the price. */
  timesId?: number;
}

export interface ReviveArgs extends ReviveOffer {
  outCb?: () => void;
  reviveCb?: () => void;
  /** Runs when the revival's time has come. */
  hideCb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossReviveView]: ReviveArgs;
  }
}

/** A longer wait is shown as a clock. */
const MOST_PLAIN_MS = 600_000;
const WITHOUT_CLOCK_SHIFT = 50;

/** On a boss's field or in an event the dead player waits, pays or leaves. The popup itself sends nothing. */
export class BossReviveScript extends ReviveBase<ReviveArgs> {
  imageOutBtn = node(Node);
  boxCost = node(Node);
  labSubTime = node(Label);
  labelBossRewardDes = node(Node);
  labelDec = node(Label);

  override onAwake(): void {
    this.onFirstClick(this.imageOutBtn, () => this.#closeAnd(this.args.outCb));
    this.onFirstClick(this.imageReviveBtn, this.#revive);
  }

  override onEnable(): void {
    const { cfgService, timesService } = ServiceCenter;
    const { name, reviveTime, costMaterial, bossType, timesId } = this.args;
    const price = timesId ? cfgService.coreContainer.getTimesInfoById(timesId)?.firstCost?.[0] : costMaterial;
    const usesLeft = timesId && reviveTime === undefined ? timesService.getSubNumById(timesId) : 0;
    this.show(name, price?.n);
    this.labelBossRewardDes.visible = bossType !== undefined;
    this.boxCost.visible = usesLeft === 0;
    this.labelDec.visible = usesLeft > 0;
    if (timesId)
      this.labelDec.text = LANG('jzlx.revivedec', `${usesLeft}/${timesService.getTimesMax(timesId)}`);
    if (reviveTime === undefined) {
      this.htmlKillDes.y += WITHOUT_CLOCK_SHIFT;
      return;
    }
    this.fontTime.visible = reviveTime - ServerTimeUtil.now() < MOST_PLAIN_MS;
    this.labSubTime.visible = !this.fontTime.visible;
    this.countTo(reviveTime);
  }

  protected override drawTime(seconds: number): void {
    super.drawTime(seconds);
    this.labSubTime.text = DateUtil.formartSec(seconds);
  }

  protected override timeUp(): void {
    this.#closeAnd(this.args.hideCb);
  }

  async #revive(): Promise<void> {
    const { costMaterial, timesId, reviveCb } = this.args;
    const revive = this.whileEnabled(() => this.#closeAnd(reviveCb));
    if (!timesId && costMaterial) await checkAndPay(costMaterial, revive);
    else if (
      !timesId ||
      ServiceCenter.timesService.getSubNumById(timesId) > 0 ||
      (await CommonViewUtil.showBuyTimesView(timesId, LANG('jzlx.revivenumdec')))
    )
      revive();
  }

  #closeAnd(next?: () => void): void {
    this.close();
    next?.();
  }
}
