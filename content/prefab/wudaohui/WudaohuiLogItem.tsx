/*
 * Lays out one fight in a log: a result picture and label, a name and a replay button, each from a
 * fixed x so that the columns line up between rows.
 */
import { Box, Image, ink, PaperText, RANK_ROW, Row } from '@content/kit';
import { ReplayButton } from '../../view/wudaohui/parts';

export default (
  <Box size={RANK_ROW} script="game/module/wudaohui/sub/WudaohuiLogItem">
    <Row inset={[0, 0, -4, 0]} />
    <Image id="imageResult" x={24} centerY={0} />
    <PaperText id="labelResult" fontSize={26} x={112} centerY={0} />
    <PaperText id="labelName" fontSize={26} bold color={ink.accentOnPaper} x={228} centerY={0} />
    <ReplayButton />
  </Box>
);
