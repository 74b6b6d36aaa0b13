/*
 * Lays out one target to fight: difficulty, portrait with the level beneath it, name, power, drops
 * and a battle button. The power caption and its number sit in a box pinned to the right, so a
 * longer number pushes the caption left instead of running off the row. The long name shrinks to
 * stay within its 230.
 */
import { Box, GoldButton, HBox, Image, ink, PaperNote, PaperText, Portrait, Row } from '@content/kit';
import { Drops } from '@content/view/boss/parts';
import { TARGET_ROW } from '@content/view/yezhan/rows';

export default (
  <Box size={TARGET_ROW} script="game/module/yezhan/YeZhanItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <Image id="imageDifficulty" at={[16, 2, 56, 116]} />
    <Portrait id="imageHead" at={[78, 14]} />
    <PaperText id="labelLevel" fontSize={22} bold at={[78, 130, 112, 28]} align="center" />
    <PaperText id="labelName" fontSize={26} bold at={[196, 18, 230, 38]} valign="middle" shrink />
    <HBox right={24} y={20} height={34} gap={6} align="center">
      <PaperNote text="战力" fontSize={22} />
      <PaperText id="labelPower" fontSize={26} bold color={ink.accentOnPaper} />
    </HBox>
    <Drops id="drops" at={[196, 66, 282, 88]} />
    <GoldButton id="btnBattle" caption="挑战" width={150} right={18} y={78} />
  </Box>
);
