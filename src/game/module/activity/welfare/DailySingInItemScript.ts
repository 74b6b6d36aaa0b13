/*
 * Describes one sign-in day as a reward with a caption, a state and a claim, and colours its row
 * to match.
 */
import { LANG } from '@/core/text/LANG';
import { Image, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState, ROW_SKINS } from '../../kit/claims';
import { type SignReward, SignRewardBase } from './SignRewardBase';

/** One day of the round. */
export class DailySingInItemScript extends SignRewardBase {
  imageRow = node(Image);

  override updateItem(): void {
    super.updateItem();
    // `describe` runs again here, so the skin uses the same rule for the state as the base class
    // is given.
    this.imageRow.skin = ROW_SKINS[this.describe().state];
  }

  protected describe(): SignReward {
    const { activityService } = ServiceCenter;
    const { id, actid, times, reward } = this.data.cfgData;
    // Before the activity's data is there, `!!` turns the missing answer into false.
    const isSigned = !!activityService.getActivityDataByActId(actid)?.act11?.signIds.includes(id);
    return {
      caption: LANG('common.dijitian', times),
      reward,
      state: claimState(activityService.act11SingIn(times, actid), isSigned),
      claim: () => activityService.act11SinginClaims(actid, id),
    };
  }
}
