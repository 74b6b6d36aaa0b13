/*
 * Shows who won the boss's reward and what it contains, with a button to claim it. `imageWzTitle`
 * has a size but no picture, so the script must supply one; 262 + 90 = 352 leaves room before the
 * drops at 366.
 */
import { HBox, Image, ink, Portrait, RimText } from '@content/kit';
import { Banner, ClaimButton } from '../common/banner';
import { Drops } from './parts';

export default (
  <Banner height={640} title="atlas/battle/wz_tiaozhancg.png" script="game/module/boss/BossRewardScript">
    <HBox left={0} right={0} y={146} height={114} gap={12} align="center" justify="center">
      <Portrait id="playerIcon" />
      <RimText id="skillName" fontSize={28} color={ink.title} />
    </HBox>
    <Image id="imageWzTitle" size={[315, 90]} centerX={0} y={262} />
    <Drops id="materialListNode" middle size={[660, 96]} centerX={0} y={366} />
    <ClaimButton id="imageButton" captionId="labelBtn" />
  </Banner>
);
