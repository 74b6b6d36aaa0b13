/*
 * Lays out the ghost-hunting window: a stage with the ghost's model, its stars and description,
 * then the prizes for beating it, the tries and the fight button, and a last line with a note and
 * a link. PrizeSheet brings in the ids labelHeading and rewards, which the script of this window
 * finds beside its own.
 */
import {
  Box,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  Note,
  PAGE_WIDTH,
  piece,
  RimText,
  Stage,
  Text,
  Window,
} from '@content/kit';
import { FULL_STAR } from '@/core/const/activity/activity';
import { PrizeSheet } from '../prizeSheet';

/**
 * The stars are FULL_STAR images with one id, told apart by order, and the row stays centred for
 * any count. labelCard is held by its right edge, so a longer text grows to the left, away from
 * the link that starts at 406.
 */
export default (
  <Window title="抓鬼" height={1130} script="game/module/activity/dailyact/GrabGhostInfoScript">
    <Stage picture="bg_zhuagui.jpg" height={620} foot={170} model x={18} y={56}>
      <HBox at={[0, 484, PAGE_WIDTH, 56]} gap={2} align="center" justify="center">
        {Array.from({ length: FULL_STAR }, () => (
          <Image id="stars" size={[52, 52]} />
        ))}
      </HBox>
      <IconButton id="btnRefresh" skin={piece('btn-add')} size={[52, 52]} at={[530, 512]} />
      <HBox at={[0, 546, PAGE_WIDTH, 40]} align="center" justify="center">
        <RimText id="labelStar" fontSize={26} color={ink.title} />
        <RimText id="labelDes" fontSize={26} />
      </HBox>
    </Stage>
    <PrizeSheet heading="击败奖励" at={[18, 688, PAGE_WIDTH, 212]} />
    <Text id="labelTimes" centerX={0} y={916} />
    <GoldButton id="btnFight" caption="击杀" plate="l" centerX={0} y={956} />
    <Box id="boxCard" at={[18, 1054, PAGE_WIDTH, 52]}>
      <Note id="labelCard" fontSize={22} right={262} centerY={0} />
      <Text
        id="labelLink"
        fontSize={22}
        color={ink.goodOnLacquer}
        underline
        valign="middle"
        at={[406, 0, 120, 52]}
      />
    </Box>
  </Window>
);
