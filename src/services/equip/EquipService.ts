import { MaterialType } from '@/core/const/items';
import { EquipServiceEvents } from '@/core/events/EquipServiceEvents';
import { msgEquip } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserEquip } from './UserEquip';

/** Every piece of seat equipment, worn or in the bag. */
export class EquipService extends OwnedItemService<UserEquip> {
  readonly materialType = MaterialType.Equip;
  protected readonly changeEvent = EquipServiceEvents.NotifyEquipUpdate;

  override init(): void {
    super.init();
    this.onNotice('SCEquipChange', ({ equips }) => this.update(equips));
    this.startQuery(msgEquip.CSEquipQuery, {}, ({ equips }) => this.fill(equips));
  }

  getEquipOnlineAllUids(withWorn: boolean): number[] {
    return this.uidsExcept(withWorn ? [] : ServiceCenter.battleListService.getOnlineEquips());
  }

  protected createItem(): UserEquip {
    return new UserEquip();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    equipService: EquipService;
  }
}
registerService('equipService', EquipService, { place: 10, priority: 8 });
