import { MaterialType } from '@/core/const/items';
import { WingServiceEvent } from '@/core/events/WingServiceEvent';
import { msgWing } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserWingEquip } from './UserWingEquip';

/** Every piece of wing equipment, worn or in the bag. */
export class WingEquipService extends OwnedItemService<UserWingEquip> {
  readonly materialType = MaterialType.WingEquip;
  protected readonly changeEvent = WingServiceEvent.wingEquipChange;

  override init(): void {
    super.init();
    this.onNotice('SCWingequipChange', ({ wingequips }) => this.update(wingequips));
    this.startQuery(msgWing.CSWingequipQuery, {}, ({ wingequips }) => this.fill(wingequips));
  }

  getAllUnOnlineWingEquips(): number[] {
    const parts = Object.values(ServiceCenter.wingService.wing.value.partsDict);
    return this.uidsExcept(parts.map(part => part.wingequipUid));
  }

  getRetainEquips(): number[] {
    return this.retained(1, this.getAllUnOnlineWingEquips());
  }

  protected createItem(): UserWingEquip {
    return new UserWingEquip();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    wingEquipService: WingEquipService;
  }
}
registerService('wingEquipService', WingEquipService, { place: 14 });
