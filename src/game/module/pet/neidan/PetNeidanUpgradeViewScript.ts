/*
 * Shows an inner core at its present and next level, with the price of the step between them. The
 * core is read from its hole each time, and the one in the arguments serves when the hole is
 * empty. Upgrading and forgetting send just the index of the hole and close the window without
 * waiting. If it is open when an answer arrives, it redraws after an upgrade and closes once its
 * hole is empty.
 */
import type { PetNeidanDefine } from '@/config/rows/pet';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Image, Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { type Core, coreCost, coreItems } from '@/services/pet/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';
import { levelText } from '../petLooks';
import { CoreLevelScript } from './CoreLevelScript';

interface PetNeidanUpgradeArgs {
  neidan: Core;
  /** Its hole. */
  index: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetNeidanUpgradeView]: PetNeidanUpgradeArgs;
  }
}

/** Upgrades or forgets an inner core, and closes as it sends. */
export class PetNeidanUpgradeViewScript extends ViewScriptBase<PetNeidanUpgradeArgs> {
  imageCore = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  btnForget = node(Node);
  present = node(CoreLevelScript);
  next = node(CoreLevelScript);
  boxTop = node(Node);
  boxCost = node(Node);
  imageOwn = node(Image);
  imageEssence = node(Image);
  labelOwned = node(Label);
  labelNeeded = node(Label);
  btnUpgrade = node(Node);

  override onAwake(): void {
    this.onClick(this.btnUpgrade, this.#upgrade);
    this.onClick(this.btnForget, () => {
      ServiceCenter.petService.petNeidanForget(this.args.index);
      this.close();
    });
  }

  override onEnable(): void {
    // Opened again before the answer, it would price the level that the core has left.
    this.listen(ServiceCenter.petService, PetsServiceEvents.PetNeidanUpgradeResp, this.#draw);
    // The answer may be about another hole, so the window stays while its own still has a core.
    this.listen(ServiceCenter.petService, PetsServiceEvents.PetNeidanForgetResp, () => {
      if (!this.#owned) this.close();
    });
    this.#draw();
  }

  get #owned(): Core | undefined {
    return ServiceCenter.petService.getNeidan(this.args.index);
  }

  /**
   * Keeps the drawing code supplied with a core even after the hole has been emptied.
   */
  get #record(): Core {
    return this.#owned ?? this.args.neidan;
  }

  #draw(): void {
    const core = this.#core;
    const { level } = this.#record;
    // A next level exists if it has a cost entry of its own, while the price of reaching it is the
    // entry of the present level. At level 3 the entry of 4 is tested here and that of 3 is paid.
    const hasNext = coreCost(ServiceCenter.cfgService, core, level + 1) !== undefined;
    this.imageCore.skin = core.iconPath;
    this.labelName.text = core.cfgData.name;
    this.labelLevel.text = levelText(level);
    this.present.show(core, level);
    // Filled in even at the top level, where the following line hides it.
    this.next.show(core, level + 1);
    this.next.node.visible = hasNext;
    this.boxTop.visible = !hasNext;

    const { owned, needed } = this.#price;
    const [own, essence] = coreItems(core).map(item => MaterialUtil.getMaterialCfg(item)?.iconPath);
    // Hidden at the top level, and also when the step is free.
    this.boxCost.visible = hasNext && needed > 0;
    this.imageOwn.skin = own;
    this.imageEssence.skin = essence;
    this.labelOwned.text = owned;
    this.labelOwned.color = owned >= needed ? onLacquer.good : onLacquer.text;
    this.labelNeeded.text = `/${needed}`;
    this.labelNeeded.color = owned >= needed ? onLacquer.text : onLacquer.bad;
  }

  get #core(): PetNeidanDefine {
    return ServiceCenter.cfgService.materialContainer.getPetNeidanDefine(this.#record.id)!;
  }

  /**
   * The core's own item and the essence count alike towards the price, so 3 of one and 4 of the
   * other make 7. A level without a cost entry needs 0.
   */
  get #price() {
    return {
      owned: coreItems(this.#core).reduce((sum, item) => sum + MaterialUtil.getMeterialCount(item), 0),
      needed: coreCost(ServiceCenter.cfgService, this.#core, this.#record.level) ?? 0,
    };
  }

  #upgrade(): void {
    const { owned, needed } = this.#price;
    // Too few items open the panel for the core's first item and leave this window open, with
    // nothing sent.
    if (owned < needed) {
      CommonViewUtil.showPropLackPanel({ ...coreItems(this.#core)[0], n: 0 });
      return;
    }
    ServiceCenter.petService.petNeidanUpgrade(this.args.index);
    this.close();
  }
}
