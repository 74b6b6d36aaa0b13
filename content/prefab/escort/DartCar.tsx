import { Box, Countdown, Image, RimText } from '@content/kit';
import { Car, escortPicture, escortScript } from '@content/view/escort/parts';

/** Side by side, since ten cars on the road leave each no more than a line's height. */
const LINE = 24;
const words = { fontSize: 20, valign: 'middle', shrink: true } as const;

export default (
  <Box size={[200, 150]} touch="through" script={escortScript('sub/DartCar')}>
    <Image id="imageMyCar" skin={escortPicture('pic_mycar')} at={[-12, 112, 160, 48]} />
    <Box id="spriteEffect" at={[0, 56, 136, 90]}>
      <Car at={[68, 84]} scale={0.72} />
    </Box>
    <RimText id="labelName" at={[-44, 34, 114, LINE]} align="right" {...words} />
    <Countdown id="labelSubTime" at={[78, 34, 64, LINE]} {...words} />
  </Box>
);
