/*
 * Lays out one daily task with its icon, name and tips, and its state on the right. The lines for
 * buying, recovering and recommended strength share one height, so they are alternatives, as are
 * the claim button, the go button and the done picture.
 */
import {
  Box,
  CLAIM_ROW,
  DarkButton,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  PaperNote,
  PaperText,
  piece,
  RedDot,
  Row,
  Stars,
} from '@content/kit';

/**
 * Lets btnClaim and btnGo replace each other without a shift.
 */
const action = { width: 140, right: 14, centerY: 2 };
/**
 * Passes on just id, y and children; another property given to a Line is dropped.
 */
const Line = ({ id, y, children }: Parameters<typeof HBox>[0]) => (
  <HBox id={id} at={[108, y ?? 0]} height={32} gap={6} align="center">
    {children}
  </HBox>
);

/**
 * labelTips reaches down to y 112, so two lines of tips would run into a Line at y 80.
 */
export default (
  <Box size={CLAIM_ROW} script="game/module/dailytask/DailyTaskItem">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <Image id="imageIcon" size={[74, 76]} x={20} centerY={0} />
    <PaperText id="labelName" fontSize={26} bold at={[108, 12, 380, 38]} valign="middle" shrink />
    <PaperText id="labelTips" fontSize={20} at={[108, 52, 384, 60]} wrap shrink />
    <Line id="boxCanBuy" y={80}>
      <PaperNote id="labelLeft" />
      <IconButton id="btnBuy" skin={piece('tb_add2')} size={[36, 36]} />
    </Line>
    <Line id="boxSingle" y={80}>
      <PaperNote text="可找回" />
      <PaperNote text="X" />
      <PaperText id="labelCount" fontSize={22} bold color={ink.goodOnPaper} />
      <PaperNote text="次" />
    </Line>
    <Line id="boxStrong" y={80}>
      <PaperNote text="推荐：" />
      <Stars id="stars" star={26} justify="start" visible />
    </Line>
    <PaperText
      id="labelWaiting"
      fontSize={22}
      bold
      color={ink.goodOnPaper}
      at={[330, 80, 162, 32]}
      align="right"
      valign="middle"
    />
    <GoldButton id="btnClaim" {...action}>
      <RedDot id="imageRed" right={0} top={-6} />
    </GoldButton>
    <DarkButton id="btnGo" {...action} />
    <Image id="imageDone" skin={piece('tb_yilingqu')} right={16} centerY={2} />
  </Box>
);
