/*
 * Lays out a boss reward icon with a corner mark that lets taps through.
 */
import { Box, Image, ItemIcon } from '@content/kit';

export default (
  <Box size={[96, 96]} script="game/module/boss/BossRewardItem">
    <ItemIcon id="item" onLacquer />
    <Image id="imageMark" at={[-4, -6]} touch="none" />
  </Box>
);
