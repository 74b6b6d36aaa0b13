/*
 * Draws one level row with two free prizes and two card prizes, split by a thin line at
 * CARD_COLUMN.
 */
import { Box, HBox, Image, ItemIcon, ink, PAGE_WIDTH, piece, RimText, Row } from '@content/kit';

export const LEVEL_ROW = [PAGE_WIDTH, 112] as const;

/** Where the card's rewards begin. */
export const CARD_COLUMN = 392;

/**
 * The ready frame reaches 10 beyond the 84 cell on each side, so two neighbours just meet across
 * the column's gap of 20.
 */
const prize = (id: string) => (
  <Box id={id} size={[84, 84]} script="game/module/soaring/SoaringPrizeScript">
    <ItemIcon id="item" size={[84, 84]} showName={false} showGlow={false} />
    <Image id="imageReady" skin={piece('frame-select')} size={[104, 104]} centered touch="none" />
    <Image id="imageLock" skin={piece('lock')} at={[-6, -6, 30, 34]} touch="none" />
    <Box id="boxDone" fill="#0B171C80" inset={4} touch="none">
      <Image skin={piece('tb_gou')} size={[60, 51]} centered />
    </Box>
  </Box>
);

/**
 * Both cells carry the same id. They take 2 * 84 + 20 = 188, so the 262 wide free column keeps 37
 * on either side.
 */
const column = (id: string, x: number, width: number) => (
  <HBox at={[x, 14, width, 84]} gap={20} justify="center">
    {[prize(id), prize(id)]}
  </HBox>
);

/**
 * The "40" appended to the line's colour is its alpha, about a quarter, so that colour must be
 * six-digit hex.
 */
export default (
  <Box id="SoaringItem" size={LEVEL_ROW} script="game/module/soaring/SoaringItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Image skin={piece('socket')} size={[80, 80]} at={[25, 16]} />
    <RimText id="labelLevel" fontSize={32} at={[25, 16, 80, 78]} align="center" valign="middle" />
    {column('freeCells', 130, CARD_COLUMN - 130)}
    <Box fill={`${ink.quietOnPaper}40`} at={[CARD_COLUMN - 1, 14, 2, 84]} />
    {column('cardCells', CARD_COLUMN, PAGE_WIDTH - CARD_COLUMN)}
  </Box>
);
