/*
 * Lays out the screen for catching a pet: the shared battle field with a fixed ground picture, and
 * below it the controls to start, to leave and to add tries.
 */
import {
  Box,
  bigPicture,
  CostLine,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  piece,
  RimText,
  Screen,
} from '@content/kit';
import { BattleField } from './field';

/**
 * Used in both the free and the paid line, so the id `btnAdds` occurs twice on the screen.
 */
const Add = () => <IconButton id="btnAdds" skin={piece('tb_add2')} size={[40, 40]} right={6} centerY={0} />;

/**
 * `boxFree` and `boxCost` fill the same pill, so only one of them can be shown at a time. The free
 * line keeps 40 clear on one side for the add button. The 20s in the start caption is plain text
 * and does not follow any value here.
 */
export default (
  <Screen id="CatchScene" script="game/module/battle/CatchMainScript">
    <BattleField dim={0.6} ground={bigPicture('bg_battle1.png')} />
    <Box id="boxControls" size={[720, 170]} centerX={0} bottom={220} touch="through">
      <Box size={[320, 52]} centerX={0}>
        <Image skin={piece('pill')} inset={0} />
        <Box id="boxFree" inset={0}>
          <HBox inset={[0, 40, 0, 0]} gap={6} align="center" justify="center">
            <RimText text="免费捕捉:" fontSize={24} />
            <RimText id="labelFree" fontSize={24} color={ink.goodOnLacquer} />
            <RimText text="次" fontSize={24} />
          </HBox>
          <Add />
        </Box>
        <Box id="boxCost" inset={0}>
          <CostLine id="costLine" onLacquer centered />
          <Add />
        </Box>
      </Box>
      <GoldButton id="btnStart" plate="l" caption="捕捉(20s)" centerX={0} bottom={10} />
      <IconButton id="btnBack" skin="atlas/boss/tb_back.png" right={36} bottom={14} />
    </Box>
  </Screen>
);
