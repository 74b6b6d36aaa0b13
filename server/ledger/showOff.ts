/*
 * Pushes one chat line to everyone online on the role's server, and holds each role to one such
 * show a minute.
 */
import { ChatChannel } from '@/core/const/social';
import { msgChat } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { HeroCode } from '@/services/hero/HeroCode';
import { MINUTE } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';

const PAUSE = MINUTE;

const showing = roleState('heroShow', () => ({ time: 0 }));

/** Shows a partner or a pet to the whole server, in the chat line of that id. */
export function showOff(role: Role, id: number, shown: Pick<Fields<msgChat.Chat>, 'hero' | 'pet'>): void {
  // The stored time starts at 0, so a first show passes. After one at 12:00:00 the next is refused
  // until 12:01:00, which itself passes.
  if (role.now < showing(role).time + PAUSE) refuse(HeroCode.HERO_SHOW_CD);
  showing(role).time = role.now;
  const line = { type: ChatChannel.World, id, time: role.now, uid: role.uid, ...shown };
  for (const listener of role.turn.onlinePlayers(role.sid)) listener.push(msgChat.SCChatShowNotify, line);
}
