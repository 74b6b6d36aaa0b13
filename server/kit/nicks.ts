import { ResultCode } from '@/net/ResultCode';
import { refuse } from './refuse';
import type { Turn } from './Turn';

/** Six Chinese characters or twelve letters. */
const WIDEST_NICK = 12;
const NICK_CHARACTERS = /^[\p{Script=Han}A-Za-z0-9·]+$/u;
/** Nobody may pass for the staff, nor by a dot between the signs. */
const RESERVED_WORDS = /系[统統]|官方|客服|管理[员員]|admin|^gm/i;

/** Refuses a name that a role on this server can't take. */
export function checkNick(turn: Turn, sid: string, nick: string): void {
  checkWording(nick);
  if (turn.roleNamed(sid, nick)) refuse(ResultCode.NameTaken);
}

/** Refuses what nobody and nothing may be called. */
export function checkWording(nick: string): void {
  if (nick.trim() === '' || widthOf(nick) > WIDEST_NICK) refuse(ResultCode.NameNotAllowed);
  if (!NICK_CHARACTERS.test(nick)) refuse(ResultCode.NameCharacters);
  if (RESERVED_WORDS.test(nick.replaceAll('·', ''))) refuse(ResultCode.NameSensitive);
}

function widthOf(text: string): number {
  return text.length + text.replace(/\p{ASCII}/gu, '').length;
}
