/*
 * Lays out a day in the sign-in grid; the 84-wide reward at x 20 is centred in the 124-wide cell.
 */
import { Box, PaperText, RedDot, Row } from '@content/kit';
import { SignReward } from './signMarks';

export default (
  <Box size={[124, 136]} script="game/module/activity/welfare/DailySingInItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText id="labelDay" fontSize={20} bold centerX={0} y={10} />
    <SignReward side={84} x={20} y={39} />
    <RedDot id="imageRed" right={2} top={2} />
  </Box>
);
