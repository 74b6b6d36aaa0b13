import { ChatChannel } from '@/core/const/social/social';
import { msgChat } from '@/generated/messages';
import type { Fields, MessageType } from '@/net/codec/MessageType';
import type { ChatRecord } from '@/services/chat/ChatInfo';
import type { Role } from '../../kit/Role';
import type { Server } from '../../kit/state';
import { hasBlocked } from './friends';

/** A row of cfgChat with what fills its placeholders, as plain texts, and what its links need. */
export interface Announcement extends Omit<Fields<msgChat.Chat>, 'params' | 'type' | 'time' | 'txt'> {
  id: number;
  params?: readonly (string | number)[];
  /** Whom a `player` link leads to in a line that nobody speaks; one with a `uid` is that player's bubble. */
  about?: Role;
  /** The notice that carries it, where that is not `SCChatNotify`. */
  notice?: MessageType<ChatRecord>;
}

/** Says a template line to a server, or to all where its row lists the cross-server channel. */
export function announce(server: Server, line: Announcement): void {
  const isGlobal = channelsOf(server, line.id).includes(ChatChannel.Global);
  announceTo(server.turn.onlinePlayers(isGlobal ? undefined : server.sid), line);
}

/** Says a template line to some, such as the members of a sect. Its row tells the channels and the marquee. */
export function announceTo(listeners: readonly Role[], announcement: Announcement): void {
  const { about, params, notice = msgChat.SCChatNotify, ...fields } = announcement;
  for (const listener of listeners) {
    if (fields.uid && hasBlocked(listener, fields.uid)) continue;
    listener.push<ChatRecord>(notice, {
      type: channelsOf(listener, fields.id)[0],
      time: listener.now,
      params: params?.map(String),
      extParam: about && JSON.stringify({ uid: about.uid }),
      ...fields,
    });
  }
}

function channelsOf({ turn }: Server, id: number): readonly ChatChannel[] {
  const row = turn.world.tables.mailContainer.getNoticeChatInfoById(id);
  if (!row) throw new Error(`chat line ${id} has no row`);
  return row.channel;
}
