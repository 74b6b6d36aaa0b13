import type { ItemRef } from '@/core/const/items';
import type { Script } from '@/engine';
import { goldEnoughTips, ignoresTap, missingPrice, verifyMaterialEnough } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import type { AutoBuyScript } from './AutoBuyScript';
import { AutoRun } from './AutoRun';

/** What is fed from grade to grade: the mount, the wings or a spirit. */
export interface Fed {
  grade: { max: number; streng: number; cost: readonly ItemRef[] };
  exp: number;
  /** Whether the answer to a step is still to come. */
  isFeeding: boolean;
  upGrade(isBuy: boolean): Promise<unknown>;
}

export interface AutoUpgradeHost {
  fed(): Fed;
  autoBuy(): AutoBuyScript;
  onChange(isRunning: boolean): void;
  /** The consent to spend diamonds also spares later presses the question. */
  asksOnce?: boolean;
}

/** Feeds until the grade is full or something runs out; diamonds are never spent without the player's consent. */
export class AutoUpgrade extends AutoRun {
  #grade: Fed['grade'] | undefined;
  #buys = false;
  #maySpendDiamonds = false;

  constructor(
    private readonly owner: Script,
    private readonly feeder: AutoUpgradeHost,
  ) {
    super({ step: () => this.#step(), onChange: feeder.onChange });
  }

  override toggle(): void {
    const { feeder } = this;
    const isPaid = !this.isRunning && feeder.autoBuy().selected;
    if (isPaid && ignoresTap(this.#priceOf(this.#stepsLeft))) return;
    if (this.isRunning || this.#canPay(feeder.asksOnce && this.#maySpendDiamonds)) super.toggle();
    else if (feeder.autoBuy().selected) void this.#askForDiamonds();
    else verifyMaterialEnough(feeder.fed().grade.cost);
  }

  override start(): Promise<void> {
    this.#grade = this.feeder.fed().grade;
    this.#buys = this.feeder.autoBuy().selected;
    this.#maySpendDiamonds ||= this.feeder.autoBuy().tellsDiamonds;
    return super.start();
  }

  showPrice(): void {
    this.feeder.autoBuy().show(this.#priceOf(this.#stepsLeft).n, this.#maySpendDiamonds);
  }

  async #askForDiamonds(): Promise<void> {
    const [need, most] = [1, this.#stepsLeft].map(steps => this.#priceOf(steps).n);
    this.#maySpendDiamonds = await this.owner.whileEnabled(goldEnoughTips(need, undefined, most));
    this.showPrice();
    if (this.#maySpendDiamonds) await this.start();
  }

  async #step(): Promise<unknown> {
    const fed = this.feeder.fed();
    const { max, streng } = fed.grade;
    // A lucky step may have filled the grade early, or the box been ticked since: the press was told no price for that.
    const isTold = fed.grade === this.#grade && (this.#buys || this.#priceOf(1).n === 0);
    if (!isTold || !this.#canPay(this.#maySpendDiamonds)) return false;
    // The step that fills the grade is the run's last.
    if (fed.exp + streng >= max) this.stop();
    return fed.upGrade(this.feeder.autoBuy().selected);
  }

  /** Until the grade is full, if no step is a lucky one. What one under way eats is gone from the bag before its answer comes. */
  get #stepsLeft(): number {
    const { grade, exp, isFeeding } = this.feeder.fed();
    return Math.ceil((grade.max - exp) / grade.streng) - Number(isFeeding);
  }

  /** The price of what is missing for so many steps. */
  #priceOf(steps: number): ItemRef {
    const [item] = this.feeder.fed().grade.cost;
    return missingPrice({ ...item, n: steps * item.n });
  }

  #canPay(withDiamonds = false): boolean {
    const price = this.#priceOf(1);
    if (price.n === 0) return true;
    if (!this.feeder.autoBuy().selected) return false;
    return withDiamonds ? MaterialUtil.goldCostEnough(price.n) : MaterialUtil.hasMaterialCount([price]);
  }
}
