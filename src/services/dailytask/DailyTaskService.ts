import { msgDailytask } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The daily and timed tasks. */
export class DailyTaskService extends ServiceBase {
  readonly tasks = this.startRecord(msgDailytask.CSDailytaskQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    dailyTaskService: DailyTaskService;
  }
}
registerService('dailyTaskService', DailyTaskService, { place: 56 });
