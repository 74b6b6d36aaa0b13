import { Box, Image } from '@content/kit';

/** Its origin is where the frame's pointer touches the bar. */
export default (
  <Box size={[0, 0]} touch="none" script="game/module/battle/element/BattleRunElememtScript">
    <Box id="spriteIcon" size={[0, 0]}>
      <Box id="boxHead" at={[-28, 0, 56, 68]}>
        <Image id="imageGlow" skin="atlas/battle/pic_kuang_glow.png" size={[80, 80]} centered />
        <Image id="imageIcon" at={[5, 11, 46, 46]} />
        <Image id="imageFrame" size={[56, 68]} />
      </Box>
    </Box>
  </Box>
);
