/*
 * Lays out one line of rich text behind a tag. The text starts at a fixed 56, so hiding the tag
 * does not shift it.
 */
import { Box, Image, ink, Markup, piece, RimText } from '@content/kit';

export default (
  <Box size={[620, 36]} script="game/module/vip/VipPowerItem">
    <Image id="imgNew" skin={piece('tag-rose')} at={[4, 4, 44, 28]}>
      <RimText text="新" fontSize={18} stroke={0} centered />
    </Image>
    <Markup id="htmlDes" color={ink.onPaper} fontSize={22} x={56} centerY={0} />
  </Box>
);
