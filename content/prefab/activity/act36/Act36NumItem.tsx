/*
 * A cell for centred digits in the reel's own lettering.
 */
import { Box, Digits } from '@content/kit';

export default (
  <Box size={[104, 187]} script="game/module/activity/act36/Act36NumItemScript">
    <Digits id="font" skin="atlas/activity/digits-reel.png" centered />
  </Box>
);
