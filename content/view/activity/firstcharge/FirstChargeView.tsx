/*
 * Lays out the first top-up window: a stage with two animated figures, a tab for each of three
 * days, the rewards of the chosen day, and an area at the foot. That area has two faces in one
 * place, the four products to buy and the button to claim. The window's script decides between
 * them, while each product card has a script of its own.
 */
import {
  Box,
  Digits,
  FeastTitle,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  Paper,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  Row,
  Script,
  Stage,
  TabBar,
  Text,
  Window,
} from '@content/kit';

/**
 * Four cards with gaps of 12 take 4 * 155 + 3 * 12 = 656.
 */
const CARD_WIDTH = 155;

/**
 * The box has no size and serves as a point to hang the animation on, so x and y stay fixed
 * whatever the scale. The number in look becomes part of the skeleton's file name, so a matching
 * file must exist.
 */
const Figure = ({ look, x, y, scale }: { look: number; x: number; y: number; scale: number }) => (
  <Box at={[x, y, 0, 0]} scale={scale}>
    <Script
      of="framework/avatar/MovieClipScript"
      skin={`dragonbone/show/show_${look}.sk`}
      action="stand"
      loop
    />
  </Box>
);

/**
 * btnBuy takes no touch itself, which leaves the tap to the card around it. The marker comes last
 * so that it is drawn over the icon and the row.
 */
const Product = ({ index }: { index: number }) => (
  <Box
    id="products"
    at={[index * (CARD_WIDTH + 12), 0, CARD_WIDTH, 214]}
    script="game/module/activity/firstcharge/FirstChargeItemScript"
  >
    <Row state="ready" inset={[0, 0, -4, 0]} />
    <Image id="imageIcon" size={[96, 96]} centerX={0} y={14} />
    <HBox left={0} right={0} y={104} height={40} gap={2} align="center" justify="center">
      <Digits id="fontCount" skin={piece('digits-power')} scale={0.55} />
      <RimText text="钻石" fontSize={20} />
    </HBox>
    <GoldButton id="btnBuy" plate="s" width={128} centerX={0} bottom={12} touch="none" />
    <Box id="imageMarker" fill="#C8342A" at={[-2, 6, 60, 28]}>
      <Text text="推荐" fontSize={20} bold centered />
    </Box>
  </Box>
);

/**
 * boxProducts and boxClaim have the same rectangle, so only one may show at a time. Like the
 * products, the dayDots share one id and are matched to their days by order.
 */
export default (
  <Window title="首充豪礼" script="game/module/activity/firstcharge/FirstChargeScript">
    <Stage picture="bg_shouchong.png" foot={170} at={[18, 58]}>
      <Figure look={20007} x={450} y={372} scale={0.9} />
      <Figure look={2005} x={260} y={392} scale={1} />
      <FeastTitle text="任意充值，连领三天" centerX={0} y={432} />
      <RimText text="首日即送伙伴花想容，第三天送上古神兽蛋" fontSize={24} centerX={0} bottom={20} />
    </Stage>
    <TabBar
      id="tabs"
      tabs={['第1天', '第2天', '第3天'].map(caption => ({
        caption,
        extra: <RedDot id="dayDots" right={0} top={-4} />,
      }))}
      width={PAGE_WIDTH}
      at={[18, 628]}
    />
    <Paper at={[18, 702, PAGE_WIDTH, 186]}>
      <RewardGrid id="rewards" line="horizontal" gap={[44, 0]} middle at={[0, 32, PAGE_WIDTH, 96]} />
    </Paper>
    <Box id="boxProducts" at={[18, 900, PAGE_WIDTH, 258]}>
      {[0, 1, 2, 3].map(index => (
        <Product index={index} />
      ))}
      <Text text="首充任选一档，钻石双倍到账" color={ink.heading} centerX={0} bottom={2} />
    </Box>
    <Box id="boxClaim" at={[18, 900, PAGE_WIDTH, 258]}>
      <GoldButton id="btnClaim" plate="l" centerX={0} y={66}>
        <RedDot id="imageRed" right={8} top={-4} />
      </GoldButton>
      <Text id="labelClaim" fontSize={26} color={ink.heading} centerX={0} y={172} />
    </Box>
  </Window>
);
