import { msgLonggong } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The treasure copy in the dragon palace. */
export class TreasureService extends ServiceBase {
  readonly #treasure = this.startRecord(msgLonggong.CSLonggongQuery);

  /** None until the server has answered. */
  getLonggongInfo(): msgLonggong.Longgong | undefined {
    return this.#treasure.value.longgong;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    treasureService: TreasureService;
  }
}
registerService('treasureService', TreasureService, { place: 32 });
