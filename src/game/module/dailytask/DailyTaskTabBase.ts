import { Script } from '@/engine';

/** A tab of the daily-task window. */
export class DailyTaskTabBase extends Script {
  /** Called when the window changes to this tab. */
  refreshView(): void {}
}
