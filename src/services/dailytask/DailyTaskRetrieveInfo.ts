import type { DailyTaskRetrieveDefine } from '@/config/rows/task';
import { ServiceCenter } from '../ServiceCenter';

/** A daily task whose missed turns can be bought back. */
export class DailyTaskRetrieveInfo {
  id = 0;
  count = 0;

  get define(): DailyTaskRetrieveDefine | undefined {
    return ServiceCenter.cfgService.dailyTaskContainer.getDailyTaskRetrieveMapDefine(this.id);
  }

  parse(count = this.count, id = this.id): this {
    this.count = count;
    this.id = id;
    return this;
  }
}
