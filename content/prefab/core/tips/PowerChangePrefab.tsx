import { Box, Digits, HBox, Image, piece } from '@content/kit';

export default (
  // Over the title bar, which tells the power too: further down it covers what the player reads in his windows.
  <Box size={[720, 50]} centerX={0} top={0} touch="none" script="game/module/core/tips/TipsPowerChangeScript">
    <Image skin="atlas/main/p9g_attdi2.png" inset={0} />
    <HBox inset={0} gap={10} align="center" justify="center">
      <Image skin={piece('word-power')} />
      <Digits id="fontClipPower" skin="atlas/font/font_08.png" sheet="0123456789" />
      <Digits id="fontClipChange" skin="atlas/font/font_09.png" sheet="+0123456789" />
    </HBox>
  </Box>
);
