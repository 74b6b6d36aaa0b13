import { ServiceCenter } from '@/services/ServiceCenter';
import { closedGate } from './closedGate';
import { DailyTaskTabBase } from './DailyTaskTabBase';

/** The ways to grow stronger, the open ones first. */
export class BeStrongView extends DailyTaskTabBase {
  override refreshView(): void {
    const ways = ServiceCenter.cfgService.dailyTaskContainer.strongerMap.values();
    this.showRanked(ways, way => (closedGate(way) ? 1 : 0));
  }
}
