/*
 * One line of the battle report, drawn as markup in a box 28 high.
 */
import { Box, Markup } from '@content/kit';
import { escortScript } from '@content/view/escort/parts';
import { REPORT_TEXT } from '@/core/const/sect/escort';

/**
 * Box and markup both take their width from REPORT_TEXT, so a change there moves them together.
 */
export default (
  <Box size={[REPORT_TEXT.width, 28]} script={escortScript('sub/EscortBattleLogItem')}>
    <Markup id="htmlTxt" {...REPORT_TEXT} />
  </Box>
);
