/*
 * Offers one piece of equipment and wears it when the countdown ends or the button is pressed. A
 * successful request does not close the window here: the change events of the two services do,
 * through `#moveOn`, which also asks the shared checker to look again. Declining clears the
 * checker instead and asks for no new look.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { PetsEquipServiceEvents } from '@/core/events/lineup/PetsEquipServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, clock, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import {
  type EquipOffer,
  EquipQuickPutOnChecker,
  isWornByAnybody,
} from '@/services/equip/EquipQuickPutOnChecker';
import { ServiceCenter } from '@/services/ServiceCenter';
import { countDown } from '../kit/countDown';
import { EquipSimpleIconScript } from './EquipSimpleIconScript';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Equip.EquipQuickPutOnView]: EquipOffer;
  }
}

const COUNTDOWN_SECONDS = 10;
/** However long a battle has closed the offer, he can still decline once it is back. */
const LEAST_SECONDS = 2;

/** Offers a new piece, and puts it on by itself unless the player declines. */
export class EquipQuickPutOnViewScript extends ViewScriptBase<EquipOffer> {
  equipIcon = node(EquipSimpleIconScript);
  btnAccept = node(Button);
  btnDecline = node(Node);

  readonly #checker = EquipQuickPutOnChecker.getInstance();

  override onEnable(): void {
    const { battleListService, equipService, petEquipService } = ServiceCenter;
    const piece = equipService.getUserEquipByUid(this.args.equipUid);
    // The piece can be gone before the window opens, so it gives way before anything is bound or
    // counted.
    if (!piece) {
      this.#moveOn();
      return;
    }
    this.equipIcon.updateView(piece);
    this.onClick(this.btnAccept, this.#putOn);
    this.onClick(this.btnDecline, this.#decline);
    this.listen(battleListService, BattleListServiceEvents.BattleListInfoChangedEvent, this.#moveOn);
    this.listen(petEquipService, PetsEquipServiceEvents.PetEquipPartUpdate, this.#moveOn);
    const { offeredAt = clock.now } = this.args;
    // Time since the offer is taken off in whole seconds: after 3.4 seconds 7 remain, and after 25
    // the sum is -15, so 2 are given. An offer without a time starts at the full 10.
    countDown(this, {
      from: Math.max(LEAST_SECONDS, COUNTDOWN_SECONDS - Math.floor((clock.now - offeredAt) / 1000)),
      show: seconds => {
        this.btnAccept.caption = `${LANG('equip.wear')}(${seconds})`;
      },
      end: () => this.#putOn(),
    });
  }

  override getGuideNode(): Node {
    return this.btnAccept;
  }

  /** The piece may have been put on or smelted since it was offered. */
  #putOn(): void {
    const { seat, equipUid } = this.args;
    // Checked again at the moment of wearing, since the countdown leaves time for either to
    // happen.
    const isSpare = ServiceCenter.equipService.getUserEquipByUid(equipUid) && !isWornByAnybody(equipUid);
    if (isSpare) ServiceCenter.battleListService.seatPutOnEquip(seat, equipUid);
    else this.#moveOn();
  }

  #moveOn(): void {
    this.close();
    this.#checker.delayCheckEquips();
  }

  #decline(): void {
    // Unlike `#moveOn`, this schedules no further check, so the refusal is not followed at once by
    // another offer.
    this.#checker.clear();
    this.close();
  }
}
