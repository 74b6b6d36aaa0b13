/*
 * Draws one recharge offer: icon, jewel amount, a second line and the price at the right.
 */
import {
  Box,
  DarkButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  PaperNote,
  PaperText,
  piece,
  RedDot,
  RimText,
  Row,
} from '@content/kit';

/**
 * Two pairs share a place, so the script has to choose between them: "labelDec" and "imageGive" on
 * the second line, "btnPrice" and "imageReceived" at the right. The button has touch set to none,
 * so it is not the tap target itself.
 */
export default (
  <Box size={[PAGE_WIDTH, 115]} script="game/module/recharge/RechargeItemScript">
    <Row id="imageBg" inset={[0, 0, -4, 0]} />
    <Image id="imageIcon" size={[112, 100]} x={20} centerY={0} />
    <HBox at={[150, 14]} height={46} gap={6} align="center">
      <PaperText id="labelJewelNum" fontSize={34} bold />
      <Image id="imageDiamond" size={[40, 40]} />
    </HBox>
    <PaperNote id="labelDec" fontSize={22} at={[150, 68]} />
    <HBox id="imageGive" at={[150, 66]} height={32} gap={8} align="center">
      <PaperNote text="额外赠送" fontSize={22} />
      <PaperText id="fontClipMoney" bold color={ink.goodOnPaper} />
      <Image skin={piece('tag-red')} size={[72, 28]}>
        <RimText id="labelPercentage" fontSize={18} stroke={0} centered />
      </Image>
    </HBox>
    <DarkButton id="btnPrice" right={16} centerY={2} touch="none">
      <RedDot id="imageRed" right={0} top={-6} />
    </DarkButton>
    <Image id="imageReceived" skin={piece('tb_yilingqu')} right={40} centerY={0} />
  </Box>
);
