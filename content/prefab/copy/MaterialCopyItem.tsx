/*
 * Lays out one material dungeon row with its portrait, name and rewards on the left. The right
 * side holds a lock text, a battle button and a block with the price and remaining times, all in
 * overlapping places.
 */
import {
  Box,
  GoldButton,
  HBox,
  Image,
  ink,
  PaperNote,
  PaperText,
  Portrait,
  RedDot,
  RewardGrid,
  Row,
} from '@content/kit';
import { MATERIAL_ROW } from '@content/view/copy/rows';

/**
 * boxPaid is listed after btnBattle and lies over it, so it takes no touches; otherwise it would
 * catch the button's presses. Both centre 102 from the right edge: 22 + 80 and 12 + 90.
 */
export default (
  <Box size={MATERIAL_ROW} script="game/module/copy/sub/MaterialCopyItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <Portrait id="imageLord" at={[20, 18]} />
    <PaperText id="labelName" fontSize={26} bold at={[150, 14]} />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={78}
      gap={[12, 0]}
      showName={false}
      at={[150, 56, 280, 78]}
    />
    <PaperText
      id="labelLock"
      fontSize={20}
      color={ink.badOnPaper}
      at={[340, 40, 296, 70]}
      align="right"
      valign="middle"
      shrink
    />
    <GoldButton id="btnBattle" width={160} right={22} centerY={0}>
      <RedDot id="redDot" right={0} top={-6} />
    </GoldButton>
    <Box id="boxPaid" width={180} right={12} top={8} bottom={8} touch="none">
      <HBox left={0} right={0} height={32} gap={2} align="center" justify="center">
        <Image skin="texture/icon/item/Icon_202.png" size={[34, 34]} />
        <PaperText id="labelCost" fontSize={22} bold color={ink.accentOnPaper} />
      </HBox>
      <PaperNote id="labelTimes" centerX={0} bottom={4} />
    </Box>
  </Box>
);
