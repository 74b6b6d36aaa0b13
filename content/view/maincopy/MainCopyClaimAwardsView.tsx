/*
 * Shows the rewards of a stage with a claim button. The paper is only a ground; the label and the
 * grid are its siblings and are placed against the popup.
 */
import { GoldButton, Paper, PaperText, Popup, RewardGrid } from '@content/kit';

export default (
  <Popup title="关卡奖励" size={[600, 400]} script="game/module/maincopy/MainCopyAwardBoxScript">
    <Paper inset={[60, 20, 116, 20]} />
    <PaperText id="labelStage" fontSize={28} bold centerX={0} y={80} />
    <RewardGrid id="awardList" centerX={0} width={540} y={134} middle />
    <GoldButton id="btnClaim" caption="领取" width={220} centerX={0} bottom={28} />
  </Popup>
);
