/*
 * Shows a running notice on a strip that takes no touches; its text never wraps, and whatever
 * exceeds the 464-wide box is clipped.
 */
import { Box, Image, Lacquer, Markup, Screen } from '@content/kit';

export default (
  <Screen script="game/module/chat/NoticeScript" touch="none">
    <Lacquer size={[560, 54]} centerX={0} y={300}>
      <Image skin="atlas/chat/tb_chat1.png" x={16} centerY={-2} />
      <Box id="bg" at={[80, 3, 464, 44]} clip>
        <Markup id="htmlTxt" wrap={false} fontSize={22} y={8} />
      </Box>
    </Lacquer>
  </Screen>
);
