import type { ChatDefine } from '@/config/rows/core';
import { ChatChannel } from '@/core/const/social/social';
import type { msgChat } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

/** Every notice of chat has the fields of a line. */
export type ChatRecord = Pick<msgChat.Chat, Extract<keyof msgChat.Chat, string>>;

/** A line of a channel: typed by a player, or a template with its values. */
export class ChatInfo {
  type = ChatChannel.World;
  txt = '';
  params: string[] = [];
  time?: number;
  /** The template's row; none for a typed line. */
  id?: number;
  /** Who typed it, or whom the template tells of. */
  uid?: string;
  hero?: msgChat.Chat['hero'];
  pet?: msgChat.Chat['pet'];
  /** Of a robbed escort car: the entry of its log, and the robber. */
  logTime?: number;
  robUid?: string;
  /** Of a team's call. */
  teamUid?: msgChat.Chat['teamUid'];
  dungeonId?: number;
  /** The island of a rally in the sect war. */
  sid?: msgChat.Chat['sid'];
  extParam?: { uid?: string };

  static parse(record: ChatRecord): ChatInfo {
    const { type, txt, params, extParam } = record;
    const carried = { ...record, type, txt, params, extParam: parsedExtras(extParam) };
    return Object.assign(new ChatInfo(), carried);
  }

  get define(): ChatDefine | undefined {
    return this.id ? ServiceCenter.cfgService.mailContainer.getNoticeChatInfoById(this.id) : undefined;
  }

  /** The same line for a further channel. */
  copyFor(type: ChatChannel): ChatInfo {
    return Object.assign(new ChatInfo(), this, { type });
  }
}

/** A private line. */
export class PlayerChatInfo {
  readonly type = ChatChannel.Player;
  /** The other player of the conversation. */
  readonly uid: string;
  isread: boolean;

  constructor(
    readonly sendUid: string,
    readonly targetUid: string,
    readonly txt: string,
    readonly time?: number,
  ) {
    const isOwn = sendUid === ServiceCenter.playerService.userInfo.uid;
    this.uid = isOwn ? targetUid : sendUid;
    this.isread = isOwn;
  }
}

function parsedExtras(json: string): ChatInfo['extParam'] {
  try {
    const extras = JSON.parse(json);
    return { ...extras, uid: extras.uid ? String(extras.uid) : undefined };
  } catch {
    return undefined;
  }
}
