import { msgSectboss } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The sect bosses. */
export class SectBossService extends ServiceBase {
  readonly bosses = this.startRecord(msgSectboss.CSSectbossQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectBossService: SectBossService;
  }
}
registerService('sectBossService', SectBossService, { place: 58 });
