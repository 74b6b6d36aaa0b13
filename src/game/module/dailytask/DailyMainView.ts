import { DailyTaskEvents } from '@/core/events/adventure/DailyTaskEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { listenToActivities } from '../activity/follow';
import { TabsScript } from '../kit/TabsScript';
import { DailyTaskTabBase } from './DailyTaskTabBase';

const GUIDE_CLOSE = 100;
const { DailyTaskClaim, DailyBoxClaim, DailyTaskRetrieve } = DailyTaskEvents;

/** The day's tasks, the timed events, what was missed, and the ways to grow stronger. */
export class DailyMainView extends ViewScriptBase {
  tabs = node(TabsScript);

  override onEnable(): void {
    for (const event of [DailyTaskClaim, DailyBoxClaim, DailyTaskRetrieve, ServiceEvents.RecordsRenewed])
      this.listen(ServiceCenter.dailyTaskService, event, this.#refresh);
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#redraw);
    listenToActivities(this, this.#redraw);
    this.tabs.open(0, () => this.#refresh());
  }

  /** Any other index is one of the day's tasks. */
  override getGuideNode(index: number): Node | undefined {
    return index === GUIDE_CLOSE ? this.btnClose : this.tabs.page(DailyTaskTabBase, 0)?.buttonOf(index);
  }

  #refresh(): void {
    this.tabs.page(DailyTaskTabBase)?.refreshView();
  }

  /** Leaves each row where the player sees it. */
  #redraw(): void {
    this.tabs.page(DailyTaskTabBase)?.list.updateItems();
  }
}
