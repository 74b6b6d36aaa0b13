/*
 * Lays out one cart of an escort lane: the player's own-cart picture, the drawn car, and a glass
 * plate beneath with a name and a countdown. The car stands in a box of its own, "spriteEffect",
 * apart from the plate.
 */
import { Box, Countdown, Glass, Image, RimText } from '@content/kit';
import { Car, escortPicture, escortScript } from '@content/view/escort/parts';

/** Three of them have room in a lane. */
const PLATE = [156, 26] as const;
/**
 * Spread over both texts, so they share one line height and shrink alike when too long for their
 * widths.
 */
const words = { fontSize: 19, height: PLATE[1], valign: 'middle', shrink: true } as const;

/**
 * The plate is wider than the cart box: 68 - 156 / 2 gives x = -10, so it sticks out 10 on either
 * side, and 144 + 26 ends it exactly at the height of 170.
 */
export default (
  <Box size={[136, 170]} touch="through" script={escortScript('sub/DartCar')}>
    <Image id="imageMyCar" skin={escortPicture('pic_mycar')} at={[-12, 108, 160, 48]} />
    <Box id="spriteEffect" at={[0, 56, 136, 90]}>
      <Car at={[68, 84]} scale={0.64} />
    </Box>
    <Glass id="boxWords" at={[68 - PLATE[0] / 2, 144, ...PLATE]} touch="none">
      <RimText id="labelName" x={4} width={98} align="center" {...words} />
      <Countdown id="labelSubTime" x={104} width={50} {...words} />
    </Glass>
  </Box>
);
