/*
 * Draws a dungeon card: picture, shaded foot, name and rewards under a picture frame.
 */
import { Box, Image, ink, piece, RewardGrid, RimText } from '@content/kit';
import { COPY_CELL } from '@content/view/teamdungeon/cells';

/**
 * The dimming box comes before the frame, so the border and the selection mark keep their full
 * brightness. The reward strip is 212 wide: two cells take 2 * 74 + 12 = 160, a third would need
 * 246.
 */
export default (
  <Box size={COPY_CELL} script="game/module/teamdungeon/sub/TeamdungeonItemScript">
    <Image id="imageGround" inset={0} />
    <Image skin={piece('shade-foot')} inset={[150, 4, 4, 4]} />
    <RimText id="labelName" fontSize={30} stroke={3} color={ink.title} centerX={0} y={12} />
    <RimText id="labelReward" fontSize={20} centerX={0} y={184} />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={74}
      gap={[12, 0]}
      middle
      showName={false}
      at={[0, 212, 212, 74]}
    />
    <Box id="boxDim" inset={4} fill="#0B171C73" touch="none" />
    <Image skin={piece('picture-frame')} inset={0} touch="none" />
    <Image id="imageSelect" skin={piece('picture-frame')} inset={3} touch="none">
      <Image skin={piece('check-on')} size={[36, 36]} right={8} y={54} />
    </Image>
  </Box>
);
