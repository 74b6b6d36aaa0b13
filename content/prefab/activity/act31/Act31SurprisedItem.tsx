/*
 * Lays out a row with an icon, a title, a remainder, a token with its amount and a button. The
 * title shrinks to fit 240 pixels and so ends at 348, just before the token at 356.
 */
import { Box, CLAIM_ROW, DarkButton, Image, ink, PaperNote, PaperText, Row } from '@content/kit';

export default (
  <Box size={CLAIM_ROW} script="game/module/activity/act31/Act31SurprisedItem">
    <Row inset={[0, 0, -4, 0]} />
    <Image id="imageIcon" size={[74, 76]} x={20} centerY={0} />
    <PaperText id="labelTitle" fontSize={26} bold at={[108, 22, 240, 38]} valign="middle" shrink />
    <PaperNote id="labelLeft" fontSize={22} at={[108, 68]} />
    <Image id="imageToken" size={[64, 64]} x={356} centerY={0} />
    <PaperText id="labelEach" fontSize={28} bold color={ink.accentOnPaper} x={422} centerY={0} />
    <DarkButton id="btnGo" caption="前 往" width={140} right={14} centerY={2} />
  </Box>
);
