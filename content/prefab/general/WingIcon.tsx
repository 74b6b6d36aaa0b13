/*
 * A cell with a picture, name, state and red dot, whose selection is a second row with a tinted
 * fill. "boxPlain" and "item" cover the same square of 66 at 12 by 8, two ways to show the look,
 * so showing both would stack them.
 */
import { Box, Image, ItemIcon, PaperText, piece, RedDot, Row } from '@content/kit';

/**
 * Exported so that a list can reckon with the same size as the cell.
 */
export const SKIN_CELL = [324, 84] as const;

/** One skin of the mount or the wings. */
export default (
  <Box id="WingIcon" size={SKIN_CELL} script="game/module/general/wing/GeneralWingShowItem" touch="catch">
    <Row inset={0} />
    <Row id="imageSelect" state="ready" inset={0}>
      <Box inset={[5, 5, 9, 5]} fill="#F2B9426B" />
    </Row>
    <Box id="boxPlain" at={[12, 8, 66, 66]}>
      <Image skin={piece('frame-3')} inset={0} />
      <Image id="imageLook" inset={5} />
    </Box>
    <ItemIcon id="item" at={[12, 8]} size={[66, 66]} showName={false} showCount={false} touch="none" />
    <PaperText id="labelName" bold x={92} centerY={-2} />
    <PaperText id="labelState" fontSize={20} bold right={20} centerY={-2} />
    <RedDot id="ImageRed" right={2} top={0} />
  </Box>
);
