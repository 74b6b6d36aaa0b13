import { msgMingyuboss, msgShenyuboss, msgVipboss, msgWorldboss } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The VIP, world, mingyu and shenyu bosses. */
export class BossService extends ServiceBase {
  readonly vipBosses = this.startRecord(msgVipboss.CSVipbossQuery);
  readonly worldBosses = this.startRecord(msgWorldboss.CSWorldbossQuery);
  readonly mingyuBosses = this.startRecord(msgMingyuboss.CSMingyubossQuery);
  readonly shenyuBosses = this.startRecord(msgShenyuboss.CSShenyubossQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    bossService: BossService;
  }
}
registerService('bossService', BossService, { place: 34 });
