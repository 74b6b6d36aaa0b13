/*
 * Shows the result of an arena fight on a banner: a line of text, the rank with an arrow and its
 * change, the rewards and the claim button. `ids` gives the banner's own parts the names under
 * which they can be found.
 */
import { Box, HBox, Image, ink, Markup, RimText } from '@content/kit';
import { Banner, BannerGrid, ClaimButton } from './banner';

/**
 * The empty box widens the space before the arrow to 28: the gap of 8 twice and its own 12.
 */
export default (
  <Banner
    height={700}
    title="texture/bigImage/bg_fail.png"
    ids={{ box: 'containerBox', title: 'titleIcon', band: 'bgIcon', rays: 'imageTitleWz' }}
    script="game/module/common/CommonArenaResultScript"
  >
    <Image id="titleBgIcon" size={[640, 68]} centerX={0} y={142}>
      <Markup id="titleDecLabel" width={511} leading={0} align="center" centered />
    </Image>
    <HBox at={[0, 220, 720, 48]} gap={8} align="center" justify="center">
      <RimText id="rankLabel" fontSize={32} color={ink.heading} />
      <Box size={[12, 0]} />
      <Image id="arrowIcon" size={[25, 30]} />
      <RimText id="changerRankLabel" fontSize={28} />
    </HBox>
    <BannerGrid id="materialListNode" top={272} bottom={124} />
    <ClaimButton id="rewardButton" />
  </Banner>
);
