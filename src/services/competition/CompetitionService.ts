import { CompetitionEvents } from '@/core/events/CompetitionEvents';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgCompetition } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The timed ranking races. */
export class CompetitionService extends ServiceBase {
  readonly #races = this.startRecord(msgCompetition.CSCompetitionQuery);

  override init(): void {
    super.init();
    this.onNotice('SCCompetitionChange', ({ competitionItem }) => {
      const races = this.#races.value;
      const others = races.competitionItems.filter(race => race.compId !== competitionItem.compId);
      races.competitionItems = [...others, competitionItem];
      this.dispatchEvent(CompetitionEvents.ChangeCompetition);
    });
  }

  /** Whether any race has begun. */
  isBegain(): boolean {
    return this.#races.value.competitionItems.some(race => ServerTimeUtil.now() > race.openTime);
  }

  /** Whether all are over. */
  isEnd(): boolean {
    return this.#races.value.competitionItems.every(race => ServerTimeUtil.now() >= race.endTime);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    competitionService: CompetitionService;
  }
}
registerService('competitionService', CompetitionService, { place: 60 });
