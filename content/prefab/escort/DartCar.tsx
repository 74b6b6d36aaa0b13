import { Box, Countdown, Image, RimText } from '@content/kit';
import { Car, escortPicture, escortScript } from '@content/view/escort/parts';

export default (
  <Box size={[200, 150]} touch="through" script={escortScript('sub/DartCar')}>
    <Image id="imageMyCar" skin={escortPicture('pic_mycar')} at={[-12, 112, 160, 48]} />
    <Box id="spriteEffect" at={[0, 56, 136, 90]}>
      <Car at={[68, 84]} scale={0.72} />
    </Box>
    <RimText id="labelName" fontSize={20} at={[-22, 14, 180, 26]} align="center" />
    <Countdown id="labelSubTime" fontSize={18} at={[18, 38, 100, 24]} align="center" />
  </Box>
);
