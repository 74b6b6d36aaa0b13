import type { Act25Define } from '@/config/rows/activityTypes';
import { node } from '@/engine';
import { GreatRecharge } from './GreatRecharge';
import { GreatRechargeItem } from './GreatRechargeItem';

/** The same for one week, whose last day stays in view under the list. */
export class DayRebate extends GreatRecharge {
  lastRow = node(GreatRechargeItem);

  protected override readonly ruleKey = 'act25.ttflDes';

  protected override entries(): Act25Define[] {
    const last = this.days.at(-1);
    return super.entries().filter(row => row !== last);
  }

  protected override draw(): void {
    super.draw();
    this.lastRow.setParam(this.days.at(-1)!, 0);
  }
}
