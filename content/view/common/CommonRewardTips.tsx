/*
 * Shows rewards just received on a banner; the grid keeps clear of the title above and the claim
 * button below.
 */
import { Banner, BannerGrid, ClaimButton } from './banner';

export default (
  <Banner
    height={572}
    title="texture/bigImage/bg_huode.png"
    ids={{ box: 'containerBox', title: 'titleIcon', band: 'bg' }}
    script="game/module/common/CommonRewardTipSprite"
  >
    <BannerGrid id="materialListNode" top={140} bottom={128} />
    <ClaimButton id="rewardButton" captionId="labBtn" />
  </Banner>
);
