/*
 * Announces the end of an activity in a growing popup: a rich text on a sheet, the grid of rewards
 * and the button that claims them, whose caption has an id of its own.
 */
import { GoldButton, GrowingPopup, Heading, Markup, Sheet } from '@content/kit';
import { BannerGrid } from './banner';

export default (
  <GrowingPopup title="活动结束" width={660} script="game/module/common/CommonActivityResultScript">
    <Sheet id="boxDes" width={620}>
      <Markup id="htmlDiv" width={572} color="#764519" bold align="center" />
    </Sheet>
    <Heading text="获得奖励" x={10} width={600} />
    <BannerGrid id="boxRewardsList" height={304} />
    <GoldButton id="btnRewards" captionId="labBut" plate="l" caption="领取奖励" width={320} centerX={0} />
  </GrowingPopup>
);
