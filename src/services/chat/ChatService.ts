/*
 * Sends typed text to the server and files what comes back in the ChatLog. Channel lines pass
 * through #hear, which picks their channels, drops blocked senders, remembers the newest line and
 * queues Lamp lines for the marquee; private lines pass through #addPrivate into one conversation
 * per player. Notices about a shown hero, pet or team first get the params of their template and
 * then take the same way as other channel lines. Filed lines are followed by an event, on which
 * listeners can read the log again.
 */
import { byName } from '@/core/byName';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { ChatChannel } from '@/core/const/social/social';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { Tips } from '@/core/Tips';
import { msgChat } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { LoginLogic } from '../login/LoginLogic';
import { PetUtil } from '../pet/PetUtil';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { ChatInfo, type ChatRecord, PlayerChatInfo } from './ChatInfo';
import { ChatLog } from './ChatLog';
import { FriendRequests } from './FriendRequests';

/**
 * A channel without an entry here cannot be written to: sendChatInfo returns false for it before
 * the text is even checked.
 */
const REQUESTS: Partial<Record<ChatChannel, RequestType<{ txt: string; targetUid?: string }, undefined>>> = {
  [ChatChannel.World]: msgChat.CSChatToWorld,
  [ChatChannel.Player]: msgChat.CSChatToPlayer,
  [ChatChannel.Global]: msgChat.CSChatGlobal,
  [ChatChannel.Sect]: msgChat.CSChatToSect,
};

/** Sends the player's lines, and sorts what the server says into channels, conversations and the marquee. */
export class ChatService extends FriendRequests {
  /**
   * Created once with the service and not through perLogin, which is why init has to bind it to
   * the current player.
   */
  readonly log = new ChatLog();

