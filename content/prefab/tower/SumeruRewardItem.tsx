/*
 * Nests the simple material icon under the id "boxReward", moved 10 from the left.
 */
import { Box, Nested } from '@content/kit';
import MaterialIcon from '../material/MaterialIconSimple';

export default (
  <Box size={[116, 126]} script="game/module/tower/SumeruRewardItemScript">
    <Nested of={MaterialIcon} id="boxReward" at={[10, 0]} />
  </Box>
);
