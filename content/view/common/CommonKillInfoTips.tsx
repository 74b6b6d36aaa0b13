/*
 * Flashes a kill message above the middle of the screen; the text shrinks to stay within 560,
 * clear of both ends.
 */
import { Box, Image, RimText } from '@content/kit';

export default (
  <Box
    size={[700, 80]}
    centerX={0}
    centerY={-240}
    touch="none"
    script="game/module/common/CommonKillInfoTipScript"
  >
    <Image id="imageKillBg" inset={0} />
    <RimText
      id="labelKillDes"
      literal
      fontSize={30}
      inset={[0, 70, 0, 70]}
      align="center"
      valign="middle"
      shrink
    />
  </Box>
);
