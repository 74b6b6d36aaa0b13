/*
 * Helps a player who lacks an item: the goods, then a section for buying some, then one listing
 * where they come from. Each section has its own id and can be treated as a whole.
 */
import { Box, Counter, GrowingPopup, Heading, ItemSources, ink, Text, VBox } from '@content/kit';
import { BUY_WIDTH, BuyButton, Goods, Total } from './buying';

/**
 * The buy button is centred in the row by itself; the recharge link is pinned to the right edge
 * and doesn't shift it.
 */
export default (
  <GrowingPopup
    title="道具不足"
    width={600}
    close="closeImage"
    script="game/module/common/CommonPropLackTipScript"
  >
    <Goods />
    <VBox id="buySection" width={BUY_WIDTH} gap={16}>
      <Counter />
      <Total />
      <Box size={[BUY_WIDTH, 70]}>
        <BuyButton centerX={0} />
        <Text
          id="rechargeLabel"
          text="前往充值"
          color={ink.goodOnLacquer}
          underline
          size={[140, 64]}
          right={10}
          align="center"
          valign="middle"
        />
      </Box>
    </VBox>
    <VBox id="accessSection" width={BUY_WIDTH} gap={12}>
      <Heading text="获得途径" x={10} width={BUY_WIDTH - 20} />
      <ItemSources id="accessBox" width={BUY_WIDTH} />
    </VBox>
  </GrowingPopup>
);
