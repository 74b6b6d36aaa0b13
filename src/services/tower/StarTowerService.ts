import { msgStartower } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The star tower. */
export class StarTowerService extends ServiceBase {
  readonly tower = this.startRecord(msgStartower.CSStartowerQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    starTowerService: StarTowerService;
  }
}
registerService('starTowerService', StarTowerService, { place: 47 });
