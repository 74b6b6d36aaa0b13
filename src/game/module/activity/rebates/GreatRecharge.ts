/*
 * Lists the days of a recharge activity with the claimed ones last, and writes the rule and the
 * recharged sum beside them. Subclasses can change the rule's text key and the entries while
 * sharing the table order in days.
 */
import type { Act25Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { Label, node, optional, RichText } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';
import { ActivityListBase } from '../ActivityListBase';

/** A reward for every day on which enough was recharged. */
export class GreatRecharge extends ActivityListBase<Act25Define> {
  htmlRule = node(RichText);
  labelTotal = node(Label);
  showcase = optional(MaterialListScript);

  protected readonly ruleKey: string = 'act25.hhlcDes';

  /** In table order. */
  protected get days(): Act25Define[] {
    return ServiceCenter.cfgService.activityContainer.getAct25Defines(this.actId);
  }

  protected entries(): Act25Define[] {
    const claimed = ({ cfgData: { id } }: Act25Define) =>
      Number(ServiceCenter.activityService.isAct25Claim(this.actId, id));
    // toSorted works on a copy, so the table keeps its order. With day 1 claimed, days 1, 2, 3 are
    // listed as 2, 3, 1.
    return this.days.toSorted((a, b) => claimed(a) - claimed(b) || a.cfgData.day - b.cfgData.day);
  }

  protected override draw(): void {
    super.draw();
    // The first row speaks for the whole activity, so the table needs at least one.
    const { money, showreward = [] } = this.days[0].cfgData;
    this.htmlRule.text = LANG(this.ruleKey, money);
    this.labelTotal.text = LANG('common.yuan', this.record.act25?.rechargeNum ?? 0);
    this.showcase?.updataMaterials(showreward);
  }
}
