/*
 * An empty column of lines under the property script.
 */
import { Box, VBox } from '@content/kit';

export default (
  <Box script="game/module/equip/EquipPropItemScirpt">
    <VBox id="boxLines" gap={10} />
  </Box>
);
