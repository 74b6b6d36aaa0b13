import { byName } from '@/core/byName';
import { msgImmortal } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The tongtian tower. */
export class TongTianTowerService extends ServiceBase {
  readonly tower = this.perLogin(() => ({ value: msgImmortal.SCImmortalQuery.create() }));

  override init(): void {
    super.init();
    this.startQuery(msgImmortal.CSImmortalQuery, {}, reply => {
      this.tower.value = reply;
      void byName('GameManager')?.getInstance().currentSDK?.reportData('TowerofBabel', reply.id);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    tongTianTowerService: TongTianTowerService;
  }
}
registerService('tongTianTowerService', TongTianTowerService, { place: 48 });
