/*
 * Shows the latest chat lines in a glass strip near the bottom of the main screen, with a note for
 * when there are none.
 */
import { Box, Glass, Image, Nested, Note, Screen } from '@content/kit';
import MainChatItem from '@content/prefab/chat/MainChatItem';
import { mainPicture } from '../main/pieces';

/**
 * The two lines share an id and are clipped to their box, whose right edge keeps 68 free for the
 * 58-wide picture at 8.
 */
export default (
  <Screen id="MainChatView" script="game/module/chat/MainChatInfoScript">
    <Glass id="containerBox" size={[700, 72]} left={10} bottom={146}>
      <Box id="chatBox" left={12} right={68} y={7} height={58} clip>
        <Nested of={MainChatItem} id="chatLines" />
        <Nested of={MainChatItem} id="chatLines" />
      </Box>
      <Note id="labelEmpty" text="暂无消息" x={16} centerY={0} />
      <Image skin={mainPicture('btn-chat')} size={[58, 58]} right={8} centerY={0} />
    </Glass>
  </Screen>
);
