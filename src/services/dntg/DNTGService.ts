import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** The havoc-in-heaven floors; their state is asked for on entering. */
export class DNTGService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    dntgService: DNTGService;
  }
}
registerService('dntgService', DNTGService, { place: 50 });
