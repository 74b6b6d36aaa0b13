/*
 * Registers the chat windows. The two dialogs carry `args` that name the world channel and the
 * friends tab; the notice is a prompt, so it blocks nothing beneath it.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { ChatChannel, FriendListType } from '@/core/const/social/social';
import { defineTables } from '../../defineTables';
import { dialog, popup, prompt } from '../location';

const { ChatMainView, ChatFriendMain, PlayerChat, NoticeView } = LocationIds.Chat;

export default defineTables({
  cfgLocation: [
    dialog(ChatMainView, 'chat/ChatMainView', { args: { chatType: ChatChannel.World } }),
    dialog(ChatFriendMain, 'chat/ChatFriendMain', { args: { tab: FriendListType.Friend }, sound: 'hit.mp3' }),
    popup(PlayerChat, 'chat/PlayerChatView'),
    prompt(NoticeView, 'chat/NoticeView'),
  ],
});
