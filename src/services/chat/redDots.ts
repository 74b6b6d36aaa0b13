/*
 * Gives the friends' two red dots their checks: 300102 for a friend with something to claim, to
 * give or to read, 300103 for waiting applicants. The listed chatService events are those that
 * follow a change in these answers, and all report the one kind FriendChanged. New channel lines
 * are not among them, since neither check reads a channel.
 */
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    300102: () => ServiceCenter.chatService.checkFriendRed(),
    300103: () => ServiceCenter.chatService.checkFriendApplyRed(),
  },
  changes: [
    { source: 'chatService', event: ChatServiceEvent.BlockEvent, kind: Kind.FriendChanged },
    { source: 'chatService', event: ChatServiceEvent.DeleteEvent, kind: Kind.FriendChanged },
    { source: 'chatService', event: ChatServiceEvent.AgreeOrRefuseEvent, kind: Kind.FriendChanged },
    { source: 'chatService', event: ChatServiceEvent.GiveFriendEvent, kind: Kind.FriendChanged },
    { source: 'chatService', event: ChatServiceEvent.NoticyPlayerChatRefresh, kind: Kind.FriendChanged },
    { source: 'chatService', event: ChatServiceEvent.RefreshFirendList, kind: Kind.FriendChanged },
  ],
});
