/*
 * Hands out rewards in the shared popup; the larger footroom of 116 makes place for the claim
 * button beneath the grid.
 */
import { GoldButton } from '@content/kit';
import { RewardPopup } from './rewardPopup';

export default (
  <RewardPopup
    title="奖励"
    titleId="labelTitle"
    close="imageClose"
    gridId="materialList"
    footroom={116}
    script="game/module/common/CommonRewardReceiveScript"
  >
    <GoldButton id="imageReceive" caption="领取" width={240} centerX={0} bottom={26} />
  </RewardPopup>
);
