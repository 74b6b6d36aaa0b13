/*
 * Draws a level cell whose lock box, 3 inside the edge, lies over the ground and the level text,
 * with a small lock in its corner.
 */
import { Box, Image, piece, Text } from '@content/kit';
import { LEVEL_CELL } from '@content/view/teamdungeon/cells';

export default (
  <Box size={LEVEL_CELL} script="game/module/teamdungeon/sub/TeamLevelItemScript">
    <Image id="imageGround" skin={piece('tab-off')} inset={0} />
    <Text id="labelLevel" fontSize={26} bold centered />
    <Box id="boxLock" inset={3} fill="#0B171C8C">
      <Image skin={piece('lock')} size={[20, 24]} right={3} top={3} />
    </Box>
  </Box>
);
