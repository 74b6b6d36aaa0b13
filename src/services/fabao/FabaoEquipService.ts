import { MaterialType } from '@/core/const/items';
import { FabaoEquipServiceEvents } from '@/core/events/FabaoEquipServiceEvents';
import { msgFabao } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserFabaoEquip } from './UserFabaoEquip';

/** Every piece of a magic treasure, set in or in the bag. */
export class FabaoEquipService extends OwnedItemService<UserFabaoEquip> {
  readonly materialType = MaterialType.FabaoEquip;
  protected readonly changeEvent = FabaoEquipServiceEvents.FabaoEquipChange;

  override init(): void {
    super.init();
    this.onNotice('SCFabaoequipChange', ({ fabaoequips }) => this.update(fabaoequips));
    this.startQuery(msgFabao.CSFabaoequipQuery, {}, ({ fabaoequips }) => this.fill(fabaoequips));
  }

  getAllUnOnlineFabaoEquips(): number[] {
    const { fabaos } = ServiceCenter.fabaoService.fabao.value;
    return this.uidsExcept(fabaos.flatMap(fabao => Object.values(fabao.putonDict)));
  }

  getRetainEquips(): number[] {
    return this.retained(4, this.getAllUnOnlineFabaoEquips());
  }

  protected createItem(): UserFabaoEquip {
    return new UserFabaoEquip();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    fabaoEquipService: FabaoEquipService;
  }
}
registerService('fabaoEquipService', FabaoEquipService, { place: 13 });
