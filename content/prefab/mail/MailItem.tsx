/*
 * One mail in the list, with envelope, title, date, attachment mark, state and a note on deletion.
 */
import { Box, Image, PAGE_WIDTH, PaperNote, PaperText, Row } from '@content/kit';

/**
 * Exported with the row so that a list can use the same measure.
 */
export const MAIL_ROW = [PAGE_WIDTH, 112] as const;

/**
 * The title has 350 from x = 110 and shrinks beyond that, so it ends at 460, before the attachment
 * mark at 470.
 */
export default (
  <Box size={MAIL_ROW} script="game/module/mail/MailItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Image id="imageEnvelope" size={[72, 74]} x={22} centerY={0} />
    <PaperText id="labelTitle" fontSize={26} bold at={[110, 18, 350, 38]} valign="middle" shrink />
    <PaperNote id="labelDate" at={[110, 64]} />
    <Image id="imageAttached" skin="atlas/chat/tb_fujian.png" at={[470, 12]} />
    <PaperText id="labelState" bold right={28} y={24} />
    <PaperNote id="labelDelete" right={24} y={64} />
  </Box>
);
