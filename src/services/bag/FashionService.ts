import { MaterialType } from '@/core/const/items';
import { registerService } from '../ServiceCenter';
import { BagKindService } from './BagKindService';
import type { UserFashion } from './stacks';

/** The weapon and armour skins in the bag that are not yet activated. */
export class FashionService extends BagKindService<UserFashion> {
  readonly materialType = MaterialType.Fashion;
}

declare module '@/services/ServiceCenter' {
  interface Services {
    fashionService: FashionService;
  }
}
registerService('fashionService', FashionService, { place: 17 });
