import { msgXtqj } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The west copy. */
export class WestService extends ServiceBase {
  readonly west = this.startRecord(msgXtqj.CSXtqjQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    westService: WestService;
  }
}
registerService('westService', WestService, { place: 31 });
