/*
 * Sends the requests for entering the map, meeting the next encounter and ending a grab. Their
 * replies go to the caller and nothing is stored here. The red dot check depends on the times
 * service alone.
 */
import { TimesId } from '@/core/const/TimesId';
import { msgXuanwudao } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** Pet catching on the xuanwudao map. */
export class XuanWuDaoService extends ImmediateService {
  xuanwudaoEnter(id: number) {
    return this.ask(msgXuanwudao.CSXuanwudaoEnter, { id });
  }

  /** Asks for the next encounter. */
  xuanwudaoBattle() {
    return this.ask(msgXuanwudao.CSXuanwudaoBattle);
  }

  xuanwudaoGrabEnd() {
    return this.ask(msgXuanwudao.CSXuanwudaoGrabEnd);
  }

  checkXuanWuDaoRedState(): boolean {
    const counters = [TimesId.XuanwudaoGrab, TimesId.XunwudaoBattle];
    // One counter above 0 is enough: no grabs and 2 battles left still gives true.
    return counters.some(id => ServiceCenter.timesService.getSubNumById(id) > 0);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    xuanWuDaoService: XuanWuDaoService;
  }
}
registerService('xuanWuDaoService', XuanWuDaoService, { place: 38 });
