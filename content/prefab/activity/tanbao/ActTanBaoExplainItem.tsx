/*
 * Lays out a cell of the odds table: an icon with a name and a larger figure beside it.
 */
import { Box, ItemIcon, PaperText, Row } from '@content/kit';
import { ODDS_CELL } from '@content/view/activity/tanbao/odds';

/**
 * Text starts at 104, which is the icon's 16 + 72 plus a gap of 16.
 */
const words = { x: 104, width: 206, valign: 'middle', shrink: true } as const;

export default (
  <Box size={ODDS_CELL} script="game/module/activity/tanbao/ActTanBaoExplainItem">
    <Row inset={[0, 0, -4, 0]} />
    <ItemIcon id="icon" size={[72, 72]} at={[16, 12]} showName={false} showCount={false} showGlow={false} />
    <PaperText id="labelName" fontSize={22} bold y={12} height={30} {...words} />
    <PaperText id="labelExplain" fontSize={32} bold y={44} height={40} {...words} />
  </Box>
);
