import { msgSumerutower } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The sumeru tower. */
export class SumeruTowerService extends ServiceBase {
  readonly tower = this.startRecord(msgSumerutower.CSSumerutowerQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sumeruTowerService: SumeruTowerService;
  }
}
registerService('sumeruTowerService', SumeruTowerService, { place: 63 });
