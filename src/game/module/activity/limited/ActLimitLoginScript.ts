/*
 * Shows one login gift and lets the player claim it. Both draw() and the claim look the gift up
 * afresh from the login day in the record, so a tap uses the day as it stands then.
 */
import type { Act38Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../../kit/claims';
import { MaterialListScript } from '../../material/MaterialListScript';
import { ActivityBaseScript } from '../ActivityBaseScript';

/** The gift of the present login day. */
export class ActLimitLoginScript extends ActivityBaseScript {
  labelHeading = node(Label);
  rewards = node(MaterialListScript);
  btnClaim = node(Button);
  imageRed = node(Node);

  /** Beyond the last day with a gift, that one stays. */
  get #gift(): Act38Define['cfgData'] | undefined {
    const { act38Map } = ServiceCenter.cfgService.activityContainer;
    const today = this.record.act38?.day ?? 0;
    // Takes the last row whose day is not past today, so rows must be in rising order of day. With
    // gifts for days 1, 2 and 3, day 5 gives the third, while day 0 gives none.
    return act38Map.where({ actid: this.actId }).findLast(row => row.cfgData.day! <= today)?.cfgData;
  }

  override onAwake(): void {
    this.onClick(this.btnClaim, this.#claim);
  }

  protected override draw(): void {
    const gift = this.#gift;
    if (!gift) return;
    const isClaimed = !!this.record.act38?.signIds.includes(gift.id);
    this.labelHeading.text = LANG('activity.actlimitdec1', gift.day);
    // Each item is spread into a new object, so the claimed flag (1 or 0) isn't written onto the
    // items of the gift.
    this.rewards.updataMaterials(itemsIn(gift.reward).map(item => ({ ...item, f: Number(isClaimed) })));
    this.btnClaim.caption = isClaimed ? LANG('zhizun.geted') : LANG('zhizun.get');
    this.btnClaim.greyedOut = isClaimed;
    this.imageRed.visible = !isClaimed;
  }

  #claim(): void {
    const gift = this.#gift;
    if (gift) ServiceCenter.activityService.activityAct38Claims(this.actId, gift.id);
  }
}
