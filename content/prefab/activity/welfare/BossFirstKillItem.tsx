/*
 * Lays out a boss cell for the first-kill strip; the selection frame starts hidden and ignores
 * touch, so it cannot block taps.
 */
import { Box, Image, piece, RedDot } from '@content/kit';

export default (
  <Box size={[104, 104]} script="game/module/activity/welfare/BossFirstKillItemScript">
    <Image id="imageFrame" skin={piece('frame-0')} inset={0}>
      <Image id="imageIcon" inset={5} />
    </Image>
    <Image id="imageSelect" skin={piece('frame-select')} inset={-8} touch="none" visible={false} />
    <RedDot id="imageRed" right={-4} top={-6} />
  </Box>
);
