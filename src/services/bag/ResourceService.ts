/*
 * Narrows the bag to its stacks of kind Resource, registered as `resourceService`; unlike other
 * stacks, these stay at count 0, so a spent currency is still found.
 */
import { MaterialType } from '@/core/const/items';
import { registerService } from '../ServiceCenter';
import { BagKindService } from './BagKindService';
import type { UserResource } from './stacks';

/** The currencies and other counted resources in the bag. */
export class ResourceService extends BagKindService<UserResource> {
  readonly materialType = MaterialType.Resource;
}

declare module '@/services/ServiceCenter' {
  interface Services {
    resourceService: ResourceService;
  }
}
registerService('resourceService', ResourceService, { place: 5 });
