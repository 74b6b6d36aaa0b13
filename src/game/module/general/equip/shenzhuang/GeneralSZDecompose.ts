import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChangeListBase } from '../../../equip/ChangeListBase';

/** The god pieces that nobody wears, to be broken up into fragments. */
export class GeneralSZDecompose extends ChangeListBase<object, number> {
  override onEnable(): void {
    super.onEnable();
    this.listen(ServiceCenter.equipService, EquipServiceEvents.EquipDecompose, () =>
      this.list.setParam(this.choices()),
    );
  }

  protected choices(): number[] {
    return ServiceCenter.equipService.getGodEquipOffLine();
  }
}
