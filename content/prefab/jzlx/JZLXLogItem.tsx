import { Box, PaperNote, PaperText } from '@content/kit';

export default (
  <Box size={[620, 25]} script="game/module/jzlx/sub/JZLXLogItemScript">
    <PaperNote id="labelTime" at={[8, 0, 60, 25]} valign="middle" />
    <PaperText id="labelDes" fontSize={20} at={[72, 0, 548, 25]} valign="middle" shrink />
  </Box>
);
