/** Sent on `ChatService`. */
export const ChatServiceEvent = {
  NoticyChatRefresh: 'ChatServiceEvent.NoticyChatRefresh',
  NoticyPlayerChatRefresh: 'ChatServiceEvent.NoticyPlayerChatRefresh',
  AddEmoticonStr: 'ChatServiceEvent.AddEmoticonStr',
  ClickFriendHead: 'ChatServiceEvent.ClickFriendHead',
  AddFriendEvent: 'ChatServiceEvent.AddFriendEvent',
  GiveFriendEvent: 'ChatServiceEvent.GiveFriendEvent',
  AgreeOrRefuseEvent: 'ChatServiceEvent.AgreeOrRefuseEvent',
  DeleteEvent: 'ChatServiceEvent.DeleteEvent',
  BlockEvent: 'ChatServiceEvent.BlockEvent',
  RefreshFirendList: 'ChatServiceEvent.RefreshFirendList',
} as const;
