/*
 * Draws one guard reward tier: the score to reach, its rewards and a mark for a tier already
 * reached.
 */
import { Box, Image, ink, RewardGrid, Row } from '@content/kit';
import { GUARD_ROW, Line, QuietLine, sectPicture, sectScript } from '../../view/sect/pieces';

/**
 * Three rewards fit the grid without scrolling: 3 * 88 + 2 * 10 = 284 of its 300 width.
 */
export default (
  <Box size={GUARD_ROW} script={sectScript('sub/SectGuardRewardItem')}>
    <Row inset={[0, 0, -4, 0]} />
    <QuietLine text="积分达到" align="center" at={[16, 28, 110, 30]} />
    <Line
      id="labelScore"
      fontSize={34}
      bold
      color={ink.accentOnPaper}
      align="center"
      at={[16, 60, 110, 44]}
    />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={88}
      gap={[10, 0]}
      showName={false}
      at={[138, 22, 300, 88]}
    />
    <Image id="imageReached" skin={sectPicture('pic_yidacheng')} right={2} centerY={0} />
  </Box>
);
