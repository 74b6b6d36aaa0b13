/*
 * Lists the tasks of one type at a time, ordered by their claim state. A refresh opens a tab, the
 * tab box hands the shown index to drawTab, and the list is filled there.
 */
import type { Act8TaskDefine } from '@/config/rows/activityTypes';
import { SOARING_TASK_TYPES } from '@/core/const/activity/soaring';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { readyFirst } from '../kit/claims';
import { TabsScript } from '../kit/TabsScript';
import { SoaringTabBase } from './SoaringTabBase';
import { stateOfTask } from './SoaringTaskItemScript';

/** The tasks, a tab for each type. This is all of the second edition's page. */
export class SoaringTaskTwoView extends SoaringTabBase {
  taskBox = node(TabsScript);
  tasks = node(CustomListScript<Act8TaskDefine>);

  /**
   * No index equals -1, so the first drawing goes through setParam.
   */
  #listedTab = -1;

  /**
   * Without an index the open tab is kept, so a change of the record does not move the player
   * elsewhere.
   */
  override refreshView(actId: number, tab = this.taskBox.index): void {
    this.taskBox.open(tab, shown => this.drawTab(actId, shown));
  }

  protected drawTab(actId: number, tab: number): void {
    const rows = ServiceCenter.cfgService.activityContainer.getAct8taskDefineByType(
      actId,
      SOARING_TASK_TYPES[tab],
    );
    const sorted = readyFirst(rows, stateOfTask);
    if (tab === this.#listedTab) this.tasks.updateView(sorted);
    else this.tasks.setParam(sorted);
    this.#listedTab = tab;
  }
}
