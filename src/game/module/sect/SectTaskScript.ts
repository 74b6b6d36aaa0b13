/*
 * Shows the player's sect tasks with the number of runs left, and lets the player pay to have the
 * tasks replaced. The tasks are queried in prepare, so #draw finds them in the sect record; it
 * runs again when a task starts, when records are renewed and after a refresh.
 */
import { TimesId } from '@/core/const/TimesId';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectUtil } from '@/services/sect/SectUtil';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { SectViewBase } from './SectViewBase';
import { SectTaskItemScript } from './sub/SectTaskItemScript';

/** The player's four errands for the sect. */
export class SectTaskScript extends SectViewBase {
  tasks = nodes(SectTaskItemScript, 4);
  labelCount = node(Label);
  cost = node(MaterialCostScript);
  btnRefresh = node(Node);

  protected override async prepare(): Promise<boolean> {
    // An undefined answer keeps the window from opening.
    return (await ServiceCenter.sectService.secttaskQuery()) !== undefined;
  }

  override onEnable(): void {
    this.onClick(this.btnRefresh, this.#refresh);
    for (const event of [SectServiceEvents.SectTaskStartEvent, ServiceEvents.RecordsRenewed])
      this.listen(ServiceCenter.sectService, event, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { sectService, timesService } = ServiceCenter;
    const [left, most] = [
      timesService.getSubNumById(TimesId.SectTask),
      timesService.getTimesMax(TimesId.SectTask),
    ];
    this.labelCount.text = `${LANG('sect.secttasknumdes')}：${left}/${most}`;
    this.cost.updateMaterial(SectUtil.getSectTaskRefreshCost());
    // Each item is given the task of its own slot, 0 to 3, and deals with what it gets.
    for (const [slot, item] of this.tasks.entries())
      item.show(sectService.getUserSectInfo().getSectTaskInfo(slot));
  }

  #refresh(): void {
    const { sectService, timesService } = ServiceCenter;
    const refresh = async () => {
      await sectService.secttaskRefresh();
      // The window may be closed before the answer comes, and a destroyed view must not be drawn.
      // The server's result isn't looked at: the tasks are drawn from the record either way.
      if (!this.destroyed) this.#draw();
    };
    // With no runs left new tasks would be of no use, so the player is told before any payment.
    // Otherwise checkAndPay gets the cost and the refresh to run.
    if (timesService.getSubNumById(TimesId.SectTask) === 0) Tips.shared.showTips(LANG('sect.tasktips2'));
    else checkAndPay(SectUtil.getSectTaskRefreshCost(), refresh);
  }
}
