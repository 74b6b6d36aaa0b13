/*
 * Narrows the bag to its stacks of kind Props and registers that view as `itemService`; the stacks
 * themselves are held by the material service.
 */
import { MaterialType } from '@/core/const/items';
import { registerService } from '../ServiceCenter';
import { BagKindService } from './BagKindService';
import type { UserProps } from './stacks';

/** The ordinary items in the bag: materials, pills, tokens. */
export class ItemService extends BagKindService<UserProps> {
  readonly materialType = MaterialType.Props;
}

declare module '@/services/ServiceCenter' {
  interface Services {
    itemService: ItemService;
  }
}
registerService('itemService', ItemService, { place: 6 });
