import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgXtqj } from '@/generated/messages';
import { DayTurn, ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';
import { WestInfo } from './WestInfo';

/** The west copy. */
export class WestService extends ServiceBase {
  /** Every won stage leads to the next challenge. Its map screen begins without. */
  isAutoFight = false;

  readonly #west = this.perLogin(() => ({ info: new WestInfo() }));

  override init(): void {
    super.init();
    this.startQuery(
      msgXtqj.CSXtqjQuery,
      {},
      reply => this.#keep(reply),
      // A server may name no end before the ladder is won.
      () => this.westInfo.endTime || ServerTimeUtil.getNextServerTime(DayTurn.Reset),
    );
  }

  get westInfo(): WestInfo {
    return this.#west.info;
  }

  challenge() {
    return this.ask(msgXtqj.CSXtqjBattle, {}, reply => this.#keep(reply, reply.awards));
  }

  #keep(
    { id, isPass, endTime, topId, power }: Omit<WestInfo, 'awards'>,
    awards: WestInfo['awards'] = [],
  ): void {
    this.#west.info = Object.assign(new WestInfo(), { id, isPass, endTime, topId, power, awards });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    westService: WestService;
  }
}
registerService('westService', WestService, { place: 31 });
