import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes, taps, timers } from '@/engine';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { checkAndPay, confirmAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { worthOf } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { RedBallScript } from '../core/redball/RedBallScript';
import { chosenHole, inBag, type JewelPlace } from '../jewel/chosenHole';
import { JewelIconSimpleScript } from '../jewel/JewelIconSimpleScript';
import { keyOf } from '../jewel/jewelGain';
import { AutoBuyScript } from '../kit/AutoBuyScript';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { playOnce } from '../kit/playOnce';
import { MaterialCostScript } from '../material/MaterialCostScript';
import type { JewelArgs } from './ForgeJewelInfoScript';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Forge.ForgeJewelUpgradeView]: JewelArgs;
  }
}

const { PetEquipJewelPutOn, PetEquipJewelPutOff, PetEquipJewelCompose } = PetsServiceEvents;
const PULSE = { ms: 500, scale: 1.1 };
const AWARDS_MS = 500;

/** Three jewels become one of the next level. Those that would have to be bought pulse. */
export class ForgeJewelUpgradeScript extends ViewScriptBase<JewelArgs> {
  /** The two that are used up, and last the jewel itself. */
  slots = nodes(JewelIconSimpleScript, 3);
  nextIcon = node(JewelIconSimpleScript);
  values = node(PropertyRowsScript);
  buyNumLabel = node(Label);
  subOneImage = node(Node);
  addOneImage = node(Node);
  cost = node(MaterialCostScript);
  autoBuy = node(AutoBuyScript);
  btnUpgrade = node(Node);
  imageRed = node(RedBallScript);
  effectMerge = node(Node);
  boxCrit = node(Node);

  #place!: JewelPlace;
  /** As it is shown and priced. */
  #jewelId = 0;
  #count = 1;
  #isSwollen = false;

  override onEnable(): void {
    const { battleListService, petService } = ServiceCenter;
    const { jewelId } = this.args;
    this.#place =
      this.#origin === JewelComposeFrom.PackCompose
        ? inBag(jewelId)
        : chosenHole(this.#origin === JewelComposeFrom.PetCompose);
    this.onClick(this.subOneImage, this.#changeCount, -1);
    this.onClick(this.addOneImage, this.#changeCount, 1);
    this.autoBuy.button = this.btnUpgrade;
    this.onClick(this.btnUpgrade, this.#upgrade);
    this.listen(battleListService, BattleListServiceEvents.BattleListInfoChangedEvent, this.#follow);
    for (const event of [PetEquipJewelPutOn, PetEquipJewelPutOff, PetEquipJewelCompose])
      this.listen(petService, event, this.#follow);
    // A merge empties the bag before its answer comes, and all that it has used up would seem to be missing.
    listenToBag(this, () => timers.later(this, this.#drawCost));
    timers.every(this, PULSE.ms, this.#pulse);
    this.#show(this.#place.jewelId ?? jewelId);
  }

  get #origin(): JewelComposeFrom {
    return this.args.composeType ?? JewelComposeFrom.ForgeCompose;
  }

  get #jewel() {
    return ServiceCenter.jewelService.getMaterialById(this.#jewelId)!.cfgData;
  }

  get #toBuy(): number {
    return ServiceCenter.jewelService.getMissingCount(this.#jewelId, this.#origin, this.#count);
  }

  get #price(): ItemRef {
    const { cost } = ServiceCenter.cfgService.shopContainer.getJewelShopInfoByStype(this.#jewel.stype)!;
    return { ...cost, n: cost.n * this.#toBuy };
  }

  /** Whoever raised it, set another in its place or took it out: it is no longer what is shown and priced. */
  #follow(): void {
    const { jewelId } = this.#place;
    if (!jewelId) {
      this.close();
      return;
    }
    if (jewelId === this.#jewelId) return;
    this.#show(jewelId);
    // Who taps on means the same jewel, and none that has to be bought.
    if (this.#origin === JewelComposeFrom.PackCompose || this.#price.n > 0) taps.forget(this.btnUpgrade);
  }

  /** A jewel at the top has nothing to show here. */
  #show(jewelId: number): void {
    const { jewelService } = ServiceCenter;
    const jewel = jewelService.getMaterialById(jewelId)?.cfgData;
    if (!jewel?.next) {
      Tips.shared.showTips(LANG('common.maxlevel'));
      this.close();
      return;
    }
    this.#jewelId = jewelId;
    jewelService.setUpgradeJewelId(jewelId);
    jewelService.setJewelComposeType(this.#origin);
    for (const slot of this.slots) slot.updataView(jewelId);
    this.nextIcon.updataView(jewel.next);
    this.values.show(jewel, jewelService.getMaterialById(jewel.next)!.cfgData, [keyOf(jewel)]);
    this.#drawCost();
  }

  #drawCost(): void {
    this.buyNumLabel.text = this.#count;
    this.cost.updateMaterial(this.#price);
    this.autoBuy.show(this.#price.n);
  }

  #changeCount(step: number): void {
    this.#count = Math.max(1, this.#count + step);
    this.#drawCost();
  }

  #pulse(): void {
    const missing = Math.ceil(this.#toBuy / worthOf(this.#jewel.level));
    this.#isSwollen = !this.#isSwollen;
    for (const [index, slot] of this.slots.entries())
      slot.node.scale.set(this.#isSwollen && missing > index ? PULSE.scale : 1);
  }

  #upgrade(): Promise<void> {
    const [jewelId, count, price] = [this.#jewelId, this.#count, this.#price];
    const send = async () => {
      // A late answer may have changed the jewel or the bag since the player has agreed to the price.
      if (this.#place.jewelId !== jewelId || this.#price.n !== price.n) return;
      const made = await this.#place.upgrade(count);
      if (!made) return;
      // Owned by the tips, as this window may be gone by then.
      timers.once(Tips.shared, AWARDS_MS, () => Tips.shared.showMaterials(made.awards));
      if (!this.destroyed) this.#celebrate(made.cirtNum);
    };
    if (price.n === 0 || this.autoBuy.selected) return checkAndPay(price, send);
    return confirmAndPay(LANG('forge.jewelbuytips', price.n), price, send);
  }

  #celebrate(cirtNum: number): void {
    if (this.#origin !== JewelComposeFrom.PetCompose) this.#count = 1;
    this.#drawCost();
    this.#follow();
    this.imageRed.refreshRedBall();
    playOnce(this.effectMerge);
    if (cirtNum > 0) void CritEffectUtil.showCritEffect(this.boxCrit, String(cirtNum));
  }
}
