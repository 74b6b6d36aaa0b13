/*
 * Draws a handbook cell: a hero's face under a mask and red dot, with the name below.
 */
import { Box, HeroFace, Image, RedDot, Text } from '@content/kit';

/**
 * The name strip runs from 114 to 144, just inside this height.
 */
export const BOOK_CELL = [112, 146] as const;

export default (
  <Box id="CallHandbookItem" size={BOOK_CELL} script="game/module/call/CallHandbookItemScript" touch="catch">
    <HeroFace id="face" size={[112, 112]}>
      <Image id="imageMask" skin="atlas/mall/pic_weihuode.png" inset={5} />
      <RedDot id="imageRed" right={-6} top={-6} />
    </HeroFace>
    <Text
      id="labelHeroName"
      fontSize={22}
      bold
      at={[0, 114, 112, 30]}
      align="center"
      valign="middle"
      shrink
    />
  </Box>
);
