import { ChatChannel } from '@/core/const/social';
import { ChatServiceEvent } from '@/core/events/ChatServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { msgChat, msgFriend } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

export interface FriendInfo extends Pick<msgFriend.SCFriendQuery, 'friends' | 'blockUids' | 'applys'> {
  isFriend(uid: string): boolean;
}

const KEPT_LINES = 50;

/** Friends, the lines of the channels, and the private lines that came while the player was away. */
export class ChatService extends ServiceBase {
  readonly #friends = this.startRecord(msgFriend.CSFriendQuery);
  readonly offlineChat = this.startRecord(msgChat.CSChatQuery);
  readonly #sent = this.perLogin(() => ({ applyUids: [] as string[] }));
  readonly #heard = this.perLogin(() => ({ lines: [] as msgChat.SCChatNotify[] }));

  /** The newest lines of all channels, oldest first. */
  get channelLines(): readonly msgChat.SCChatNotify[] {
    return this.#heard.lines;
  }

  override init(): void {
    super.init();
    this.onNotice('SCChatNotify', line => {
      if (line.type === ChatChannel.Player || this.#friends.value.blockUids.includes(line.uid)) return;
      this.#heard.lines = [...this.#heard.lines, line].slice(-KEPT_LINES);
      this.dispatchEvent(ChatServiceEvent.NoticyChatRefresh);
    });
  }

  getFriendInfo(): FriendInfo {
    const { friends, blockUids, applys } = this.#friends.value;
    return { friends, blockUids, applys, isFriend: uid => friends.some(friend => friend.uid === uid) };
  }

  /** Those whom the player has asked to be friends since the login. */
  getUserApplyUids(): readonly string[] {
    return this.#sent.applyUids;
  }

  /** `index` is the place in the list that asks; it comes back with the event. */
  friendApply(uids: string[], index?: number, onDone?: () => void): void {
    this.request(msgFriend.CSFriendApply, { uids }, () => {
      this.dispatchEvent(ChatServiceEvent.AddFriendEvent, index);
      this.#sent.applyUids.push(...uids);
      onDone?.();
      Tips.shared.showTips(LANG('chat.applytips'));
    });
  }

  firendBlock(uid: string, index?: number, onDone?: () => void): void {
    this.request(msgFriend.CSFirendBlock, { uid }, ({ friends, blockUids, applys }) => {
      Object.assign(this.#friends.value, { friends, blockUids, applys });
      this.dispatchEvent(ChatServiceEvent.BlockEvent, index);
      onDone?.();
    });
  }

  /** Spars with any player. */
  friendBattle(uid: string, onReply: (reply: msgFriend.SCFriendBattle) => void): void {
    this.requestOnce(msgFriend.CSFriendBattle, { uid }, onReply);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    chatService: ChatService;
  }
}
registerService('chatService', ChatService, { place: 18 });
