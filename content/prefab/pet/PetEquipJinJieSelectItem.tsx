/*
 * Shows an equipment icon with a tick; the icon is 104 square, which leaves 32 of the 136 height
 * for the wear level below it.
 */
import { Box, Text, Tick } from '@content/kit';
import { EquipIcon } from '@content/prefab/equip/pieces';

export default (
  <Box
    id="PetEquipJinJieSelectItem"
    size={[104, 136]}
    script="game/module/pet/equip/PetEquipJinJieSelectItemScript"
    touch="catch"
  >
    <EquipIcon side={104}>
      <Tick />
    </EquipIcon>
    <Text id="labelWearLevel" fontSize={20} centerX={0} bottom={2} />
  </Box>
);
