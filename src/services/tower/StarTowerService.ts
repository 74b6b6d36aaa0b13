import { msgStartower } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The star tower. */
export class StarTowerService extends ServiceBase {
  readonly tower = this.startRecord(msgStartower.CSStartowerQuery);

  /** The floor that the player stands on; those below it are passed. */
  get towerId(): number {
    return this.tower.value.id;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    starTowerService: StarTowerService;
  }
}
registerService('starTowerService', StarTowerService, { place: 47 });
