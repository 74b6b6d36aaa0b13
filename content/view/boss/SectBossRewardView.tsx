/*
 * Shows the outcome of a sect boss fight: the rank, personal rewards, a line about the sect and a
 * link to more. The note about missing rewards at 284 lies within the grid's area, 226 to 376, and
 * is meant for when the grid is empty.
 */
import { ink, Note, RimText } from '@content/kit';
import { Banner, BannerGrid, ClaimButton } from '../common/banner';
import { Link } from './parts';

export default (
  <Banner height={620} title="atlas/battle/wz_tiaozhancg.png" script="game/module/boss/SectBossRewardScript">
    <RimText id="labelRank" fontSize={28} color={ink.title} centerX={0} y={164} />
    <BannerGrid id="materialList" y={226} height={150} />
    <Note id="labelNoAwards" text="造成过伤害并留到最后，方有个人奖励" centerX={0} y={284} />
    <RimText id="labelSect" size={[680, 36]} centerX={0} y={394} align="center" valign="middle" shrink />
    <Link
      id="labelLink"
      text="前往查看"
      size={[160, 56]}
      centerX={0}
      y={432}
      align="center"
      valign="middle"
    />
    <ClaimButton id="imageButton" captionId="labelBtn" />
  </Banner>
);
