/*
 * Lays out a reward tier. The rank picture and the centred label share the left column, and the
 * grid beside them is 400 wide: four cells take 4 * 84 + 3 * 12 = 372, a fifth would overrun.
 */
import { Box, Image, PAGE_WIDTH, PaperText, RewardGrid, Row } from '@content/kit';

export default (
  <Box size={[PAGE_WIDTH, 116]} script="game/module/wudaohui/sub/WudaohuiYuxuanRewardItem">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Image id="imageRank" x={92} centerY={0} />
    <PaperText id="labelNeed" fontSize={28} bold x={20} width={200} centerY={0} align="center" />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={84}
      gap={[12, 0]}
      showName={false}
      at={[240, 16, 400, 84]}
    />
  </Box>
);
