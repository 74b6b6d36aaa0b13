/*
 * Shows rewards with an offer to go again: a panel of items, the price of another round, and the
 * buttons to confirm or repeat.
 */
import { Box, CostLine, DarkButton, Panel, prefab, Script } from '@content/kit';
import { Banner, ClaimButton } from './banner';

/**
 * `boxItems` starts with no height and has to grow with its items for the panel to scroll. The
 * price shares the centre of 126 with the repeat button, so it stands right above it.
 */
export default (
  <Banner
    height={620}
    title="texture/bigImage/bg_huode.png"
    ids={{ box: 'containerBox', title: 'titleIcon', band: 'bg' }}
    scripts={
      <Script
        of="game/module/common/CommonRewardTipSprite2"
        itemPrefab={prefab('prefab/material/MaterialIconSimple')}
      />
    }
  >
    <Panel id="panel" width={600} centerX={0} top={146} bottom={174}>
      <Box id="boxItems" size={[600, 0]} />
    </Panel>
    <CostLine id="materialCost" onLacquer centerX={126} bottom={120} />
    <DarkButton id="imageOk" plate="l" caption="确定" width={220} centerX={-166} bottom={26} />
    <ClaimButton
      id="imageAgain"
      captionId="labelAgainDes"
      caption="再来一次"
      width={300}
      centerX={126}
      clickCooldown={500}
    />
  </Banner>
);
