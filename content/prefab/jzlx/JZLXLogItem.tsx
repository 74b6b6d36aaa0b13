/*
 * One line of the war log, with flag, time, description and verdict. Its height comes from the
 * same LOG_LAYOUT as the head of the group around it.
 */
import { Box, Image, PAGE_WIDTH, PaperNote, PaperText, Row } from '@content/kit';
import { LOG_LAYOUT } from '@/core/const/sect/jzlx';

/**
 * The description wraps and shrinks within 446 by 54, so long text cannot grow the row.
 */
export default (
  <Box size={[PAGE_WIDTH, LOG_LAYOUT.line]} script="game/module/jzlx/sub/JZLXLogItemScript">
    <Row inset={0} />
    <Image id="imageFlag" x={16} centerY={-2} />
    <PaperNote id="labelTime" x={70} width={60} centerY={-2} />
    <PaperText id="labelDes" at={[134, 3, 446, 54]} valign="middle" wrap shrink />
    <Image id="imageVerdict" right={14} centerY={-2} />
  </Box>
);
