/*
 * Shows the rewards of a battle on a banner, with a claim button whose caption can be found by its
 * own id.
 */
import { Banner, BannerGrid, ClaimButton } from './banner';

export default (
  <Banner
    height={572}
    title="atlas/battle/wz_huodejl.png"
    ids={{ band: 'imgBg' }}
    script="game/module/common/CommonBattleResultViewScript"
  >
    <BannerGrid id="materialListBox" top={140} bottom={128} />
    <ClaimButton id="imageButton" captionId="labelBtn" />
  </Banner>
);
