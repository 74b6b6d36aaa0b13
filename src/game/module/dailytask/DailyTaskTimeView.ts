import { ServiceCenter } from '@/services/ServiceCenter';
import { isUnderWay } from './isUnderWay';
import { ScoreTabBase } from './ScoreTabBase';

/** The timed events: those under way, those to come, those that are locked. */
export class DailyTaskTimeView extends ScoreTabBase {
  override refreshView(): void {
    super.refreshView();
    const { cfgService, functionOpenService } = ServiceCenter;
    this.showRanked(cfgService.dailyTaskContainer.dailyTaskTimeMap.values(), ({ cfgData }) => {
      if (!functionOpenService.isOpen(cfgData.open)) return 2;
      return isUnderWay(cfgData.acttype) ? 0 : 1;
    });
  }
}
