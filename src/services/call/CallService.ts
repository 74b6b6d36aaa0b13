import { CallServiceEvents } from '@/core/events/CallServiceEvents';
import { msgZhaohuan } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** Summoning, and the book of the hero families collected. */
export class CallService extends ServiceBase {
  readonly #info = this.startRecord(msgZhaohuan.CSZhaohuanQuery);

  override init(): void {
    super.init();
    this.onNotice('SCZhaohuanHandbooks', ({ handbooks }) => {
      this.#info.value.handbooks = handbooks;
      this.dispatchEvent(CallServiceEvents.RefreshCallInfoEvent);
    });
  }

  getCallInfo(): msgZhaohuan.SCZhaohuanQuery {
    return this.#info.value;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    callService: CallService;
  }
}
registerService('callService', CallService, { place: 54 });
