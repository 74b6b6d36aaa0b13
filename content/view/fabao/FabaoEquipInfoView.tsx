/*
 * Shows one fabao piece as a card, with its base and washed properties on a sheet and buttons to
 * take it off or change it.
 */
import { Box, CARD_TEXT_WIDTH, DarkButton, GoldButton, RedDot, RimText, Sheet } from '@content/kit';
import { BaseBlock, EquipCard, WashBlock } from '@content/prefab/equip/pieces';

/**
 * Leaves out the sheet's room of 16 at either side; the two must change together.
 */
const width = CARD_TEXT_WIDTH - 32;

export default (
  <EquipCard
    id="FabaoEquipInfoView"
    script="game/module/fabao/FabaoEquipInfoScript"
    mark={<RimText id="labelGrade" fontSize={18} right={9} top={7} />}
  >
    <Sheet width={CARD_TEXT_WIDTH} room={[16, 16, 20]}>
      <BaseBlock width={width} />
      <WashBlock width={width} />
    </Sheet>
    <Box size={[CARD_TEXT_WIDTH, 72]}>
      <DarkButton id="btnTakeOff" caption="卸下" centerX={-110} bottom={-4} />
      <GoldButton id="btnChange" caption="替换" centerX={110} bottom={-4}>
        <RedDot redId={100607} right={0} top={-6} />
      </GoldButton>
    </Box>
  </EquipCard>
);
