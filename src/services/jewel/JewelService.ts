import { MaterialType } from '@/core/const/items';
import { BagKindService } from '../bag/BagKindService';
import type { UserJewel } from '../bag/stacks';
import { registerService } from '../ServiceCenter';

/** The jewels in the bag. */
export class JewelService extends BagKindService<UserJewel> {
  readonly materialType = MaterialType.Jewel;
}

declare module '@/services/ServiceCenter' {
  interface Services {
    jewelService: JewelService;
  }
}
registerService('jewelService', JewelService, { place: 8 });
