/*
 * A button of the server choice, with its caption centred on a plate that fills it.
 */
import { Box, Image, PaperText } from '@content/kit';

export default (
  <Box size={[168, 72]} script="game/login/script/ServerItemButtonScript">
    <Image id="imgPlate" skin="atlas/login/p9g_l_but2.png" inset={0} />
    <PaperText id="labName" fontSize={26} bold centered />
  </Box>
);
