/*
 * Lays out one chat line in three alternative forms that fill the same box: another player's
 * bubble, the user's own bubble and a system message. Each form has its own script, and the root's
 * script stands over them.
 */
import { Box, HBox, Image, ink, Markup, PAGE_WIDTH, Paper, Portrait, piece, Text } from '@content/kit';
import { BUBBLE_TEXT, SYSTEM_TEXT } from '@/core/const/social/chat';

const WIDTH = PAGE_WIDTH - 24;
/**
 * Leaves 6 between the 82 wide head and the bubble.
 */
const HEAD_ROOM = 88;

function Bubble({ id, own }: { id: string; own?: boolean }) {
  // Mirrors the layout: a room of 88 becomes right 88 for an own bubble and left 88 for another's.
  const side = (room: number) => (own ? { right: room } : { left: room });
  return (
    <Box id={id} inset={0} script="game/module/chat/PlayerChatItemScript">
      <Box size={[82, 84]} {...side(0)}>
        <Portrait id="imageHead" scale={0.73} />
      </Box>
      <HBox height={28} gap={6} align="center" {...side(HEAD_ROOM + 10)}>
        <Image id="imageTitle" scale={0.7} />
        <Text id="labelName" fontSize={20} color={ink.heading} />
      </HBox>
      <Image
        id="imageBubble"
        skin={piece(own ? 'bubble-own' : 'bubble-other')}
        top={32}
        bottom={0}
        {...side(HEAD_ROOM)}
      >
        <Markup id="htmlTxt" {...BUBBLE_TEXT} color={ink.onPaper} x={own ? 15 : 25} y={14} />
      </Image>
    </Box>
  );
}

export default (
  <Box size={[WIDTH, 85]} script="game/module/chat/ChatItemScript">
    <Bubble id="palyerChatBox" />
    <Bubble id="userChatBox" own />
    <Box id="otherChatBox" inset={0} script="game/module/chat/OtherChatItemScript">
      <Paper id="imageGround" top={0} bottom={0} centerX={0}>
        <Image id="imageChannel" at={[20, 10, 56, 26]} />
        <Markup id="htmlTxt" {...SYSTEM_TEXT} color={ink.onPaper} x={88} y={10} />
      </Paper>
    </Box>
  </Box>
);
