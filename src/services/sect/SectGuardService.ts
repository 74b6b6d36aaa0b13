import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** The sect guard event. */
export class SectGuardService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectGuardService: SectGuardService;
  }
}
registerService('sectGuardService', SectGuardService, { place: 45 });
