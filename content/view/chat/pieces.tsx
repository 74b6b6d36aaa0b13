/*
 * Provides the body shared by the public and the private chat. The message list fills the space
 * between the banner and the input line, so it follows the height of whichever window holds it. At
 * the full page width the field leaves 214 on its right: 144 for the send button, 54 for the
 * emoticon button and the gaps around them.
 */
import {
  Box,
  EmptyNote,
  Field,
  Glass,
  GoldButton,
  IconButton,
  MessageList,
  PAGE_WIDTH,
  type PropsOf,
  TopBanner,
} from '@content/kit';
import { LONGEST_CHAT_LINE } from '@/core/const/social/chat';

/**
 * The message area starts 10 below it, at 140.
 */
const BANNER_HEIGHT = 130;

/** What both chat windows are made of: a banner, the lines, and the input with its buttons. */
export const Conversation = ({
  note,
  prompt,
  ...box
}: { note: string; prompt: string } & PropsOf<typeof Box>) => (
  <Box {...box}>
    <TopBanner picture="bg_chat.jpg" height={BANNER_HEIGHT} title="" note={note} />
    <Glass left={0} right={0} top={BANNER_HEIGHT + 10} bottom={84}>
      <EmptyNote id="boxEmpty" text="暂无消息" />
      <MessageList
        id="chatList"
        item="prefab/chat/ChatItem"
        sign="playerChatItem"
        gap={14}
        margin={[10, 12]}
        inset={[4, 12, 4, 12]}
      />
    </Glass>
    <Field
      id="inputChat"
      prompt={prompt}
      maxLength={LONGEST_CHAT_LINE}
      fontSize={24}
      width={PAGE_WIDTH - 214}
      bottom={6}
    />
    <IconButton
      id="btnEmoticon"
      skin="atlas/chat/IconBuffStatus_1.png"
      size={[54, 54]}
      right={150}
      bottom={12}
    />
    <GoldButton id="btnSend" caption="发送" width={144} right={0} bottom={2} />
  </Box>
);
