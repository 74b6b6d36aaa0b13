import { msgFabao } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The magic treasure of each seat. */
export class FabaoService extends ServiceBase {
  readonly fabao = this.startRecord(msgFabao.CSFabaoQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    fabaoService: FabaoService;
  }
}
registerService('fabaoService', FabaoService, { place: 39 });
