/*
 * Drives a tab in which a look is picked, previewed, activated, raised level by level and put on
 * or taken off. What differs between the kinds of look comes through `face`, while levels and
 * prices are read afresh from the attire service and the config tables. `#level` is the hinge:
 * while it is undefined the tab offers activation, and afterwards the upgrade or the sign of the
 * top level. The drawing and the button handlers all work on `chosen`.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, nodes } from '@/engine';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { type LookDefine, lookTables } from '@/services/attire/looks';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { ActivationCostScript } from './ActivationCostScript';
import { gainsOf, ListTabBase, shownPower } from './ListTabBase';
import type { LookFace } from './lookFaces';

/** The weapon looks or the clothes: each is activated, raised and worn. */
export abstract class LookTabBase extends ListTabBase<LookDefine> {
  boxLevel = node(Node);
  labelLevel = node(Label);
  values = node(PropertyRowsScript);
  activation = node(ActivationCostScript);
  boxUpgrade = node(Node);
  costs = nodes(MaterialCostScript, 2);
  btnAction = node(Button);
  imageReady = node(Node);
  imageTop = node(Node);
  btnWear = node(Button);

  protected abstract readonly face: LookFace;

  protected get tab() {
    return this.face.tab;
  }

  override onEnable(): void {
    super.onEnable();
    // One button activates, and then offers the next level.
    this.onFirstClick(this.btnAction, () =>
      this.#level ? this.#offerUpgrade(this.#level) : this.#activate(),
    );
    // Showing undefined means wearing nothing of this kind, so a tap on the worn look takes it
    // off.
    this.onFirstClick(this.btnWear, () => this.face.show(this.#isWorn ? undefined : this.chosen.cfgData.id));
  }

  override get guideNode(): Node | undefined {
    const attire = ServiceCenter.attireService.getAttireInfo();
    // The level test comes first so that an owned look never draws the guide here, even if `isRed`
    // holds for it.
    return this.nextToActivate(
      ({ cfgData: { id } }) => !attire.levelOf(this.face.kind, id) && this.face.isRed(id),
      this.btnAction,
    );
  }

  protected rows(): LookDefine[] {
    return this.#tables.listed(ServiceCenter.playerService.userInfo.leadid);
  }

  protected wornId(): number | undefined {
    const shown = ServiceCenter.attireService.getAttireInfo().shown(this.face.kind);
    // A default look counts as nothing worn, so no row matches it and the button keeps offering to
    // wear.
    return this.face.isDefault(shown) ? undefined : shown;
  }

  protected draw({ cfgData: { id, cost } }: LookDefine): void {
    const level = this.#level;
    // Before activation the row of level 1 stands in, so the gains and the power shown are those
    // that activating brings.
    const row = this.#tables.level(id, level ?? 1)!;
    const isAtTop = level !== undefined && this.face.isMax(id, level);
    this.values.showGains(gainsOf(row));
    this.preview.updatePower(shownPower(row));
    this.boxLevel.visible = level !== undefined;
    this.labelLevel.text = LANG('general.wingequip.ji', level ?? 1);
    // An unowned look must have a cost. Just its first item is shown, while `#activate` checks the
    // whole list.
    this.activation.show(level ? undefined : cost![0]);
    this.boxUpgrade.visible = level !== undefined && !isAtTop;
    // The two prices are alternatives: slot 0 takes the first item of `cost1`, slot 1 that of
    // `cost2`.
    for (const [index, price] of [row.cfgData.cost1, row.cfgData.cost2].entries())
      if (price) this.costs[index].updateMaterial(price[0]);
    this.imageTop.visible = isAtTop;
    this.btnAction.visible = !isAtTop;
    this.btnAction.caption = LANG(level ? 'godweapon.upgrade1' : 'common.active');
    this.imageReady.visible = this.face.isRed(id);
    this.btnWear.caption = LANG(this.#isWorn ? 'attire.takeOff' : 'attire.wear');
  }

  get #tables() {
    return lookTables(this.face.kind, ServiceCenter.cfgService);
  }

  get #level(): number | undefined {
    return ServiceCenter.attireService.getAttireInfo().levelOf(this.face.kind, this.chosen.cfgData.id);
  }

  get #isWorn(): boolean {
    return this.wornId() === this.chosen.cfgData.id;
  }

  async #activate(): Promise<void> {
    const { id, cost } = this.chosen.cfgData;
    // The request goes out only when the materials suffice, and the show event follows only a
    // truthy answer.
    if (verifyMaterialEnough(cost!) && (await this.face.activate(id)))
      ServiceCenter.attireService.dispatchEvent(this.face.showEvent);
  }

  async #offerUpgrade(level: number): Promise<void> {
    const { id } = this.chosen.cfgData;
    // The row of the current level holds the price of the next step: going from 1 to 2 reads row
    // 1.
    const { cost1, cost2 } = this.#tables.level(id, level)!.cfgData;
    const isWanted = await answerOf<true>(agree =>
      LocationUtil.shared.showLocationView(LocationIds.Attire.AttireUpgradeView, {
        id,
        level,
        type: this.tab,
        cb: () => agree(true),
      }),
    );
    // `cost2` is tried only if `cost1` falls short, and the flag is true only when there is no
    // second price to fall back on. With no fragment left and 30 essence against a price of 20,
    // the first check fails, the second passes and the upgrade is sent.
    if (isWanted && (verifyMaterialEnough(cost1!, !cost2) || (cost2 && verifyMaterialEnough(cost2))))
      await this.face.upgrade(id);
  }
}
