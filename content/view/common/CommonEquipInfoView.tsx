/*
 * Shows a piece of equipment on a card: base values, refining, forging, washing and jewels in
 * turn, and below them the buttons to take it off or change it.
 */
import { Box, CARD_TEXT_WIDTH, DarkButton, GoldButton, RedDot, Sheet } from '@content/kit';
import { BaseBlock, EquipCard, JewelBlock, PropertyBlock, WashBlock } from '@content/prefab/equip/pieces';

/**
 * The sheet keeps 16 free on either side, hence 32 less than its width.
 */
const width = CARD_TEXT_WIDTH - 32;

/**
 * `asks` repeats the id of this card, so the two have to change together.
 */
export default (
  <EquipCard id="CommonEquipInfoView" script="game/module/common/CommonEquipInfoViewScript">
    <Sheet width={CARD_TEXT_WIDTH} room={[16, 16, 20]}>
      <BaseBlock width={width} />
      <PropertyBlock id="blockRefine" title="精炼属性" width={width} />
      <PropertyBlock id="blockForge" title="锻造属性" width={width} />
      <WashBlock width={width} />
      <JewelBlock width={width} />
    </Sheet>
    <Box size={[CARD_TEXT_WIDTH, 72]}>
      <DarkButton id="btnTakeOff" caption="卸下" centerX={-110} bottom={-4} />
      <GoldButton id="btnChange" caption="更换" centerX={110} bottom={-4}>
        <RedDot id="imageRed" redId={200135} asks="CommonEquipInfoView" right={0} top={-6} />
      </GoldButton>
    </Box>
  </EquipCard>
);
