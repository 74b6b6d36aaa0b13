import { msgChat } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { HeroCode } from '@/services/hero/HeroCode';
import { MINUTE } from '../../kit/calendar';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { announce } from './chat';

const PAUSE = MINUTE;

const showing = roleState('heroShow', () => ({ time: 0 }));

/** Shows a partner or a pet to the whole server, in the chat line of that id. */
export function showOff(role: Role, id: number, shown: Pick<Fields<msgChat.Chat>, 'hero' | 'pet'>): void {
  if (role.now < showing(role).time + PAUSE) refuse(HeroCode.HERO_SHOW_CD);
  showing(role).time = role.now;
  announce(role, { id, uid: role.uid, ...shown, notice: msgChat.SCChatShowNotify });
}
