import { ResultCode } from '@/net/ResultCode';
import { refuse } from './refuse';
import type { Turn } from './Turn';

/** Six Chinese characters or twelve letters. */
const WIDEST_NICK = 12;
/** Chinese characters, but no radicals, which only look like some. */
const NICK_CHARACTERS = /^(?:(?=[\p{L}\p{N}])\p{Script=Han}|[A-Za-z0-9·])+$/u;
/** Nobody may pass for the staff. */
const RESERVED_WORDS = /系[统統]|官方|客服|管理[员員]|admin|(?<![a-z])gm/i;

/** Refuses a name that a role on this server can't take. */
export function checkNick(turn: Turn, sid: string, nick: string): void {
  checkWording(nick);
  if (turn.roleNamed(sid, nick)) refuse(ResultCode.NameTaken);
}

/** Refuses what nobody and nothing may be called. */
export function checkWording(nick: string): void {
  const signs = nick.replaceAll('·', '');
  if (signs.trim() === '' || widthOf(nick) > WIDEST_NICK) refuse(ResultCode.NameNotAllowed);
  // Some signs have a twin that looks the same, by which one could pass for another.
  if (!NICK_CHARACTERS.test(nick) || nick !== nick.normalize('NFKC')) refuse(ResultCode.NameCharacters);
  if (RESERVED_WORDS.test(signs)) refuse(ResultCode.NameSensitive);
}

function widthOf(text: string): number {
  return text.length + text.replace(/\p{ASCII}/gu, '').length;
}
