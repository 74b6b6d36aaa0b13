/*
 * Shows the gift of the current day with its rewards and a claim button. The gift is looked up
 * anew at each drawing and each click, so the page holds no copy that could outlast the day.
 * Without a gift there is a notice, an empty list and a greyed button.
 */
import { LANG } from '@/core/text/LANG';
import { Button, Label, node } from '@/engine';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../../kit/claims';
import { MaterialListScript } from '../../material/MaterialListScript';
import { ActivityBaseScript } from '../ActivityBaseScript';

/** The free gift of a weekend day. */
export class Act31DailyRewardScript extends ActivityBaseScript {
  labelDes = node(Label);
  labelToday = node(Label);
  rewards = node(MaterialListScript);
  btnClaim = node(Button);

  override onAwake(): void {
    this.labelDes.text = LANG('activity.act31dec');
    this.onClick(this.btnClaim, () => {
      if (this.#gift) ServiceCenter.activityService.activityAct31Claims(this.actId, this.#gift.id);
    });
  }

  protected override draw(): void {
    const gift = this.#gift;
    // A record that has no `act31` part yet counts as nothing claimed.
    const isClaimed = !!gift && !!this.record.act31?.giftGotIds.includes(gift.id);
    this.labelToday.text = LANG(gift ? 'activity.act31today' : 'activity.act31nogift');
    // The mark `f` is 1 once claimed and 0 before. It goes on copies, so the gift's own items stay
    // unchanged.
    this.rewards.updataMaterials(
      itemsIn(gift?.reward ?? []).map(item => ({ ...item, f: Number(isClaimed) })),
    );
    this.btnClaim.caption = LANG(isClaimed ? 'zhizun.geted' : 'zhizun.get');
    this.btnClaim.greyedOut = !gift || isClaimed;
  }

  get #gift() {
    return ActivityUtil.getAct31NowGiftDefine(this.actId)?.cfgData;
  }
}
