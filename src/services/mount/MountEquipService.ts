/*
 * Fits the shared logic of ride equipment to the mount by naming its material type, its events,
 * its item class and the ride that wears the pieces. The base class asks the server and does the
 * checks. The mount's own change notice is passed on to hearChange, which ignores it when no
 * record is of this material type.
 */
import { MaterialType } from '@/core/const/items';
import { MountServiceEvent } from '@/core/events/lineup/MountServiceEvent';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { RideEquipService } from './RideEquipService';
import { UserMountEquip } from './UserMountEquip';

/** Every piece of mount equipment, worn or in the bag. */
export class MountEquipService extends RideEquipService<UserMountEquip> {
  readonly materialType = MaterialType.MountEquip;
  readonly events = {
    replace: MountServiceEvent.MountEquipReplace,
    strengthen: MountServiceEvent.MountEquipStre,
  };
  protected readonly changeEvent = MountServiceEvent.MountEquipChange;

  override init(): void {
    super.init();
    this.onNotice('SCMountequipChange', ({ mountequips }) => this.hearChange(mountequips));
  }

  getAllUnOnlineMountEquips(): number[] {
    return this.getSpareUids();
  }

  /**
   * A getter, so the mount service is looked up at each use and needn't exist while this one is
   * built.
   */
  protected get ride() {
    return ServiceCenter.mountService;
  }

  protected createItem(): UserMountEquip {
    return new UserMountEquip();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mountEquipService: MountEquipService;
  }
}
registerService('mountEquipService', MountEquipService, { place: 15 });
