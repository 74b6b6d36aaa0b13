import type { ItemRef } from '@/core/const/items';
import type { Script } from '@/engine';
import { AlertAnswer } from '@/game/view/AlertUtil';
import { goldEnoughTips, verifyMaterialEnough } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AutoRun } from './AutoRun';

/** What is fed from grade to grade: the mount, the wings or a spirit. */
export interface Fed {
  grade: { max: number; streng: number; cost: readonly ItemRef[] };
  exp: number;
  upGrade(isBuy: boolean, onFailed: () => void): void;
}

export interface AutoUpgradeHost {
  fed(): Fed;
  /** Whether ingots may pay for what is missing. */
  buys(): boolean;
  onChange(isRunning: boolean): void;
  /** The consent to spend diamonds also spares later presses the question. */
  asksOnce?: boolean;
}

/** Feeds until the grade is full or something runs out; diamonds are never spent without the player's consent. */
export class AutoUpgrade extends AutoRun {
  #maySpendDiamonds = false;

  constructor(
    private readonly owner: Script,
    private readonly feeder: AutoUpgradeHost,
  ) {
    super({ step: () => this.#step(), onChange: feeder.onChange });
  }

  override toggle(): void {
    const { feeder } = this;
    if (this.isRunning || this.#canPay(this.#maySpendDiamonds && !!feeder.asksOnce)) super.toggle();
    else if (feeder.buys())
      goldEnoughTips(
        this.#shortfall.n,
        this.owner.whileEnabled(answer => this.#onAnswer(answer)),
      );
    else verifyMaterialEnough(feeder.fed().grade.cost);
  }

  /** The price of what is missing for one step. */
  get #shortfall(): ItemRef {
    const [item] = this.feeder.fed().grade.cost;
    return ServiceCenter.cfgService.shopContainer.getAutoBuyPrice({
      ...item,
      n: item.n - MaterialUtil.getMeterialCount(item),
    });
  }

  #canPay(withDiamonds: boolean): boolean {
    const price = this.#shortfall;
    if (price.n <= 0) return true;
    if (!this.feeder.buys()) return false;
    return withDiamonds ? MaterialUtil.goldCostEnough(price.n) : MaterialUtil.hasMaterialCount([price]);
  }

  #onAnswer(answer: AlertAnswer): void {
    this.#maySpendDiamonds = answer === AlertAnswer.Ok;
    if (this.#maySpendDiamonds && !this.isRunning) super.toggle();
  }

  #step(): void {
    const fed = this.feeder.fed();
    const canFeed = fed.grade.max > 0 && this.#canPay(this.#maySpendDiamonds);
    if (!canFeed || fed.exp + fed.grade.streng >= fed.grade.max) this.stop();
    if (canFeed)
      fed.upGrade(
        this.feeder.buys(),
        this.owner.whileEnabled(() => this.stop()),
      );
  }
}
