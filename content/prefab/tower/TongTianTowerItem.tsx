/*
 * Adds a looping clash animation to the shared floor cell; its box starts inactive, so something
 * must activate it.
 */
import { Box, Script } from '@content/kit';
import { FloorCell } from '@content/view/tower/parts';

export default (
  <FloorCell script="game/module/tower/sub/TongTianTowerEnterItemScript">
    <Box id="boxClash" at={[36, 44, 0, 0]} scale={0.6} touch="none" active={false}>
      <Script of="framework/avatar/MovieClipScript" skin="dragonbone/common/jiaozhan.sk" loop />
    </Box>
  </FloorCell>
);
