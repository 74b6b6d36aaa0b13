import type { Act14Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { limitText, type Offer, OfferRowBase } from '../OfferRowBase';

/** The labels of the day's, the week's and the month's pack. */
const PERIODS: Partial<Record<number, string>> = {
  1: 'act14.period1',
  2: 'act14.period2',
  3: 'act14.period3',
};

/** A deal. Those of a period say when they come back, or that they are the first purchase. */
export class DailyDealItem extends OfferRowBase<Act14Define> {
  imageFirst = node(Node);
  labelPeriod = node(Label);
  boxWorth = node(Node);
  labelCounts = nodes(Label);

  protected describe({ cfgData: { id, actid, name, recharge, times } }: Act14Define): Offer {
    const bought = ServiceCenter.activityService.getActivityDataByActId(actid)?.act14?.buyDict[id] ?? 0;
    return { title: name, bought, limit: times, order: { rechargeId: recharge } };
  }

  override updateItem(): void {
    super.updateItem();
    const { label, reset, price } = this.data.cfgData;
    const { bought, limit } = this.describe(this.data);
    const period = PERIODS[label];
    this.labelLimit.text = limitText(bought, limit);
    this.imageFirst.visible = !!period && !reset;
    this.labelPeriod.text = period && reset ? LANG(period) : '';
    this.boxWorth.visible = !!price;
    for (const [index, count] of this.labelCounts.entries()) count.text = price?.[index] ?? '';
  }
}
