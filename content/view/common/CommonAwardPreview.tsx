/*
 * Previews rewards in the shared popup, with little room at the foot because no button follows.
 */
import { RewardPopup } from './rewardPopup';

export default (
  <RewardPopup
    title="奖励预览"
    titleId="titleLabel"
    close="closeImage"
    gridId="materialListNode"
    footroom={24}
    script="game/module/common/CommonAwardPreviewScript"
  />
);
