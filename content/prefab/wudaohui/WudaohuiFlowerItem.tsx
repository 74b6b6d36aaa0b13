/*
 * Lays out one reward step: the need on the left, progress centred in a fixed column from 290 to
 * 410, the prize from 438 and a done mark at the right edge. The row has an id, unlike plain
 * backgrounds.
 */
import { Box, Image, ink, PAGE_WIDTH, PaperText, piece, Row } from '@content/kit';
import { FlowerPrize } from '../../view/wudaohui/parts';

export default (
  <Box size={[PAGE_WIDTH, 106]} script="game/module/wudaohui/sub/WudaohuiFlowerItem">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText id="labelNeed" fontSize={26} bold x={28} centerY={0} />
    <PaperText
      id="labelProgress"
      bold
      color={ink.accentOnPaper}
      x={290}
      width={120}
      centerY={0}
      align="center"
    />
    <FlowerPrize x={438} centerY={0} />
    <Image id="imageDone" skin={piece('tb_yilingqu')} right={8} centerY={0} />
  </Box>
);
