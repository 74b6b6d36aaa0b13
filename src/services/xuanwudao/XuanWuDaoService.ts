import { TimesId } from '@/core/const/TimesId';
import { msgXuanwudao } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** Pet catching on the xuanwudao map. */
export class XuanWuDaoService extends ImmediateService {
  xuanwudaoEnter(id: number, onDone: () => void, onFailed?: () => void): void {
    this.request(msgXuanwudao.CSXuanwudaoEnter, { id }, onDone, onFailed, onFailed);
  }

  /** Asks for the next encounter. */
  xuanwudaoBattle(onReply: (reply: msgXuanwudao.SCXuanwudaoBattle) => void, onFailed?: () => void): void {
    this.requestOnce(msgXuanwudao.CSXuanwudaoBattle, {}, onReply, onFailed);
  }

  xuanwudaoGrabEnd(onReply: (reply: msgXuanwudao.SCXuanwudaoGrabEnd) => void, onFailed?: () => void): void {
    this.requestOnce(msgXuanwudao.CSXuanwudaoGrabEnd, {}, onReply, onFailed);
  }

  checkXuanWuDaoRedState(): boolean {
    const counters = [TimesId.XuanwudaoGrab, TimesId.XunwudaoBattle];
    return counters.some(id => ServiceCenter.timesService.getSubNumById(id) > 0);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    xuanWuDaoService: XuanWuDaoService;
  }
}
registerService('xuanWuDaoService', XuanWuDaoService, { place: 38 });
