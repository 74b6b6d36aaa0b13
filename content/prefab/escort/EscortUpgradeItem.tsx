/*
 * One quality in the list of escort cars, with its picture, name, a mark for the current one and
 * the load it carries.
 */
import { Box, Image } from '@content/kit';
import { Car, escortPicture, escortScript, Load, QUALITY_ROW } from '@content/view/escort/parts';

/**
 * "imageName" gets no skin here, so it stays blank until one is set; the mark below it shares its
 * centre line.
 */
export default (
  <Box size={QUALITY_ROW} script={escortScript('sub/EscortUpgradeItem')}>
    <Image id="imageBg" skin="atlas/common/p9g_w4.png" inset={[0, 0, -4, 0]} />
    <Car at={[116, 118]} scale={0.92} />
    <Image id="imageName" centerX={-36} y={22} />
    <Image id="imageCurrent" skin={escortPicture('wz_dangqian')} centerX={-36} y={58} />
    <Load cell={80} at={[378, 26]} />
  </Box>
);
