/*
 * Puts a channel badge before a marked-up line that fills the remaining width.
 */
import { Box, Image, Markup } from '@content/kit';

export default (
  <Box size={[620, 28]} script="game/module/chat/MainChatItemScript">
    <Image id="imageChannel" at={[0, 1, 56, 26]} />
    <Markup id="htmlTxt" x={62} width={558} fontSize={22} leading={3} />
  </Box>
);
