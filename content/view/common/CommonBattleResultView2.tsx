/*
 * Shows the rewards for clearing a stage, with a way back and a button to the next one.
 */
import { DarkButton, ink, RimText } from '@content/kit';
import { Banner, BannerGrid, ClaimButton } from './banner';

/**
 * The buttons reach from -276 to -56 and from -24 to 276, so the uneven pair is still centred as a
 * whole, with 32 between.
 */
export default (
  <Banner
    height={606}
    title="texture/bigImage/bg_clear.png"
    script="game/module/common/CommonBattleResultViewScript2"
  >
    <RimText
      id="labelRewardDes"
      text="恭喜获得"
      fontSize={28}
      color={ink.heading}
      size={[560, 40]}
      centerX={0}
      y={142}
      align="center"
      valign="middle"
      shrink
    />
    <BannerGrid id="materialListBox" top={182} bottom={120} />
    <DarkButton id="btnBack" plate="l" caption="返回" width={220} centerX={-166} bottom={26} />
    <ClaimButton id="btnNest" captionId="labelBtn" caption="下一层" width={300} centerX={126} />
  </Banner>
);
