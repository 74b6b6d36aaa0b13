import { Box, Glass, Image, ink, Note, RichText, Screen } from '@content/kit';
import { mainPicture } from '../main/pieces';

export default (
  <Screen id="MainChatView" script="game/module/chat/MainChatInfoScript">
    <Glass id="containerBox" size={[700, 72]} left={10} bottom={146}>
      <Box inset={[0, 72, 0, 16]} clip>
        {[9, 38].map(y => (
          <RichText id="chatLines" wrap={false} fontSize={20} color={ink.onLacquer} y={y} />
        ))}
      </Box>
      <Note id="labelEmpty" text="暂无消息" x={16} centerY={0} />
      <Image skin={mainPicture('btn-chat')} size={[58, 58]} right={8} centerY={0} />
    </Glass>
  </Screen>
);
