import { Box, Script } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';

/** Below the role, which stands in the middle. */
export default (
  <Box id="FindPath" size={[0, 0]} centerX={0} centerY={130} touch="none">
    <Script
      of="framework/avatar/MovieClipScript"
      skin="dragonbone/common/xunlu.sk"
      group={LoadGroup.CommonEffect}
      loop
    />
  </Box>
);
