import { Box, ItemIcon, Script } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';

/** The side that the running frame is drawn for. */
const FRAME_SIZE = 82;

/** The reward of a day, "item", and the light that runs round it while it waits, "boxEffect". */
export const SignReward = ({ side, x, y }: { side: number; x: number; y: number }) => (
  <Box at={[x, y, side, side]} touch="none">
    <ItemIcon id="item" size={[side, side]} showName={false} showGlow={false} tooltip={false} />
    <Box id="boxEffect" size={[0, 0]} centered scale={side / FRAME_SIZE} active={false}>
      <Script
        of="framework/avatar/MovieClipScript"
        skin="dragonbone/common/danyao.sk"
        group={LoadGroup.CommonEffect}
        loop
      />
    </Box>
  </Box>
);
