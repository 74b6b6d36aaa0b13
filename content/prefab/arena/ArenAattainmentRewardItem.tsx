/*
 * Lays out an arena attainment row: rank, rewards and a claimed stamp.
 */
import { Box, Image, PaperText, piece, RANK_ROW, RewardGrid, Row } from '@content/kit';

/**
 * The rank picture and label share the centre x 90. Three rewards take 246 (3 × 74 + 2 × 12) of
 * the 260 available.
 */
export default (
  <Box size={RANK_ROW} script="game/module/arena/ArenAattainmentRewardItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Image id="imageRank" size={[64, 70]} x={58} centerY={2} />
    <PaperText id="labelRank" fontSize={30} bold at={[20, 28, 140, 44]} align="center" valign="middle" />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={74}
      gap={[12, 0]}
      showName={false}
      at={[220, 13, 260, 74]}
    />
    <Image id="imageDone" skin={piece('tb_yilingqu')} right={24} centerY={0} />
  </Box>
);
