/*
 * One piece of equipment that can be taken apart, with its name, wear level, yield and a button.
 */
import { Box, GoldButton, HBox, Image, ink, PaperNote, PaperText, Row } from '@content/kit';
import { EquipIcon } from '../equip/pieces';

/**
 * Name and level, like the parts of the yield, sit in boxes that line them up, so a longer name
 * pushes the level along instead of running under it.
 */
export default (
  <Box size={[608, 132]} script="game/module/general/equip/shenzhuang/GeneralSZDecomposeItem">
    <Row inset={[0, 0, -4, 0]} />
    <EquipIcon at={[18, 18]} />
    <HBox at={[130, 22]} height={36} gap={12} align="center">
      <PaperText id="labelEquipName" fontSize={26} bold />
      <PaperNote id="labelWearLevel" />
    </HBox>
    <HBox at={[130, 66]} height={44} gap={4} align="center">
      <PaperNote text="分解获得：" fontSize={22} />
      <Image id="imageYield" size={[44, 44]} />
      <PaperText id="labelYield" bold color={ink.accentOnPaper} />
    </HBox>
    <GoldButton id="button" caption="分解" width={140} right={14} centerY={2} />
  </Box>
);
