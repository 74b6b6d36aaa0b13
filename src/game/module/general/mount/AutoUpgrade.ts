/*
 * Feeds a ride over and over: an `AutoRun` keeps the running state and is given `#step`, which
 * sends one `upGrade` request. The owner reports each reply through `goOn`, which moves the run
 * on. The choice to buy missing ingots is kept in the player's client data, while the consent to
 * spend diamonds is held in this object.
 */
import type { Script } from '@/engine';
import { AlertAnswer } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AutoRun } from '../../kit/AutoRun';
import type { RideFace } from './rideFaces';

/** Feeds a ride, one request for each reply, until the grade is full or something runs out. */
export class AutoUpgrade {
  readonly #run: AutoRun;
  /** The player has agreed that diamonds stand in for missing ingots. */
  #maySpendDiamonds = false;

  constructor(
    private readonly tab: Script,
    private readonly face: RideFace,
    onChange: (isRunning: boolean) => void,
  ) {
    this.#run = new AutoRun({ step: () => this.#step(), onChange });
    // Tells the owner of the resting state at once, before there has been any change.
    onChange(false);
  }

  get buys(): boolean {
    return ServiceCenter.playerService.getClientData(this.face.autoBuyKey) === 'true';
  }

  set buys(buys: boolean) {
    if (buys !== this.buys) ServiceCenter.playerService.updateClientData(this.face.autoBuyKey, String(buys));
  }

  toggle(): void {
    // A running feed can be stopped whatever the player owns. To start one, the material or the
    // ingots must be at hand; otherwise, with buying on, consent to diamonds is asked for first
    // and `#onConsent` starts the run.
    if (this.#run.isRunning || this.#canPay(false)) this.#run.toggle();
    else if (this.buys)
      CommonViewUtil.goldEnoughTips(
        this.#price.n,
        this.tab.whileEnabled(answer => this.#onConsent(answer)),
      );
    else CommonViewUtil.verifyMaterialEnough(this.face.ride.grade.cost);
  }

  stop(): void {
    this.#run.stop();
  }

  /** After a reply. */
  goOn(): void {
    this.#run.next();
  }

  get #price() {
    const { rules, grade } = this.face.ride;
    return rules.priceOf(grade.cost[0]);
  }

  /**
   * Material in the bag is enough by itself. Failing that, a price counts only while buying is on,
   * and the flag chooses whether diamonds may cover it.
   */
  #canPay(withDiamonds: boolean): boolean {
    if (MaterialUtil.hasMaterialCount(this.face.ride.grade.cost)) return true;
    if (!this.buys) return false;
    return withDiamonds
      ? MaterialUtil.goldCostEnough(this.#price.n)
      : MaterialUtil.hasMaterialCount([this.#price]);
  }

  #onConsent(answer: AlertAnswer): void {
    if (answer !== AlertAnswer.Ok) return;
    this.#maySpendDiamonds = true;
    this.#run.toggle();
  }

  #step(): void {
    const { ride } = this.face;
    const canPay = this.#canPay(this.#maySpendDiamonds);
    // Stopping first makes the request below the last one. With 90 exp, a gain of 10 and a maximum
    // of 100 this feed fills the grade, so it is still sent but no other follows.
    if (!canPay || ride.exp + ride.grade.streng >= ride.grade.max) this.stop();
    if (canPay)
      ride.upGrade(
        this.buys,
        this.tab.whileEnabled(() => this.stop()),
      );
  }
}
