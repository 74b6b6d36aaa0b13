/*
 * Lists the retrieve rows with at least one missed use, in the order of their table, and shows the
 * score against which RetrieveView weighs the price.
 */
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { DailyTaskTabBase } from './DailyTaskTabBase';

/** The activities of which uses were missed. */
export class DailyTaskRetrieve extends DailyTaskTabBase {
  labelScore = node(Label);

  override refreshView(): void {
    const { cfgService, dailyTaskService } = ServiceCenter;
    const rows = cfgService.dailyTaskContainer.dailyTaskRetrieveMap.values();
    this.list.updateView(rows.filter(({ id }) => dailyTaskService.getMissed(id) > 0));
    this.labelScore.text = dailyTaskService.score;
  }
}
