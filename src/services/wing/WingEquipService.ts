/*
 * Fits the shared ride equipment service to wings by supplying the material type, the events, the
 * item class and the wing service as the ride. Change notices from the server go straight to the
 * inherited hearChange.
 */
import { MaterialType } from '@/core/const/items';
import { WingServiceEvent } from '@/core/events/lineup/WingServiceEvent';
import { RideEquipService } from '../mount/RideEquipService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserWingEquip } from './UserWingEquip';

/** Every piece of wing equipment, worn or in the bag. */
export class WingEquipService extends RideEquipService<UserWingEquip> {
  readonly materialType = MaterialType.WingEquip;
  readonly events = { replace: WingServiceEvent.wingEquipChange, strengthen: WingServiceEvent.wingEquipStre };
  /**
   * The same event as events.replace, so listeners can't tell the two apart by name.
   */
  protected readonly changeEvent = WingServiceEvent.wingEquipChange;

  override init(): void {
    super.init();
    this.onNotice('SCWingequipChange', ({ wingequips }) => this.hearChange(wingequips));
  }

  getAllUnOnlineWingEquips(): number[] {
    return this.getSpareUids();
  }

  protected get ride() {
    // Looked up on each access rather than stored when this service is built.
    return ServiceCenter.wingService;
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
