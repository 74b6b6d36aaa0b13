/*
 * Offers the pieces passed in and returns the player's selection as an event of the pet equipment
 * service, then closes. The view changes nothing itself; whoever opened it listens for the event.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { PetsEquipServiceEvents } from '@/core/events/lineup/PetsEquipServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import type { UserPetEquip } from '@/services/pet/UserPetEquip';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceViewBase } from '../../kit/ChoiceViewBase';

interface AdvanceSelectArgs {
  equips: readonly UserPetEquip[];
  num: number;
  selectUids: readonly number[];
  /** The entry of the cost that they are for. */
  index: number;
}

/**
 * Merges this view's argument type into the shared ViewArgs under its location id.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetEquipJinJieSelectView]: AdvanceSelectArgs;
  }
}

/** Picks the pieces for one entry of an advance's cost. */
export class PetEquipJinJieSelectViewScript extends ChoiceViewBase<UserPetEquip, AdvanceSelectArgs> {
  override onEnable(): void {
    const { equips, num, selectUids } = this.args;
    // An entry that needs one piece takes a single choice; a num of 2 or more allows several.
    this.candidates.selectType = num > 1 ? 'multiple' : 'single';
    this.offer(equips, ({ uid }) => selectUids.includes(uid));
  }

  protected confirm(): void {
    const { num, index } = this.args;
    const datas = this.candidates.getSelectedDatas();
    // Too few leaves the view open with a tip. More than num passes, and PetEquipJinJieScript cuts
    // off the surplus.
    if (datas.length < num) {
      Tips.shared.showTips(LANG('pet.equipChooseMore'));
      return;
    }
    const choice = { datas, index };
    ServiceCenter.petEquipService.dispatchEvent(PetsEquipServiceEvents.PetEquipJinJieSelectEvent, choice);
    this.close();
  }
}
