import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { UserPetEquip } from '@/services/pet/UserPetEquip';
import { EquipSimpleIconScript } from '../../equip/EquipSimpleIconScript';

/** A spare piece that an advance may use up. */
export class PetEquipJinJieSelectItemScript extends ListItemBase<UserPetEquip> {
  equipIcon = node(EquipSimpleIconScript);
  imageTick = node(Node);

  override updateItem(): void {
    this.equipIcon.updateView(this.data);
    this.imageTick.visible = this.getSelected();
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
  }
}
