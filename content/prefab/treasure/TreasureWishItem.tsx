/*
 * Lays out a selectable row with an icon cell, a name and a wrapped description. The selected look
 * is a second row over the same area with the tick inside it, so one id switches both. The
 * description ends at 134 + 380 = 514.
 */
import { Box, Image, PaperText, piece, Row } from '@content/kit';
import { WISH_ROW } from '@content/view/treasure/wishes';

export default (
  <Box size={WISH_ROW} script="game/module/treasure/TreasureWishItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <Row id="imageSelect" state="ready" inset={[0, 0, -4, 0]}>
      <Image skin={piece('tb_gou')} size={[60, 51]} right={20} centerY={-2} />
    </Row>
    <Box at={[20, 16, 96, 96]}>
      <Image id="imageGround" inset={0} />
      <Image id="imageIcon" inset={5} />
      <Image id="imageFrame" inset={0} />
    </Box>
    <PaperText id="labelName" fontSize={26} bold at={[134, 16]} />
    <PaperText id="labelDes" fontSize={22} at={[134, 54, 380, 60]} valign="middle" wrap shrink />
  </Box>
);
