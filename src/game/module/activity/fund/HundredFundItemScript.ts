/*
 * Describes one day of the fund as a claim row: title, reward, progress in days since the server
 * opened, and state. The base class gets this description, while #hasCome decides both the grey
 * look of the button and the tip it gives.
 */
import type { Act19Define } from '@/config/rows/activityTypes';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

/** A day of the fund. Until it can be claimed, its button tells what is missing. */
export class HundredFundItemScript extends ClaimRowBase<Act19Define> {
  protected describe({ cfgData: { id, actid, day, reward } }: Act19Define): Claim {
    const { activityService, playerService } = ServiceCenter;
    return {
      title: LANG('common.dijitian', day),
      reward,
      progress: [ActivityUtil.daySince(playerService.userInfo.serverOpenTime), day],
      state: claimState(activityService.canAct19Claim(id, actid), activityService.isAct19Claimed(id, actid)),
      // The activity id comes first here, the reverse of the two state checks above.
      claim: () => activityService.act19Claims(actid, id),
      goCaption: LANG('vip.get'),
      // If the day has come, the missing thing is the purchase; otherwise it is time.
      go: () => Tips.shared.showTips(LANG(this.#hasCome ? 'activity.nobuy' : 'activity.notime')),
    };
  }

  override updateItem(): void {
    super.updateItem();
    // Set after super.updateItem, so the base class can't overwrite it.
    this.btnGo.grey = !this.#hasCome;
  }

  get #hasCome(): boolean {
    return ServiceCenter.activityService.isAct19Day(this.data.cfgData.id, this.data.cfgData.actid);
  }
}
