import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type JewelComposed, JewelServiceEvents } from '@/core/events/equipment/JewelServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { ShopEvents } from '@/core/events/trade/ShopEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { checkAndPay, confirmAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { worthOf } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { RedBallScript } from '../core/redball/RedBallScript';
import { chosenHole } from '../jewel/chosenHole';
import { JewelIconSimpleScript } from '../jewel/JewelIconSimpleScript';
import { keyOf } from '../jewel/jewelGain';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { playOnce } from '../kit/playOnce';
import { MaterialCostScript } from '../material/MaterialCostScript';
import type { JewelArgs } from './ForgeJewelInfoScript';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Forge.ForgeJewelUpgradeView]: JewelArgs;
  }
}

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
  checkAutoBuy = node(CustomRadio);
  btnUpgrade = node(Node);
  imageRed = node(RedBallScript);
  effectMerge = node(Node);
  boxCrit = node(Node);

  #jewelId = 0;
  #count = 1;
  #isSwollen = false;

  override onEnable(): void {
    if (!this.#take(this.args.jewelId)) {
      this.close();
      return;
    }
    const { jewelService, petService, shopService } = ServiceCenter;
    this.onClick(this.subOneImage, this.#changeCount, -1);
    this.onClick(this.addOneImage, this.#changeCount, 1);
    this.onClick(this.btnUpgrade, this.#upgrade);
    this.listen(jewelService, JewelServiceEvents.JewelComposeEvent, ({ data }) => {
      this.#count = 1;
      this.#onComposed(data);
    });
    this.listen(petService, PetsServiceEvents.PetEquipJewelCompose, ({ data }) => this.#onComposed(data));
    this.listen(shopService, ShopEvents.ShopBuyEvent, this.#drawCost);
    timers.every(this, PULSE.ms, this.#pulse);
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

  /** Shows a jewel, or tells that it is at the top. */
  #take(jewelId: number): boolean {
    const { jewelService } = ServiceCenter;
    const jewel = jewelService.getMaterialById(jewelId)?.cfgData;
    if (!jewel?.next) {
      Tips.shared.showTips(LANG('common.maxlevel'));
      return false;
    }
    this.#jewelId = jewelId;
    jewelService.setUpgradeJewelId(jewelId);
    jewelService.setJewelComposeType(this.#origin);
    for (const slot of this.slots) slot.updataView(jewelId);
    this.nextIcon.updataView(jewel.next);
    this.values.show(jewel, jewelService.getMaterialById(jewel.next)!.cfgData, [keyOf(jewel)]);
    this.#drawCost();
    return true;
  }

  #drawCost(): void {
    this.buyNumLabel.text = this.#count;
    this.cost.updateMaterial(this.#price);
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
    const [price, count, origin, { next }] = [this.#price, this.#count, this.#origin, this.#jewel];
    const hole = chosenHole(origin === JewelComposeFrom.PetCompose);
    const send = async () => {
      const made = await (origin === JewelComposeFrom.PackCompose
        ? ServiceCenter.jewelService.seatJewelCompose(true, count, undefined, undefined, undefined, next)
        : hole.upgrade(count));
      // Owned by the tips, as this window may be gone by then.
      if (made) timers.once(Tips.shared, AWARDS_MS, () => Tips.shared.showMaterials(made.awards));
    };
    if (price.n === 0 || this.checkAutoBuy.selected) return checkAndPay(price, send);
    return confirmAndPay(LANG('forge.jewelbuytips', price.n), price, send);
  }

  #onComposed({ jewelId, cirtNum }: JewelComposed): void {
    if (!this.#take(jewelId)) {
      this.close();
      return;
    }
    this.imageRed.refreshRedBall();
    playOnce(this.effectMerge);
    if (cirtNum > 0) void CritEffectUtil.showCritEffect(this.boxCrit, String(cirtNum));
  }
}
