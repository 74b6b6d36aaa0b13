import { ServiceCenter } from '@/services/ServiceCenter';
import { DailyTaskTabBase } from './DailyTaskTabBase';

/** The ways to grow stronger, the open ones first. */
export class BeStrongView extends DailyTaskTabBase {
  override refreshView(): void {
    const { cfgService, functionOpenService } = ServiceCenter;
    const ways = cfgService.dailyTaskContainer.strongerMap.values();
    this.showRanked(ways, ({ open }) => (functionOpenService.isOpen(open) ? 0 : 1));
  }
}
