/*
 * Lays out the money tree page: the tree and the coin line on a stage, with the cost, the shake
 * button and the number of shakes left below.
 */
import {
  ACTIVITY_PAGE,
  Box,
  bigPicture,
  CostPill,
  FeastTitle,
  footOf,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  RedDot,
  RimText,
  Stage,
  Text,
} from '@content/kit';
import { Effect } from '../../equip/pieces';

/**
 * Passed to both the stage and footOf, so the tree stays rooted when the height changes.
 */
const HEIGHT = 760;

/**
 * boxTree is a point at the foot of the stage, so turning or scaling it pivots at the roots; the
 * picture is centred on it (-230 with width 460) and reaches 40 below. The price and the "free"
 * label share a line, so they should not show together.
 */
export default (
  <Box size={ACTIVITY_PAGE} script="game/module/activity/welfare/YaoQianShuScript">
    <Stage picture="bg_moneytree.jpg" height={HEIGHT} foot={200}>
      <Box id="boxTree" at={[PAGE_WIDTH / 2, footOf(HEIGHT), 0, 0]}>
        <Image skin={bigPicture('pic_moneytree.png')} at={[-230, -410, 460, 450]} />
      </Box>
      <FeastTitle text="摇一摇，财源到" fontSize={52} centerX={0} y={590} />
      <HBox at={[0, 672, PAGE_WIDTH, 60]} gap={10} align="center" justify="center">
        <RimText id="labelTitle" fontSize={28} />
        <RimText id="labelCoins" fontSize={44} stroke={3} color={ink.heading} />
        <RimText id="labelUnit" fontSize={28} />
      </HBox>
      <Effect id="boxEffect" file="yaoqian" />
      <Box id="boxCrit" at={[PAGE_WIDTH / 2, 300, 0, 0]} />
    </Stage>
    <Box id="boxCost" at={[0, 776, PAGE_WIDTH, 40]}>
      <CostPill id="cost" centerX={0} />
    </Box>
    <Text id="labelFree" text="免费" fontSize={28} bold color={ink.goodOnLacquer} centerX={0} y={778} />
    <GoldButton id="btnShake" caption="摇 钱" plate="l" centerX={0} y={828}>
      <RedDot id="imageRed" right={8} top={-4} />
    </GoldButton>
    <Text id="labelLeft" fontSize={22} color={ink.quietOnLacquer} centerX={0} y={934} />
  </Box>
);
