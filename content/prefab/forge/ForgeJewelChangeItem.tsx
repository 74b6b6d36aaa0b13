/*
 * One jewel that can be set into a piece, with its icon, name, count, gain and a button that sets
 * it.
 */
import { Box, GoldButton, Image, ink, PaperNote, PaperText, Row } from '@content/kit';
import { JewelIcon } from '../equip/jewels';

/**
 * The sign ends at 128 + 28 = 156, and the gain begins at 162, so the two read as one line. The
 * name and the count both start at x = 130.
 */
export default (
  <Box size={[608, 132]} script="game/module/forge/ForgeJewelChangeItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <JewelIcon at={[18, 18]} />
    <PaperText id="labelName" fontSize={26} bold at={[130, 16]} />
    <PaperNote id="labelCount" fontSize={22} at={[130, 53]} />
    <Image id="imageSign" at={[128, 87, 28, 28]} />
    <PaperText id="labelGain" fontSize={22} bold color={ink.goodOnPaper} at={[162, 86]} />
    <GoldButton id="button" caption="镶嵌" width={140} right={14} centerY={2} />
  </Box>
);
