/*
 * Fills the discount page from the first activity id of the given type: its end time drives the
 * countdown and its rows the list.
 */
import type { Act45Define } from '@/config/rows/activityTypes';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../../kit/CountdownScript';
import { TehuilibaoBaseScript } from './TehuilibaoBaseScript';

/** The goods of the first open discount shop. */
export class ZksdScript extends TehuilibaoBaseScript {
  countdown = node(CountdownScript);
  goods = node(CustomListScript<Act45Define>);

  override refreshView(type: number): void {
    const { activityService, cfgService } = ServiceCenter;
    // With no such activity `actId` is undefined, and the countdown is set to 0.
    const [actId] = activityService.getActIdsByActTypeId(type);
    const endTime = activityService.getActivityDataByActId(actId)?.endTime ?? 0;
    this.countdown.until(endTime);
    this.goods.updateView(cfgService.activityContainer.getAct45Defines(actId));
  }
}
