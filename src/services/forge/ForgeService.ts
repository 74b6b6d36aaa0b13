import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** Strengthening, refining and forging; the levels themselves are the seats'. */
export class ForgeService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    forgeService: ForgeService;
  }
}
registerService('forgeService', ForgeService, { place: 21 });
