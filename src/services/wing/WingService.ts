import { msgWing } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The player's wings: grade, skins and what is worn. */
export class WingService extends ServiceBase {
  readonly wing = this.startRecord(msgWing.CSWingQuery);

  /** The grade. */
  get level(): number {
    return this.wing.value.level;
  }

  get exp(): number {
    return this.wing.value.exp;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    wingService: WingService;
  }
}
registerService('wingService', WingService, { place: 24 });
