import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** The weekly tournament; its state is asked for when its window opens. */
export class WudaohuiService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    wudaohuiService: WudaohuiService;
  }
}
registerService('wudaohuiService', WudaohuiService, { place: 62 });
