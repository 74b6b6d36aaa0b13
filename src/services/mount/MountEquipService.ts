import { MaterialType } from '@/core/const/items';
import { MountServiceEvent } from '@/core/events/MountServiceEvent';
import { msgMount } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserMountEquip } from './UserMountEquip';

/** Every piece of mount equipment, worn or in the bag. */
export class MountEquipService extends OwnedItemService<UserMountEquip> {
  readonly materialType = MaterialType.MountEquip;
  protected readonly changeEvent = MountServiceEvent.MountEquipChange;

  override init(): void {
    super.init();
    this.onNotice('SCMountequipChange', ({ mountequips }) => this.update(mountequips));
    this.startQuery(msgMount.CSMountequipQuery, {}, ({ mountequips }) => this.fill(mountequips));
  }

  getAllUnOnlineMountEquips(): number[] {
    const parts = Object.values(ServiceCenter.mountService.mount.value.partsDict);
    return this.uidsExcept(parts.map(part => part.mountequipUid));
  }

  getRetainEquips(): number[] {
    return this.retained(1, this.getAllUnOnlineMountEquips());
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
