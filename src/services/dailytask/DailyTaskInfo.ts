import type { DailyTaskDefine, DailyTaskTimeDefine } from '@/config/rows/task';
import type { msgDailytask } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

const COUNTS = ['num', 'completeNum', 'claimsNum'] as const;

/** Today's counts of one task. */
export class DailyCounts {
  /** The progress towards the next completion. */
  num = 0;
  completeNum = 0;
  claimsNum = 0;

  constructor(readonly id: number) {}

  /** What the entry leaves out stays as it was. */
  parse(entry: msgDailytask.Dailytask): void {
    for (const count of COUNTS) if (Object.hasOwn(entry, count)) this[count] = entry[count];
  }
}

export class DailyTaskInfo extends DailyCounts {
  get define(): DailyTaskDefine | undefined {
    return ServiceCenter.cfgService.dailyTaskContainer.getDailyTaskMapDefine(this.id);
  }

  /** All that the day allows has been claimed. */
  get isFinished(): boolean {
    return this.claimsNum >= (this.define?.cfgData.max ?? Infinity);
  }
}

export class DailyTaskTimeInfo extends DailyCounts {
  get define(): DailyTaskTimeDefine | undefined {
    return ServiceCenter.cfgService.dailyTaskContainer.getDailyTaskTimeMapDefine(this.id);
  }
}
