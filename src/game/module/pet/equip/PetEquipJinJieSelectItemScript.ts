import { node } from '@/engine';
import type { UserPetEquip } from '@/services/pet/UserPetEquip';
import { EquipSimpleIconScript } from '../../equip/EquipSimpleIconScript';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';

/** A spare piece that an advance may use up. */
export class PetEquipJinJieSelectItemScript extends ChoiceItemBase<UserPetEquip> {
  equipIcon = node(EquipSimpleIconScript);

  override updateItem(): void {
    this.equipIcon.updateView(this.data);
  }
}