  override init(): void {
    super.init();
    // Comes before the query and the handlers, so that a change of role empties the old log and
    // not lines that have just arrived.
    this.log.belongTo(ownUid());
    this.startQuery(msgChat.CSChatQuery, undefined, ({ chats }) => {
      const lines = chats.map(receivedLine);
      // What came during the start was heard at once, and has waited for this answer too.
      for (const line of lines) this.log.removePrivate(line);
      // A pass of its own: with both steps in one loop, the second of two lines with equal time
      // and text would remove the first, which had just been added.
      for (const line of lines) this.#addPrivate(line);
    });
    this.onNotice('SCChatNotify', record =>
      record.type === ChatChannel.Player
        ? this.#addPrivate(receivedLine(record))
        : this.#hear(ChatInfo.parse(record)),
    );
    this.onNotice('SCChatShowNotify', record => this.#hearShow(record));
    this.onNotice('SCChatTeamdungeonNotify', record => this.#hearTeamCall(record));
    // The Sect channel counts only for a record whose own type is falsy; a type that is set wins.
    this.onNotice('SCChatEscortNotify', record => this.#hear(ChatInfo.parse(record), ChatChannel.Sect));
    this.onNotice('SCChatJuezhanlingxiaoNoitfy', record => this.#hear(ChatInfo.parse(record)));
  }

  /** False when the platform or the server refuses the text. */
  async sendChatInfo(channel: ChatChannel, txt: string, targetUid?: string): Promise<boolean> {
    const request = REQUESTS[channel];
    if (!request) return false;
    // Only an explicit false refuses the text. Without a game manager or an SDK the result is
    // undefined, and the text goes on to the server.
    if ((await byName('GameManager')?.getInstance().currentSDK?.checkString(txt)) === false) {
      Tips.shared.showTips(LoginLogic.getInstance().getLang('login.minggangci'));
      return false;
    }
    // A private line needs targetUid, which names the conversation. The player's own copy is filed
    // only after the server accepts it; it carries no time and counts as read from the start.
    const isSaid = await this.ask(request, { txt, targetUid }, () => {
      // The lines of the channels come back as notices, like anybody's.
      if (channel === ChatChannel.Player) this.#addPrivate(new PlayerChatInfo(ownUid(), targetUid!, txt));
    });
    return isSaid === true;
  }

  getChatInfos(channel: ChatChannel): readonly ChatInfo[] {
    return this.log.linesOf(channel);
  }

  getNewChatInfo(): ChatInfo | undefined {
    return this.log.newest;
  }

  getPlayerChatInfo(uid: string): readonly PlayerChatInfo[] | undefined {
    return this.log.conversationWith(uid);
  }

  /** The marquee takes its lines from the end of this very list. */
  getNoticeInfos(): ChatInfo[] {
    return this.log.linesOf(ChatChannel.Lamp);
  }

  hasUnreadFrom(uid: string): boolean {
    return this.getPlayerChatInfo(uid)?.some(line => !line.isread) ?? false;
  }

  markRead(uid: string): void {
    // Changes the very line objects held in the log, so hasUnreadFrom sees it at once. The event
    // follows even if nothing was unread.
    for (const line of this.getPlayerChatInfo(uid) ?? []) line.isread = true;
    this.dispatchEvent(ChatServiceEvent.RefreshFirendList);
  }

  checkFriendRed(): boolean {
    return this.getFriendInfo().friends.some(
      ({ uid, canClaim, canGive }) => canClaim || canGive || this.hasUnreadFrom(uid),
    );
  }

  #hear(line: ChatInfo, usualChannel = ChatChannel.World): void {
    line.type ||= usualChannel;
    // A template line goes to the channels of its row, a typed line to its own. If a row lists
    // World and Lamp and the line's type is World, World gets the line itself and Lamp gets a copy
    // typed Lamp. The copy is needed because ChatLog.add chooses the list by the line's type.
    const channels = line.id ? line.define?.channel : [line.type];
    if (!channels) console.warn(`Chat line ${line.id} has no row`);
    if (!channels || this.getFriendInfo().blockUids.includes(line.uid ?? '')) return;
    // Set after the block check, so a blocked player's line never becomes the newest.
    this.log.newest = line;
    for (const channel of channels) {
      const listed = channel === line.type ? line : line.copyFor(channel);
      if (channel === ChatChannel.Lamp) this.#queueForMarquee(listed);
      else this.log.add(listed);
    }
    this.dispatchEvent(ChatServiceEvent.NoticyChatRefresh);
  }

  #queueForMarquee(line: ChatInfo): void {
    // Typed lines never reach the marquee, and a template line that comes while there is no scene
    // is skipped here, not kept for later. Its copies for other channels are filed all the same.
    if (!line.id || !windows()?.hasScene) return;
    this.log.add(line);
    windows()?.showOnce(LocationIds.Chat.NoticeView);
  }

  #hearShow(record: ChatRecord): void {
    const { hero, pet, uid } = record;
    const rows = ServiceCenter.cfgService.materialContainer;
    const shown = (hero ? rows.getHeroDefine(hero.id) : rows.getPetInfoById(pet?.id))?.cfgData;
    if (!shown || !uid) return;
    const colour = onPaper.quality[pet ? PetUtil.getGrowKey(pet.grow) : shown.qual];
    // The line is heard only when the nick has been looked up, so it can land behind lines that
    // arrived after it. The params must stay in the order nick, name, colour, and they replace
    // those of the record.
    ServiceCenter.playerService.queryPlayer(uid, { nick: true }, player => {
      this.#hear(Object.assign(ChatInfo.parse(record), { params: [player?.nick ?? '', shown.name, colour] }));
    });
  }

  #hearTeamCall(record: ChatRecord): void {
    const dungeon = ServiceCenter.cfgService.teamdungeonContainer.getTeamDungeonMapById(
      record.dungeonId,
    )?.cfgData;
    // A team call for a dungeon without a row is dropped, since its level and name could not be
    // filled in.
    if (!dungeon) return;
    this.#hear(
      Object.assign(ChatInfo.parse(record), { params: [record.nick, `${dungeon.level}`, dungeon.name] }),
    );
  }

  #addPrivate(line: PlayerChatInfo): void {
    this.log.addPrivate(line);
    this.dispatchEvent(ChatServiceEvent.NoticyPlayerChatRefresh);
  }
}

/**
 * Read afresh at each call, so lines filed after a change of role are not attributed to the
 * earlier player.
 */
const ownUid = () => ServiceCenter.playerService.userInfo.uid;
const receivedLine = ({ uid, txt, time }: ChatRecord) => new PlayerChatInfo(uid, ownUid(), txt, time);

declare module '@/services/ServiceCenter' {
  interface Services {
    chatService: ChatService;
  }
}
registerService('chatService', ChatService, { place: 18 });
