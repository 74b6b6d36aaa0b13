import type { RankType } from '@/core/const/social/social';
import { RankServiceEvents } from '@/core/events/social/RankServiceEvents';
import { Tips } from '@/core/Tips';
import { msgRank } from '@/generated/messages';
import { DayTurn, ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The rank lists, and whether the player has worshipped today. */
export class RankService extends ServiceBase {
  readonly #worship = this.startRecord(msgRank.CSRankQuery, DayTurn.Reset);
  readonly #asked = this.perLogin((): { rankId?: RankType } => ({}));

  get isWorship(): boolean {
    return this.#worship.value.isWorship;
  }

  /** The list that was asked for last, answered or not. */
  get rankId(): RankType | undefined {
    return this.#asked.rankId;
  }

  /** Asks for the places from `top` to `low`. */
  queryRank(id: RankType, top: number, low: number) {
    this.#asked.rankId = id;
    return this.ask(msgRank.CSRankLeaderboard, { id, top, low });
  }

  rankWorship() {
    return this.ask(msgRank.CSRankWorship, {}, ({ awards }) => {
      this.#worship.value.isWorship = true;
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(RankServiceEvents.RankWorshipChangeEvent);
    });
  }

  checkWorshipRed(): boolean {
    return !this.isWorship;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    rankService: RankService;
  }
}
registerService('rankService', RankService, { place: 23 });
