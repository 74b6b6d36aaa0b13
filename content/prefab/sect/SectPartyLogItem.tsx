/*
 * Draws one line of the party log: a time, then who ate which dish.
 */
import { Box, HBox, ink, PaperNote, PaperText } from '@content/kit';
import { onPaper } from '@/core/const/palette';
import { LOG_ROW, sectScript } from '../../view/sect/pieces';

/**
 * The sentence is three texts in an HBox, so it closes up around names of differing length.
 */
export default (
  <Box size={LOG_ROW} script={sectScript('sub/SectPartyLogItemScript')}>
    <PaperNote id="labelTime" x={10} centerY={0} />
    <HBox at={[226, 0, 390, LOG_ROW[1]]} gap={8} align="center">
      <PaperText id="labelName" fontSize={22} color={onPaper.name} />
      <PaperText text="食用了" fontSize={22} />
      <PaperText id="labelDish" fontSize={22} bold color={ink.accentOnPaper} />
    </HBox>
  </Box>
);
