import type { LocationIds } from '@/core/const/LocationIds';
import { PetsEquipServiceEvents } from '@/core/events/lineup/PetsEquipServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { UserPetEquip } from '@/services/pet/UserPetEquip';
import { ServiceCenter } from '@/services/ServiceCenter';

interface AdvanceSelectArgs {
  equips: readonly UserPetEquip[];
  num: number;
  selectUids: readonly number[];
  /** The entry of the cost that they are for. */
  index: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetEquipJinJieSelectView]: AdvanceSelectArgs;
  }
}

/** Picks the pieces for one entry of an advance's cost. */
export class PetEquipJinJieSelectViewScript extends ViewScriptBase<AdvanceSelectArgs> {
  candidates = node(CustomListScript<UserPetEquip>);
  btnChoose = node(Node);

  override onEnable(): void {
    const { equips, num, selectUids } = this.args;
    this.candidates.selectType = num > 1 ? 'multiple' : 'single';
    this.candidates.setParam(equips);
    for (const [place, { uid }] of equips.entries())
      if (selectUids.includes(uid)) this.candidates.selectItem(place, false);
    this.onClick(this.btnChoose, this.#choose);
  }

  #choose(): void {
    const { equips, num, index } = this.args;
    const places = this.candidates.getSelectedIndexs();
    if (places.length < num) {
      Tips.shared.showTips(LANG('pet.equipChooseMore'));
      return;
    }
    const datas = equips.filter((_, place) => places.includes(place));
    ServiceCenter.petEquipService.dispatchEvent(PetsEquipServiceEvents.PetEquipJinJieSelectEvent, {
      datas,
      index,
    });
    this.close();
  }
}
