/*
 * Trains one value of a pet, with the subclass naming the value, the result event and the service
 * call. Every redraw works out the present value, its maximum and the cost from the service and
 * the configuration, so no copy of the value is kept here. A click only sends the request and
 * shows the outcome as a tip; the new numbers arrive through the result event or a change in the
 * bag.
 */
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { EventName } from '@/core/GameEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { type Gift, trainingOf } from '@/services/pet/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

interface PetTrainArgs {
  petUid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetGenGuTrainView]: PetTrainArgs;
    [LocationIds.Pet.PetWuXingTrainView]: PetTrainArgs;
  }
}

/** Raises root bone or comprehension by a point for each pill that takes. */
export abstract class PetTrainBase extends ViewScriptBase<PetTrainArgs> {
  labelValue = node(Label);
  labelAbout = node(Label);
  itemIcon = node(MaterialIconSimpleScript);
  costLine = node(MaterialCostScript);
  btnUse = node(Node);
  labelSources = node(Node);

  /**
   * Serves three purposes: the field read from the pet, the choice of training rules, and part of
   * a text key, as 'gengu' gives 'pet.genguDes'.
   */
  protected abstract readonly gift: Gift;
  protected abstract readonly resultEvent: EventName<{ isUp: boolean }>;
  protected abstract train(petUid: number): Promise<{ isUp: boolean } | undefined>;

  /**
   * Set by the draw in onEnable, before a click on the sources label can need it.
   */
  #cost!: ItemRef;

  protected override prepare({ petUid }: PetTrainArgs): boolean {
    return ServiceCenter.petService.getUserPetByUid(petUid) !== null;
  }

  override onAwake(): void {
    this.onClick(this.btnUse, this.#use);
    this.onClick(this.labelSources, () => CommonViewUtil.showPropLackPanel(this.#cost));
  }

  override onEnable(): void {
    this.listen(ServiceCenter.petService, this.resultEvent, this.#draw);
    listenToBag(this, this.#draw);
    this.#draw();
  }

  /**
   * Without an outcome no tip appears, neither for success nor for failure.
   */
  async #use(): Promise<void> {
    const outcome = await this.whileEnabled(this.train(this.args.petUid));
    if (outcome) Tips.shared.showTips(LANG(outcome.isUp ? 'pet.tishenSuc' : 'pet.tishenFail'));
  }

  /**
   * A pet that can't be found counts as value 0. Only the first cost entry is used, for the icon,
   * the cost line and the sources panel alike.
   */
  #draw(): void {
    const value = ServiceCenter.petService.getUserPetByUid(this.args.petUid)?.[this.gift] ?? 0;
    const { cost, most } = trainingOf(ServiceCenter.cfgService, this.gift, value);
    [this.#cost] = cost;
    this.labelValue.text = `${value}/${most}`;
    this.labelAbout.text = LANG(`pet.${this.gift}Des`);
    this.itemIcon.updataView(this.#cost);
    this.costLine.updateMaterial(this.#cost, false);
  }
}
