/*
 * Draws a sect in a list: rank, flag, name and level, then leader, members and power, with an
 * apply button.
 */
import { Box, GoldButton, HBox, ink, PaperText, Row } from '@content/kit';
import { Line, QuietLine, SECT_ROW, SectFlag, sectScript } from '../../view/sect/pieces';

/**
 * Name and level share an HBox, so the level follows the name whatever its length. Members end at
 * 298 and power starts at 310.
 */
export default (
  <Box size={SECT_ROW} script={sectScript('sub/SectListItemScript')}>
    <Row inset={[0, 0, -4, 0]} />
    <Line id="labelRank" fontSize={30} bold align="center" at={[10, 36, 48, 44]} />
    <SectFlag at={[58, 10]} scale={0.8} />
    <HBox at={[148, 10, 360, 38]} gap={6} align="center">
      <PaperText id="labelName" fontSize={26} bold />
      <PaperText id="labelLevel" fontSize={22} bold color={ink.accentOnPaper} />
    </HBox>
    <QuietLine id="labelLeader" at={[148, 48, 340, 28]} />
    <QuietLine id="labelMembers" at={[148, 76, 150, 28]} />
    <QuietLine id="labelPower" at={[310, 76, 190, 28]} />
    <GoldButton id="btnApply" plate="s" caption="申请" right={20} centerY={2} />
  </Box>
);
