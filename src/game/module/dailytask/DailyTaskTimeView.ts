import { ServiceCenter } from '@/services/ServiceCenter';
import { ScoreTabBase } from './ScoreTabBase';

/** The timed events: those under way, those to come, those that are locked. */
export class DailyTaskTimeView extends ScoreTabBase {
  override refreshView(): void {
    super.refreshView();
    const { cfgService, activityService, functionOpenService } = ServiceCenter;
    this.showRanked(cfgService.dailyTaskContainer.dailyTaskTimeMap.values(), ({ cfgData }) => {
      if (!functionOpenService.isOpen(cfgData.open)) return 2;
      return activityService.activityIsOpenByActTypeId(cfgData.acttype) ? 0 : 1;
    });
  }
}
