/*
 * Draws a sect member with portrait, level, job, name, time, power and devotion, and a button for
 * settings.
 */
import { Box, DarkButton, HBox, Image, PaperText, Portrait, RimText, Row } from '@content/kit';
import { Line, QuietLine, SECT_ROW, sectScript } from '../../view/sect/pieces';

/**
 * Time and devotion are right-aligned to the same edge: 390 + 118 and 326 + 182 both give 508, so
 * change their positions and widths together.
 */
export default (
  <Box size={SECT_ROW} script={sectScript('sub/SectMemberInfoItemScript')}>
    <Row inset={[0, 0, -4, 0]} />
    <Portrait id="imageHead" at={[14, 10]} scale={0.84} />
    <RimText id="labelLevel" fontSize={20} align="center" at={[14, 82, 94, 26]} />
    <HBox at={[122, 16, 290, 40]} gap={8} align="center">
      <Image id="imageJob" />
      <PaperText id="labelName" fontSize={26} bold />
    </HBox>
    <Line id="labelTime" fontSize={22} align="right" at={[390, 20, 118, 32]} />
    <QuietLine id="labelPower" at={[122, 66, 200, 32]} />
    <QuietLine id="labelDevote" align="right" at={[326, 66, 182, 32]} />
    <DarkButton id="btnSet" plate="s" caption="设置" right={18} centerY={2} />
  </Box>
);
