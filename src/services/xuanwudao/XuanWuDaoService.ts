import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** Pet catching on the xuanwudao map. */
export class XuanWuDaoService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    xuanWuDaoService: XuanWuDaoService;
  }
}
registerService('xuanWuDaoService', XuanWuDaoService, { place: 38 });
