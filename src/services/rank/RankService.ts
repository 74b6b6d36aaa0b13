import { msgRank } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The rank lists, and whether the player has worshipped today. */
export class RankService extends ServiceBase {
  readonly rank = this.startRecord(msgRank.CSRankQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    rankService: RankService;
  }
}
registerService('rankService', RankService, { place: 23 });
