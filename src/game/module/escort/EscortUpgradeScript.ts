/*
 * Lets the player raise his car by paying, and then send it on its run. The car belongs to the
 * service and is read afresh through #car; the only state kept here is the tick for going straight
 * to the top. That tick, the car's define and the tokens owned decide the price together, so a
 * change to one of them here has to be followed by #showCost. Starting the run opens the road and
 * closes this window.
 */
import type { EscortDefine } from '@/config/rows/sect';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AlertUtil } from '@/game/view/AlertUtil';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay, followPrice } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ESCORT_TOKEN, priceOfRaise } from '@/services/escort/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from '../sect/SectViewBase';

const tokens = () => MaterialUtil.getMeterialCount(ESCORT_TOKEN);

/** Where the car is raised, and sent on its run. */
export class EscortUpgradeScript extends SectViewBase {
  cars = node(CustomListScript<EscortDefine>);
  barLucky = node(CustomProgressBar);
  boxCost = node(Node);
  imageCost = node(Image);
  labelOwned = node(Label);
  labelCost = node(Label);
  btnTop = node(Node);
  imageTick = node(Node);
  labelDiscount = node(Label);
  btnUpgrade = node(Node);
  btnStart = node(Node);
  labelTimes = node(Label);
  boxCrit = node(Node);

  #isTop = false;

  /**
   * #car asserts that there is a car, and this check is what entitles it to.
   */
  protected override prepare(): boolean {
    return ServiceCenter.escortService.getEscortInfo().car !== undefined;
  }

  override onEnable(): void {
    const { cfgService, timesService } = ServiceCenter;
    this.onFirstClick(this.btnTop, this.#onTop);
    this.onClick(this.btnUpgrade, this.#onUpgrade);
    this.onClick(this.btnStart, this.#onStart);
    this.labelDiscount.text = LANG('escort.discount', GameConst.escort_lucky_discount);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#showRuns);
    this.#showRuns();
    this.cars.setParam(cfgService.sectContainer.getEscortDefines());
    this.#showLuck();
    this.#showCost();
  }

  get #car() {
    return ServiceCenter.escortService.getEscortInfo().car!;
  }

  /**
   * Worked out at each reading, as the currency may change: one token can pay for a plain raise,
   * the tick may then ask 500 of another item, and once the token is spent the plain raise costs
   * 40 of that item.
   */
  get #price(): ItemRef {
    return priceOfRaise(this.#car.define, this.#isTop, tokens());
  }

  #showRuns(): void {
    this.labelTimes.text = ServiceCenter.escortService.runsLeft;
  }

  /**
   * At the top there is no next goal, so the bar gets 0 and the text MAX, and the cost is hidden.
   */
  #showLuck(): void {
    const { lucky, define } = this.#car;
    this.boxCost.visible = !define.isTop;
    this.barLucky.show(lucky, define.isTop ? 0 : define.cfgData.lucky, 'MAX');
  }

  #showCost(): void {
    const price = this.#price;
    const byTokens = price.id === ESCORT_TOKEN.id;
    followPrice(this.btnUpgrade, price);
    this.imageTick.visible = this.#isTop;
    this.imageCost.skin = MaterialUtil.getMaterialCfg(price)?.iconPath;
    // For tokens the two labels read as one, such as 1 and /1; for another currency the first
    // stays empty.
    this.labelOwned.text = byTokens ? tokens() : '';
    this.labelCost.text = byTokens ? `/${price.n}` : price.n;
  }

  #onTop(): void {
    if (this.#car.define.isTop) {
      Tips.shared.showTips(LANG('common.maxlevel'));
      return;
    }
    this.#isTop = !this.#isTop;
    this.#showCost();
  }

  #onUpgrade(): Promise<void> {
    // Taken before the waits, since the tick can be changed meanwhile; the price, the request and
    // the crit check must go by one choice.
    const isTop = this.#isTop;
    return checkAndPay(this.#price, async () => {
      const raise = await this.whileEnabled(ServiceCenter.escortService.escortUpgrade(isTop));
      if (!raise) return;
      if (raise.critRate > 1 && !isTop)
        void CritEffectUtil.showCritEffect(this.boxCrit, String(raise.critRate));
      this.cars.updateItems();
      this.#showCost();
      this.#showLuck();
    });
  }

  async #onStart(): Promise<void> {
    // Only a car below the top needs the player's consent, which is asked before the request goes
    // out.
    if (!this.#car.define.isTop && !(await AlertUtil.show(LANG('escort.escorttips')))) return;
    if (await this.whileEnabled(ServiceCenter.escortService.escortStart()))
      LocationUtil.shared.showLocationView(LocationIds.Sect.EscortMainView, {}, () => this.close());
  }
}
