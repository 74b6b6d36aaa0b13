/*
 * Draws an icon with a red dot beside a name, over a thin dividing line.
 */
import { Box, Image, ink, RedDot, Text } from '@content/kit';

export default (
  <Box script="game/module/maincopy/NpcFindPrefabScript" size={[168, 66]}>
    <Box fill="#E8BA5A33" left={8} right={8} bottom={0} height={1} />
    <Image id="imageIcon" at={[8, 6, 54, 54]}>
      <RedDot id="redBall" />
    </Image>
    <Text id="labelName" bold color={ink.title} x={74} centerY={0} />
  </Box>
);
