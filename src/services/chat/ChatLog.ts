import { ChatChannel } from '@/core/const/social/social';
import type { ChatInfo, PlayerChatInfo } from './ChatInfo';

const CHANNEL_LINES = 200;
const CONVERSATION_LINES = 11;
const MARQUEE_LINES = 20;

/** The lines that one player has heard in this run, oldest first. They outlast a restart, but not a change of role. */
export class ChatLog {
  newest: ChatInfo | undefined;
  readonly #channels = new Map<ChatChannel, ChatInfo[]>();
  readonly #conversations = new Map<string, PlayerChatInfo[]>();
  #ownerUid = '';

  belongTo(uid: string): void {
    if (uid === this.#ownerUid) return;
    this.#ownerUid = uid;
    this.newest = undefined;
    this.#channels.clear();
    this.#conversations.clear();
  }

  /** Those of `Lamp` wait for the marquee. */
  linesOf(channel: ChatChannel): ChatInfo[] {
    const lines = this.#channels.get(channel) ?? [];
    this.#channels.set(channel, lines);
    return lines;
  }

  conversationWith(uid: string): readonly PlayerChatInfo[] | undefined {
    return this.#conversations.get(uid);
  }

  add(line: ChatInfo): void {
    const lines = this.linesOf(line.type);
    if (lines.push(line) > (line.type === ChatChannel.Lamp ? MARQUEE_LINES : CHANNEL_LINES)) lines.shift();
  }

  addPrivate(line: PlayerChatInfo): void {
    const lines = [...(this.#conversations.get(line.uid) ?? []), line];
    this.#conversations.set(line.uid, lines.slice(-CONVERSATION_LINES));
  }

  /** For a line that is about to be told again, in its place among those that waited for the player. */
  removePrivate(line: PlayerChatInfo): void {
    const isOther = ({ time, txt }: PlayerChatInfo) => time !== line.time || txt !== line.txt;
    this.#conversations.set(line.uid, this.#conversations.get(line.uid)?.filter(isOther) ?? []);
  }
}
