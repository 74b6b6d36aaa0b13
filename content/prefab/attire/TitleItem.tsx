/*
 * Lays out a title cell, adding the marks itself because CardCell has a different size by default.
 */
import { Box, Image, Row } from '@content/kit';
import { OwnDot, Selection, TITLE_CELL, WornMark } from './pieces';

export default (
  <Box size={TITLE_CELL} script="game/module/attire/TitleItemScript">
    <Row inset={0} />
    <Image id="imageTitle" size={[232, 54]} centered />
    <Selection />
    <WornMark at={[-2, -2]} />
    <OwnDot />
  </Box>
);
