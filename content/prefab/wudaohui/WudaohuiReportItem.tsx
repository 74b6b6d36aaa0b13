/*
 * Lays out one game of a report: its label, the winner's name in the accent colour from x 190, and
 * a replay button.
 */
import { Box, ink, PaperText, RANK_ROW, Row } from '@content/kit';
import { ReplayButton } from '../../view/wudaohui/parts';

export default (
  <Box size={RANK_ROW} script="game/module/wudaohui/sub/WudaohuiReportItem">
    <Row inset={[0, 0, -4, 0]} />
    <PaperText id="labelGame" fontSize={28} bold x={32} centerY={0} />
    <PaperText id="labelWinner" fontSize={26} bold color={ink.accentOnPaper} x={190} centerY={0} />
    <ReplayButton />
  </Box>
);
