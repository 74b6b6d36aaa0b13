import { Box, Image, PAGE_WIDTH, PaperNote, PaperText, Row } from '@content/kit';
import { UNZOOMED } from '@content/view/jzlx/log';

export default (
  <Box size={[0, 25]} script="game/module/jzlx/sub/JZLXLogItemScript">
    <Row size={[PAGE_WIDTH, 64]} scale={UNZOOMED}>
      <Image id="imageFlag" x={16} centerY={-2} />
      <PaperNote id="labelTime" x={70} width={60} centerY={-2} />
      <PaperText id="labelDes" at={[134, 3, 446, 54]} valign="middle" wrap shrink />
      <Image id="imageVerdict" right={14} centerY={-2} />
    </Row>
  </Box>
);
