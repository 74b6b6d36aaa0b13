/*
 * Shows a piece of equipment on a card, with its base block and a wash block that starts hidden.
 */
import { CARD_TEXT_WIDTH, Sheet } from '@content/kit';
import { BaseBlock, EquipCard, WashBlock } from '@content/prefab/equip/pieces';

/**
 * The 32 is the sheet's side room of 16, taken twice.
 */
const BLOCK_WIDTH = CARD_TEXT_WIDTH - 32;

export default (
  <EquipCard script="game/module/package/PackageEquipShowView">
    <Sheet width={CARD_TEXT_WIDTH} room={[16, 16, 20]}>
      <BaseBlock width={BLOCK_WIDTH} />
      <WashBlock width={BLOCK_WIDTH} visible={false} />
    </Sheet>
  </EquipCard>
);
