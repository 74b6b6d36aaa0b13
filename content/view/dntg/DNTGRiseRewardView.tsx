/*
 * Lays out a popup for rising a floor: the new floor in large type, a line of text, the rewards,
 * and a note at the foot.
 */
import { Box, HBox, Heading, Image, ink, Label, Note, Popup, RewardGrid, Text } from '@content/kit';

/**
 * `boxReward` groups text, heading and grid, so that they can be moved or hidden together. It ends
 * at 426, above the note.
 */
export default (
  <Popup title="晋升奖励" size={[600, 500]} script="game/module/dntg/DNTGRiseRewardScript">
    <HBox left={0} right={0} y={66} height={84} align="center" justify="center">
      <Image skin="atlas/dntg/wz_jinsheng.png" />
      <Label id="labelFloor" font="Brush" fontSize={64} color={ink.title} stroke={3} strokeColor={ink.rim} />
    </HBox>
    <Box id="boxReward" at={[0, 166, 600, 260]}>
      <Text id="labelRiseDes" centerX={0} />
      <Heading text="获得奖励" x={40} y={52} width={520} />
      <RewardGrid
        id="materialList"
        line="horizontal"
        gap={[40, 0]}
        middle
        onLacquer
        at={[40, 104, 520, 124]}
      />
    </Box>
    <Note id="labelSubTime" centerX={0} bottom={28} />
  </Popup>
);
