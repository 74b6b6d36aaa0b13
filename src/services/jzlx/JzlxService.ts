import { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The cross-server sect war. */
export class JzlxService extends ServiceBase {
  readonly #info = this.startRecord(msgJuezhanlingxiao.CSJuezhanlingxiaoQuery);

  getJzlxInfo(): msgJuezhanlingxiao.SCJuezhanlingxiaoQuery {
    return this.#info.value;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    jzlxService: JzlxService;
  }
}
registerService('jzlxService', JzlxService, { place: 59 });
