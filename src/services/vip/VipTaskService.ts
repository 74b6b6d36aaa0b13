import { VipTaskEvent } from '@/core/events/VipTaskEvent';
import { msgViptask } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The tasks that lead to the next VIP level. */
export class VipTaskService extends ServiceBase {
  readonly #tasks = this.startRecord(msgViptask.CSViptaskQuery);

  override init(): void {
    super.init();
    this.onNotice('SCViptaskChange', ({ taskDict }) => {
      this.#tasks.value.taskDict = { ...this.#tasks.value.taskDict, ...taskDict };
      this.dispatchEvent(VipTaskEvent.VipTaskChange);
    });
  }

  /** Whether a reward is waiting. */
  isTaskOver(): boolean {
    return Object.entries(this.#tasks.value.taskDict).some(([id, task]) => {
      const row = ServiceCenter.cfgService.vipTaskContainer.getVipTaskDefine(id)?.cfgData;
      if (!row || task.claimed || task.num < row.taskMax) return false;
      return ServiceCenter.functionOpenService.isOpen(row.open);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    vipTaskService: VipTaskService;
  }
}
registerService('vipTaskService', VipTaskService, { place: 52 });
