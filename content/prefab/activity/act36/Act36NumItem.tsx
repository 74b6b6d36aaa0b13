import { Box, Digits, piece } from '@content/kit';

export default (
  <Box size={[80, 100]} script="game/module/activity/act36/Act36NumItemScript">
    <Digits id="font" skin={piece('digits-power')} sheet="0123456789" centered />
  </Box>
);
