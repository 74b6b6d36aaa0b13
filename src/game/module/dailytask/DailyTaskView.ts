import { ServiceCenter } from '@/services/ServiceCenter';
import { ScoreTabBase } from './ScoreTabBase';

/** The day's tasks: what can be claimed, what can be done, what is locked, what is finished. */
export class DailyTaskView extends ScoreTabBase {
  override refreshView(): void {
    super.refreshView();
    const { cfgService, dailyTaskService, functionOpenService } = ServiceCenter;
    this.showRanked(cfgService.dailyTaskContainer.dailyTaskMap.values(), ({ cfgData: { id, open } }) => {
      if (dailyTaskService.DailyTaskRecieve(id)) return 0;
      if (!functionOpenService.isOpen(open)) return 2;
      return dailyTaskService.getTask(id).isFinished ? 3 : 1;
    });
  }
}
