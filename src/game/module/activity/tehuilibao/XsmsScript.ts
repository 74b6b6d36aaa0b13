/*
 * Lists the sales of a type by activity id, adding later ones until three are shown.
 */
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TehuilibaoBaseScript } from './TehuilibaoBaseScript';

const SHOWN_SALES = 3;

/** The open flash sales, filled up with those that come next. */
export class XsmsScript extends TehuilibaoBaseScript {
  sales = node(CustomListScript<number>);

  override refreshView(type: number): void {
    const { activityService, cfgService } = ServiceCenter;
    const actIds = activityService.getActIdsByActTypeId(type);
    const next = () => (actIds.at(-1) ?? 0) + 1;
    // Relies on ids that follow one another: 22401 alone grows to 22402 and 22403. It stops early
    // at the first id without a row.
    while (actIds.length < SHOWN_SALES && cfgService.activityContainer.getAct44resDefine(next()))
      actIds.push(next());
    this.sales.updateView(actIds);
  }
}
