/*
 * Draws a competition tab; the selected plate starts hidden and covers the plain one when shown.
 */
import { Box, Image, piece, RedDot } from '@content/kit';

export default (
  <Box size={[110, 112]} script="game/module/competition/CompetitionItemScript">
    <Image skin={piece('tab-off')} inset={0} />
    <Image id="imgSelect" skin={piece('tab-on')} inset={0} visible={false} />
    <Image id="imgLogo" size={[68, 70]} centerX={0} y={8} />
    <Image id="imgDay" centerX={0} y={73} />
    <RedDot id="imgRed" right={0} top={-4} />
  </Box>
);
