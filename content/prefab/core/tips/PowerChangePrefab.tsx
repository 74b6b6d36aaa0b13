import { Box, Digits, HBox, Image, piece } from '@content/kit';

/** So high above the middle of the screen, where a won fight shows its rewards and the forge its ring. */
const RISE = 420;

export default (
  <Box size={[720, 2 * RISE]} centered touch="none" script="game/module/core/tips/TipsPowerChangeScript">
    <Box size={[720, 60]}>
      <Image skin="atlas/main/p9g_attdi2.png" inset={0} />
      <HBox inset={0} gap={10} align="center" justify="center">
        <Image skin={piece('word-power')} />
        <Digits id="fontClipPower" skin="atlas/font/font_08.png" sheet="0123456789" />
        <Digits id="fontClipChange" skin="atlas/font/font_09.png" sheet="+0123456789" />
      </HBox>
    </Box>
  </Box>
);
