/*
 * Draws one dish with its price and its three gains, and sells it. The row is looked up by dishId
 * on each use, so dishId must be set before the script is enabled, as onEnable draws at once. A
 * tap passes through checkAndPay to the service; the RefreshTimes event draws the item again and
 * so keeps the button in step with the turns left.
 */
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Button, Label, node, Script } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../../material/MaterialCostScript';

/** One dish of the feast. */
export class SectPartyItemScript extends Script {
  dishId = 0;

  labelName = node(Label);
  labelWealth = node(Label);
  labelDevote = node(Label);
  labelScore = node(Label);
  cost = node(MaterialCostScript);
  btnEat = node(Button);

  get #dish() {
    // An id without a row throws here, in drawing as well as in a tap.
    return ServiceCenter.cfgService.sectContainer.getSectPartyDefine(this.dishId)!.cfgData;
  }

  override onEnable(): void {
    const { sectService, timesService } = ServiceCenter;
    this.onClick(this.btnEat, () =>
      checkAndPay(this.#dish.cost, () => sectService.sectpartyEat(this.dishId)),
    );
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { name, money, contribute, party, cost } = this.#dish;
    this.labelName.text = name;
    this.labelWealth.text = `+${money}`;
    this.labelDevote.text = `+${contribute}`;
    this.labelScore.text = `+${party}`;
    this.cost.updateMaterial(cost);
    // No turns left makes the button both grey and dead.
    this.btnEat.grey = this.btnEat.disabled =
      ServiceCenter.timesService.getSubNumById(TimesId.Sectparty) === 0;
  }
}
