import { eventName } from '../../GameEvent';

/** The place of the row that asked; none where the whole list may have changed. */
type Removal = { removeIndex?: number };

/** Sent on `ChatService`. */
export const ChatServiceEvent = {
  NoticyChatRefresh: 'ChatServiceEvent.NoticyChatRefresh',
  NoticyPlayerChatRefresh: 'ChatServiceEvent.NoticyPlayerChatRefresh',
  AddEmoticonStr: eventName<{ addStr: string }>('ChatServiceEvent.AddEmoticonStr'),
  ClickFriendHead: eventName<number>('ChatServiceEvent.ClickFriendHead'),
  AddFriendEvent: eventName<Removal>('ChatServiceEvent.AddFriendEvent'),
  GiveFriendEvent: 'ChatServiceEvent.GiveFriendEvent',
  AgreeOrRefuseEvent: eventName<Removal>('ChatServiceEvent.AgreeOrRefuseEvent'),
  DeleteEvent: eventName<Removal>('ChatServiceEvent.DeleteEvent'),
  BlockEvent: eventName<Removal>('ChatServiceEvent.BlockEvent'),
  RefreshFirendList: 'ChatServiceEvent.RefreshFirendList',
} as const;
