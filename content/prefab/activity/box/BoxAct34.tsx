/*
 * Lays out the page of a gift pack that players put together: a banner with the day's top-up
 * total, a free daily gift, and a sheet with one fixed reward and two of choice above the claim
 * button. The blocks are stacked by fixed numbers: the gift ends at 546, the sheet runs from 558
 * to 868 and the button starts at 882. If one grows, those below must be moved by hand.
 */
import {
  ActivityPage,
  Box,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  Paper,
  PaperNote,
  PaperText,
  RedDot,
  RimText,
  Row,
} from '@content/kit';

const SLOT = 124;
/**
 * Slots start at x 62, 266 and 470. The gaps of 80 between them, at 186 and 390, hold the plus
 * signs, whose positions are written out below and must follow any change here.
 */
const slotAt = (index: number) => [62 + index * 204, 122, SLOT, SLOT] as const;

/**
 * Takes only the column from the slot; the text ends at y 114, 8 pixels above it.
 */
const Caption = ({ index, text }: { index: number; text: string }) => (
  <PaperNote text={text} fontSize={22} at={[slotAt(index)[0], 86, SLOT, 28]} align="center" />
);

/**
 * Both choices carry the same ids, and `index` decides nothing but the place.
 */
const Choice = ({ index }: { index: number }) => (
  <ItemIcon id="choices" at={slotAt(index)} tooltip={false} nameRoom={30}>
    <Image id="addMarks" skin="atlas/activity/tb_choice_add.png" centered />
    <Image id="swapMarks" skin="atlas/activity/tb_choice_swap.png" size={[44, 45]} right={-14} top={-14} />
  </ItemIcon>
);

const takings = (
  <HBox at={[28, 186]} height={40} align="center">
    <RimText text="今日已充值：" fontSize={24} />
    <RimText id="labelTotal" fontSize={30} color={ink.goodOnLacquer} />
  </HBox>
);

export default (
  <ActivityPage
    script="game/module/activity/act34/Activity34View"
    banner={{
      picture: 'banner_langhuan.jpg',
      height: 400,
      title: '定制礼包',
      note: '',
      timed: true,
      children: takings,
    }}
  >
    <Box id="btnFree" at={[0, 410, PAGE_WIDTH, 136]}>
      <Row state="ready" inset={[0, 0, -4, 0]} />
      <ItemIcon id="free" at={[28, 20]} showName={false} touch="none" />
      <PaperText text="每日免费礼" font="Brush" fontSize={36} color={ink.accentOnPaper} at={[148, 24]} />
      <PaperNote text="无需充值，每天一份" at={[150, 78]} />
      <PaperText id="labelFree" fontSize={28} bold color={ink.goodOnPaper} right={40} centerY={0} />
      <RedDot id="imageFreeRed" right={16} top={30} />
    </Box>
    <Paper at={[0, 558, PAGE_WIDTH, 310]}>
      <PaperText
        text="福地珍宝，任君挑选"
        font="Brush"
        fontSize={38}
        color={ink.accentOnPaper}
        centerX={0}
        y={22}
      />
      {['固定奖励', '自选奖励', '自选奖励'].map((text, index) => (
        <Caption index={index} text={text} />
      ))}
      <ItemIcon id="fixed" at={slotAt(0)} nameRoom={30} />
      <Choice index={1} />
      <Choice index={2} />
      {[186, 390].map(x => (
        <PaperText
          text="+"
          fontSize={44}
          bold
          color={ink.quietOnPaper}
          at={[x, 122, 80, SLOT]}
          align="center"
          valign="middle"
        />
      ))}
    </Paper>
    <GoldButton id="btnClaim" plate="l" centerX={0} y={882}>
      <RedDot id="imageRed" right={8} top={-4} />
    </GoldButton>
  </ActivityPage>
);
