/*
 * An item icon under a tick, with its own touch and tooltip switched off.
 */
import { Box, ItemIcon, Tick } from '@content/kit';

export default (
  <Box size={[160, 156]} script="game/module/activity/act34/Activity34Item">
    <ItemIcon id="item" at={[24, 4, 112, 112]} tooltip={false} touch="none" nameRoom={24}>
      <Tick />
    </ItemIcon>
  </Box>
);
