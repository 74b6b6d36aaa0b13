import type { ItemRef } from '@/core/const/items';
import type { Script } from '@/engine';
import { goldEnoughTips, verifyMaterialEnough } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AutoRun } from './AutoRun';

/** What is fed from grade to grade: the mount, the wings or a spirit. */
export interface Fed {
  grade: { max: number; streng: number; cost: readonly ItemRef[] };
  exp: number;
  upGrade(isBuy: boolean): Promise<unknown>;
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
    if (this.isRunning || this.#canPay(feeder.asksOnce && this.#maySpendDiamonds)) super.toggle();
    else if (feeder.buys()) void this.#askForDiamonds();
    else verifyMaterialEnough(feeder.fed().grade.cost);
  }

  async #askForDiamonds(): Promise<void> {
    this.#maySpendDiamonds = await this.owner.whileEnabled(goldEnoughTips(this.#shortfall.n));
    if (this.#maySpendDiamonds) await this.start();
  }

  async #step(): Promise<unknown> {
    const fed = this.feeder.fed();
    const { max, streng } = fed.grade;
    if (max === 0 || !this.#canPay(this.#maySpendDiamonds)) return false;
    // The step that fills the grade is the run's last.
    if (fed.exp + streng >= max) this.stop();
    return fed.upGrade(this.feeder.buys());
  }

  /** The price of what is missing for one step. */
  get #shortfall(): ItemRef {
    const [item] = this.feeder.fed().grade.cost;
    return ServiceCenter.cfgService.shopContainer.getAutoBuyPrice({
      ...item,
      n: item.n - MaterialUtil.getMeterialCount(item),
    });
  }

  #canPay(withDiamonds = false): boolean {
    const price = this.#shortfall;
    if (price.n <= 0) return true;
    if (!this.feeder.buys()) return false;
    return withDiamonds ? MaterialUtil.goldCostEnough(price.n) : MaterialUtil.hasMaterialCount([price]);
  }
}
