import { msgShenbing } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The god weapons. */
export class GodWeaponService extends ServiceBase {
  readonly weapons = this.startRecord(msgShenbing.CSShenbingQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    godWeaponService: GodWeaponService;
  }
}
registerService('godWeaponService', GodWeaponService, { place: 40 });
