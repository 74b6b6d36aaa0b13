/*
 * Shows how far a seat's treasure has grown and raises it by repeated steps. The button toggles an
 * AutoRun, whose steps each check the level and the material before asking the service. The page
 * draws from the service's record, anew after an upgrade or a change in the bag, and keeps just
 * the seat number itself.
 */
import { BASE_KEYS, type Properties, roundedUp } from '@/config/rows/properties';
import { FabaoServiceEvents } from '@/core/events/equipment/FabaoServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { listenToBag } from '@/services/bag/listenToBag';
import { FabaoUtil } from '@/services/fabao/FabaoUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AutoRun } from '../kit/AutoRun';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { FabaoPageBase } from './FabaoPageBase';

function shownAt(level: number, exp: number): Properties {
  // Progress inside the level counts too, so the values depend on exp as well as on the level.
  const values = FabaoUtil.getFabaoUpgradePropMap(level, exp);
  return Object.fromEntries(BASE_KEYS.map(key => [key, roundedUp(values[key])]));
}

/** Fills the treasure's level, step by step; a run ends with the level. */
export class FabaoUpgradeScript extends FabaoPageBase {
  values = node(PropertyRowsScript);
  boxStep = node(Node);
  boxTop = node(Node);
  bar = node(CustomProgressBar);
  cost = node(MaterialCostScript);
  btnUpgrade = node(Button);

  readonly run = new AutoRun({
    step: () => this.#step(),
    onChange: isRunning => {
      this.btnUpgrade.caption = LANG(isRunning ? 'common.stop' : 'common.upgrade');
    },
  });

  #seat = 0;

  override onEnable(): void {
    const { fabaoService } = ServiceCenter;
    this.onFirstClick(this.btnUpgrade, () => {
      GuideManager.getInstance().onTrigger(GuideTrigger.TriggerFabaoOneKeyClick);
      this.run.toggle();
    });
    listenToBag(this, this.#draw);
    this.listen(fabaoService, FabaoServiceEvents.FabaoUpgradeEvent, this.#draw);
  }

  /**
   * Without this a run would go on spending material after the page is gone.
   */
  override onDisable(): void {
    this.run.stop();
  }

  show(seat: number): void {
    this.#seat = seat;
    this.#draw();
  }

  get #record() {
    return ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(this.#seat);
  }

  #draw(): void {
    const { level, exp, openLevel } = this.#record;
    // The second column is the next level at exp 0. At the top there is no openLevel, so it gets
    // undefined.
    this.values.show(shownAt(level, exp), openLevel && shownAt(level + 1, 0));
    this.boxStep.visible = openLevel !== undefined;
    this.boxTop.visible = !openLevel;
    if (!openLevel) return;
    this.bar.show(exp, openLevel.cfgData.max);
    this.cost.updateMaterial(openLevel.cost);
  }

  async #step(): Promise<unknown> {
    const { exp, openLevel } = this.#record;
    if (!openLevel || !verifyMaterialEnough(openLevel.cost)) return false;
    // Stops before the request, so the step that fills the bar is the run's last. If a step gave
    // 10 and the bar held 100, exp 90 would stop here and exp 80 would not.
    if (exp + openLevel.cfgData.streng >= openLevel.cfgData.max) this.run.stop();
    return ServiceCenter.fabaoService.fabaoUpgrade(this.#seat);
  }
}
